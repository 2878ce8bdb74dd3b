using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The hill with all that stands on it. It may be pushed aside, so that nothing that is told about a place hides it.</summary>
public sealed class HillLand : Widget
{
    readonly Mornings _hill = new();
    readonly UIPortrait _pawn = new(84);
    readonly UILabel _words = Label("", Body, White);
    readonly Surface _caption;

    /// <summary>The boat bobs up and down in it, wherever the shape of the window puts it.</summary>
    readonly Row _berth;

    WorldMapLocation? _pawnAt, _told;
    Widget? _guests;
    int _guestsAt;

    /// <param name="locations">In the order of the way.</param>
    public HillLand(IReadOnlyList<WorldMapLocation> locations, IReadOnlyList<Component_DevodavTower> towers)
    {
        (Locations, Towers) = (locations, towers);
        Hold(_hill);
        foreach (var location in locations.Reverse()) Hold(location); // what is nearer lies in front
        foreach (var tower in towers) Hold(tower);
        Hold(Suitcase);
        _berth = Hold(Row(0, Boat));
        if (CommonUISystem.Exists) _pawn.Face = CommonUISystem.Instance.mainPanel.plume_profile.Picture;
        Hold(_pawn).SceneObject.Active = false;
        _caption = Hold(new Surface(static (canvas, place) => canvas.Glass(place, place.Height / 2), new(22, 6, 22, 8), _words) { IsSolid = false });
        _caption.SceneObject.Active = false;
    }

    public IReadOnlyList<WorldMapLocation> Locations { get; }

    /// <summary>The Yawns that sit beside the way.</summary>
    public IReadOnlyList<Component_DevodavTower> Towers { get; }

    /// <summary>Somebody has left it behind on the hill.</summary>
    public Component_Plume_DrawnObjectIcon Suitcase { get; } = new(56);

    /// <summary>Somebody sleeps in it, off the shore.</summary>
    public Component_Plume_DrawnObjectIcon Boat { get; } = new(84);

    /// <summary>Where the player's picture stands.</summary>
    public WorldMapLocation? PawnAt => _pawnAt;

    /// <param name="awake">How many levels are.</param>
    /// <param name="isUp">So is the hill.</param>
    /// <param name="isNew">It happens before the player's eyes.</param>
    public void WakeUpTo(int awake, bool isUp, bool isNew) => _hill.Show((canvas, place) => SleepingHill.Paint(canvas, place, awake, isUp), isNew);

    /// <summary>Others are on their way, too.</summary>
    /// <param name="place">Among the locations. They never stand where the player does.</param>
    public void Welcome(Widget guests, int place)
    {
        if (_guests) _guests.SceneObject.Destroy();
        (_guests, _guestsAt) = (Hold(guests), place);
        Hold(_caption); // in front of them
        Resize();
    }

    /// <param name="seconds">0 puts it there at once.</param>
    public void MovePawn(WorldMapLocation to, float seconds)
    {
        const string Way = "WorldPawnMoveToLevel";

        var pawn = _pawn.SceneObject;
        bool walks = seconds > 0 && pawn.Active;
        var from = pawn.LocalPosition;
        Tween.Stop(pawn, Way);
        (_pawnAt, pawn.Active) = (to, true);
        Resize();
        Settled();
        var goal = pawn.LocalPosition;
        if (!walks) return;
        pawn.LocalPosition = from;
        Tween.Move(pawn, Way, seconds, goal, Ease.OutQuad);
    }

    /// <summary>Throws a picture in a high bow from one place of the hill to another.</summary>
    public void Throw(string picture, Vector3 from, Vector3 to, float seconds, Action done)
    {
        const float Height = 170;

        var thrown = Pin(SceneObject, .5f, .5f, Icon(picture, 60, 5)).SceneObject;
        thrown.LocalPosition = from;
        Tween.Value(thrown, "Throw", seconds, share => thrown.LocalPosition = Vector3.Lerp(from, to, share) + new Vector3(0, 4 * share * (1 - share) * Height, 0), Ease.Soft).Done = () =>
        {
            thrown.Destroy();
            done();
        };
    }

    /// <param name="middle">Where on the screen it shall stand, from 0 at the left to 1; null shows the whole hill.</param>
    public void LookAt(WorldMapLocation? place, float middle = .5f)
    {
        const float Seconds = .5f;

        Settled();
        float shift = place ? (middle - .5f) * Screen.Width - place.SceneObject.LocalPosition.X : 0;
        Tween.Stop(SceneObject, "Swoop");
        Tween.Move(SceneObject, "Swoop", Seconds, new(shift, 0, 0), Ease.OutQuad);
    }

    protected override Vector2 Measure(float room) => Screen.Size;

    protected override void Arrange(Vector2 size)
    {
        Put(_hill, SKRect.Create(size.X, size.Y));
        for (int i = 0; i < Locations.Count; i++)
        {
            var stop = SleepingHill.StopOf(i, new(size.X, size.Y));
            PutAround(Locations[i], stop.X, stop.Y);
            if (Locations[i] == _told) PutAround(_caption, stop.X, stop.Y - 62);
        }
        if (_pawnAt)
        {
            var place = _pawnAt.WasWon ? Beside(Number(_pawnAt)) : SleepingHill.StopOf(Number(_pawnAt), new(size.X, size.Y));
            PutAround(_pawn, place.X, place.Y - _pawnAt.HeightOfPawn);
        }
        if (_guests && Locations[_guestsAt] != _pawnAt)
        {
            var place = Beside(_guestsAt);
            PutAround(_guests, place.X, place.Y);
        }
        foreach (var tower in Towers)
        {
            var place = SleepingHill.BesideStop(tower.Location.RegularLevel.LevelIndex - 1, new(size.X, size.Y));
            bool isBesideSuitcase = tower.Type == TowerGroup.LevelRewards;
            PutAround(tower, place.X - (isBesideSuitcase ? 26 : 0), place.Y + 30);
            if (isBesideSuitcase) PutAround(Suitcase, place.X + 30, place.Y + 30);
        }
        PutAround(_berth, size.X * .44f, size.Y * .955f);

        int Number(WorldMapLocation location) => location.RegularLevel.LevelIndex - 1;

        // On the way to it, if there is room, so that nobody hides a number.
        SKPoint Beside(int stop)
        {
            int inBend = stop % SleepingHill.LevelsOnABend;
            bool isTaken = Towers.Any(tower => tower.SceneObject.Active && Number(tower.Location) == stop - 1);
            int before = inBend == 0 || (isTaken && inBend < SleepingHill.LevelsOnABend - 1) ? stop : stop - 1;
            var (from, to) = (SleepingHill.StopOf(before, new(size.X, size.Y)), SleepingHill.StopOf(before + 1, new(size.X, size.Y)));
            return new((from.X + to.X) / 2, (from.Y + to.Y) / 2);
        }
    }

    /// <summary>Tells the name of the place at which the player points.</summary>
    protected override void OnUpdate()
    {
        WorldMapLocation? touched = null;
        for (int i = 0; i < Locations.Count; i++)
            if (Locations[i].IsTouched && Locations[i].IsAwake) touched = Locations[i];
        if (touched == _told) return;
        _told = touched;
        _caption.SceneObject.Active = touched;
        if (touched) _words.Text = touched.Caption;
        Resize();
    }

    /// <summary>Whoever asks for a size gets everything laid out.</summary>
    void Settled() => _ = Size;
}
