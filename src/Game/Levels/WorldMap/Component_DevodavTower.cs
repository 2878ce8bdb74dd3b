using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A Yawn that sits beside the way. Once the level before it is won, three taps send it to bed.</summary>
public sealed class Component_DevodavTower : Widget
{
    const int TapsToBed = 3;
    const float YawnSize = 58, SecondsToBed = .9f;

    readonly Action<Component_DevodavTower> _tapped;
    readonly Component_Plume_DrawnObjectIcon _yawn = new(YawnSize);
    readonly UILabel _words = Label("", Body, White);
    readonly Surface TapTexts;
    readonly UIArrow arrow = new();

    public Component_DevodavTower(WorldMapLocation location, Action<Component_DevodavTower> tapped)
    {
        (Location, _tapped, IsSolid, Tapped, Name) = (location, tapped, true, OnTapped, $"Yawn{location.RegularLevel.LevelIndex}");
        Hold(_yawn).Show("Devodav_1_Root", anchorToBottomOfBounds: false);
        TapTexts = Hold(new Surface(static (canvas, place) => canvas.Glass(place, place.Height / 2), new(20, 4, 20, 6), _words) { IsSolid = false });
        Hold(arrow).SceneObject.Scale = new(.45f);
        (TapTexts.SceneObject.Active, arrow.SceneObject.Active) = (false, false);
    }

    /// <summary>The level that has to be won first.</summary>
    public WorldMapLocation Location { get; }

    public string Type => Location.RegularLevel.DevodavTowerID;

    public int TapCount { get; private set; }

    public bool IsInBed { get; private set; }

    /// <summary>Whether it takes taps. An arrow says so.</summary>
    public bool IsActive
    {
        get;
        set => arrow.SceneObject.Active = field = value;
    }

    /// <summary>It isn't there any more, or not yet.</summary>
    public void Show(bool isThere, bool isInBed)
    {
        IsInBed = isInBed;
        SceneObject.Active = isThere && !isInBed;
    }

    /// <summary>It has noticed, and says something about it.</summary>
    public void PlayTapAnim()
    {
        _words.Text = Terms.Find($"UI/Map/Yawn_{TapCount}");
        TapTexts.SceneObject.Active = true;
        OrrinTween.PunchScale(_yawn.SceneObject, "Tap", .6f, .25f);
    }

    public void PlayDestroyAnim()
    {
        (IsActive, IsInBed, TapTexts.SceneObject.Active) = (false, true, false);
        Sounds.Play(static it => it.SFX_DevodavTowerDestroyed);
        UIEffect.Play("ParticleRoot_SpawnLife", SceneObject);
        Tween.Scale(SceneObject, "Destroy", SecondsToBed, default, Ease.InBack).Done = () => SceneObject.Active = false;
    }

    protected override Vector2 Measure(float room) => new(YawnSize);

    protected override void Arrange(Vector2 size)
    {
        Put(_yawn, SKRect.Create(size.X, size.Y));
        PutAround(TapTexts, size.X / 2, size.Y + 14);
        PutAround(arrow, size.X / 2, -2); // any higher, and it would hide the next bend
    }

    void OnTapped()
    {
        if (TapCount >= TapsToBed) return;
        if (IsActive && ++TapCount < TapsToBed) PlayTapAnim();
        _tapped(this);
    }
}
