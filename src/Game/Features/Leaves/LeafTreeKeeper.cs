using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The old maple on its rock in the home camp. Four times a day, while a season lasts, it has a ball of leaves for whoever comes by.</summary>
public sealed class LeafTreeKeeper : Component, IGameObjectInputListener
{
    public const string PrefabNameClickTree = "Element_LootBall_MapleLeaf4";

    internal const string ClaimKey = "ML_RC";

    const string Shaking = "Shake";
    const int HoursOpen = 2;

    /// <summary>How far its middle hangs over the tree, in units.</summary>
    const float BallAbove = .2f;
    const float BallSize = .8f;

    /// <summary>The square that its rock fills.</summary>
    static readonly Vector2 Rock = new(37, 31);

    /// <summary>When it begins to rustle.</summary>
    static readonly int[] Hours = [8, 12, 17, 21];

    /// <summary>Whether a ball hangs there now.</summary>
    public static bool HasBall { get; private set; }

    SceneObject _ball = null!;
    Component_ProgressMeter? _clock;
    int _frames;

    public static Vector2 Place => Board.MapGridToWorld(Rock.X, Rock.Y);

    /// <summary>Whether the tree has something to give again.</summary>
    public static bool CheckTimeTreeReward() => DateForm.Second.Past(ClaimKey, Clock.LocalDate) is not { } last || CheckTimeTreeReward(last);

    /// <param name="lastRewardTime">If that is still to come, somebody has turned back the clock.</param>
    public static bool CheckTimeTreeReward(DateTime lastRewardTime)
    {
        var now = Clock.LocalDate;
        return lastRewardTime <= now && Array.Exists(Hours, hour => now > now.Date.AddHours(hour) && now < now.Date.AddHours(hour + HoursOpen) && lastRewardTime < now.Date.AddHours(hour));
    }

    /// <summary>Puts it there, in the colours of the season.</summary>
    public static void Plant()
    {
        string name = $"Maple_Tree_{(LeafActivityManager.ShownActivityType is > LeafActivityType.NONE and var season ? season : LeafActivityType.Autumn)}";
        if (!ObjectTemplates.Pictures.TryGetValue(name, out var picture)) return;
        var place = Place;
        var tree = new SceneObject(nameof(LeafTreeKeeper), Board.Instance.SceneObject) { LocalPosition = new(place, place.Y) };
        var sprite = BoardArt.SpriteOf(picture);
        tree.Add<ThingPicture>(it => (it.Sprite, it.Suppleness) = (sprite, .4f));
        float height = sprite.Box.Height + BallAbove + BallSize / 2; // who taps the ball means the tree
        tree.Add<Collider>(it => (it.Middle, it.Size) = (new(sprite.Box.MidX, height / 2 - sprite.Box.Bottom), new(sprite.Box.Width, height)));
        tree.Add<LeafTreeKeeper>().Hang(-sprite.Box.Top);
        CommonUISystem.Instance.mainPanel.Hint_Leaf.BindObject(place);
    }

    /// <summary>It gives what it has, or tells what its leaves are for.</summary>
    public void On_GameObject_Tapped()
    {
        if (Game.GameState == GameStateID.InFriendCamp || UIManager.IsPacking) return;
        var top = SceneObject.Position.AsVector2();
        if (LeafActivityManager.IsFinishAllFogMap) UIGlobal.ShowLeafActivityFinishTip(top);
        else if (!LeafActivityManager.CheckActivityOpened()) UIGlobal.ShowLeafActivityNoOpenTip(top);
        else if (LeafActivityManager.IsActivityNow && CheckTimeTreeReward()) Claim();
        else UIManager.Instance.OpenUIPanel(UIPanel_MapleLeaf_LandInfo.Path, UILayer.Normal);
    }

    protected override void OnDestroyed() => HasBall = false;

    protected override void OnUpdate()
    {
        if (_frames++ % Clock.Rate == 0) ShowState();
    }

    void Hang(float top)
    {
        _ball = new("Ball", SceneObject) { LocalPosition = new(0, top + BallAbove, -.1f) };
        _ball.Add<MarkerRenderer>(static it => (it.Size, it.Swing, it.Paint) = (new(BallSize), .1f, static (canvas, box) =>
        {
            canvas.Candy(box.Inset(6), box.Width / 2, Yellow);
            canvas.Picture("1f341", box.Inset(16), 3);
        }));
        _clock = Component_ProgressMeter.Create(SceneObject, "WorldUI_TimedownMeter", .1f);
        ShowState();
    }

    /// <summary>The clock says how long the ball hangs there, or when the next one comes.</summary>
    void ShowState()
    {
        bool isSeason = LeafActivityManager.IsActivityNow && Game.GameState != GameStateID.InFriendCamp, hasBall = isSeason && CheckTimeTreeReward();
        _ball.Active = HasBall = hasBall;
        if (!_clock) return;
        _clock.SceneObject.Active = isSeason;
        var now = Clock.LocalDate;
        int until = hasBall ? Array.FindLast(Hours, hour => now > now.Date.AddHours(hour)) + HoursOpen
            : Array.Find(Hours, hour => now < now.Date.AddHours(hour)) is > 0 and var next ? next : Hours[0] + 24;
        _clock.SecondsLeft = (long)(now.Date.AddHours(until) - now).TotalSeconds;
    }

    void Claim()
    {
        const float Near = 2, Far = 2.6f;
        OrrinTween.PunchScale(SceneObject, Shaking, .35f, .06f);
        Deal.Close(() =>
        {
            var ball = DrawnObject.Create(PrefabNameClickTree);
            if (!ball) return;
            var place = SceneObject.Position.AsVector2();
            ball.SetRootPosition(place);
            ball.SwoopOffGridTo(place + new Vector2(Globals.Random(Near, Far), Globals.Random(-1, 1)));
            DateForm.Second.Store(ClaimKey, Clock.LocalDate);
        });
        ShowState();
    }
}
