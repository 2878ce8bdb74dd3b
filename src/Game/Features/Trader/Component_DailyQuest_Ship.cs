using static Corvalis.Brambleton.DailyQuestManager;

namespace Corvalis.Brambleton;

/// <summary>The trader's ship at its anchorage. It shows what he wishes for, or when he will wish for something again.</summary>
public sealed class Component_DailyQuest_Ship : Component, ICaller
{
    const float EggSize = .42f, NewsSize = .5f;

    /// <summary>On deck, from the foot of the mast.</summary>
    static readonly Vector2[] EggPlaces = [new(-.34f, .42f), new(.1f, .36f), new(.5f, .44f)];

    readonly List<SceneObject> _eggs = [];
    DrawnObject drawnObject = null!;
    SceneObject newQuestIndicator = null!;
    Component_Plume_DailyQuest_Progress? progressPopup;
    SceneObject? _click;
    double _nextLook;
    RewardItemSystem.RewardID? _cargo;

    /// <summary>Where it lies, in cells.</summary>
    public Vector2 Anchorage { get; set; }

    Vector2? ICaller.Room => new(2.4f, 2.9f);

    static TaskHelpData? FriendsCall =>
        FirestoreSocialDataManager.MsgHelpDic.GetValueOrDefault(FirestoreSocialDataManager.VisitFirebaseId) is { HelpCompleted: false } call
        && LocalDB.GetServerSecTimeNow() < call.EndTime ? call : null;

    /// <summary>The friend has called, and the player has come with what he needs.</summary>
    static bool IsHelpWaitedFor => FriendsCall is not null && FirestoreSocialDataManager.CanHelp(FirestoreSocialDataManager.VisitFirebaseId);

    static RewardItemSystem.RewardID? Cargo => RewardDataItems.ElementAtOrDefault(FinishedRewardCount)?.rewardList?.groupData.FirstOrDefault();

    static bool IsVisit => Game.GameState == GameStateID.InFriendCamp;

    /// <summary>What is brought to the ship, or to the bubble over it, is given as if the player had pressed the button there.</summary>
    public static void TakeGiftAt(Vector2 point)
    {
        var popup = shipObj ? shipObj.SceneObject.Get<Component_DailyQuest_Ship>()!.progressPopup : null;
        if (popup && Collider.AllAt(point).Any(touched => touched.SceneObject == shipObj!.SceneObject || touched.SceneObject == popup.SceneObject)) popup.OnClickGiveNow();
    }

    public void DropAnchor() => drawnObject.SetRootPosition(Board.MapGridToWorld(Anchorage.X, Anchorage.Y));

    /// <summary>What the next wish pays lies on deck, as many as there are.</summary>
    public void RefreshEgg()
    {
        foreach (var egg in _eggs) egg.Destroy();
        _eggs.Clear();
        _cargo = Cargo;
        if (IsVisit || _cargo is null || PrefabDB.GetSpriteFromPrefab(_cargo.name) is not { } sprite) return;
        float scale = EggSize / Math.Max(sprite.Box.Width, sprite.Box.Height);
        foreach (var (place, i) in EggPlaces.Take(_cargo.count).Select(static (place, i) => (place, i)))
        {
            var egg = new SceneObject("Egg", SceneObject) { LocalPosition = new(place.X - sprite.Box.MidX * scale, place.Y + sprite.Box.Bottom * scale, -.001f * (i + 1)), Scale = new(scale) };
            egg.Add<ThingPicture>(it => (it.Sprite, it.Look) = (sprite, drawnObject.Renderer.Look));
            _eggs.Add(egg);
        }
    }

    /// <summary>The friend has got his help.</summary>
    public void ClearHelpInfo() => newQuestIndicator.Active = false;

    /// <summary>He wishes for nothing in a friend's camp, unless the friend does.</summary>
    public void Click_AirShip()
    {
        if (!IsVisit || FriendsCall is not null) OnTap();
        else Toast.ShowTip(Terms.Find("Dialogs/Friend_DailyTaskTimeOut"));
    }

    protected override void OnCreated()
    {
        drawnObject = SceneObject.Get<DrawnObject>()!;
        newQuestIndicator = new("News", SceneObject) { LocalPosition = new(-.72f, 2.5f, -.2f), Active = false };
        newQuestIndicator.Add<MarkerRenderer>(static it => (it.Size, it.Swing, it.Paint) = (new(NewsSize), .06f, PaintNews));
        newQuestIndicator.Add<Collider>(static it => it.Size = new(NewsSize));
        newQuestIndicator.Add<DailyQuestNews>();
        newQuestIndicator.Add<MakesWay>(static it => it.Reach = new(default, new(NewsSize)));
    }

    protected override void OnStarted()
    {
        if (drawnObject.IsIcon) return;
        var first = DrawnObject.GetDefObject(PrefabDB.kPrefabName_DailyQuest_Ship)?.Find(static ship => !ship.IsDying);
        if (first && first != drawnObject)
        {
            drawnObject.DestroyDrawnObject(DeathReasonID.Error);
            return;
        }
        RefreshEgg();
        if (IsVisit)
        {
            _click = DailyQuestShipClick.Create(drawnObject, Click_AirShip);
            var box = drawnObject.Renderer.Sprite.Box;
            newQuestIndicator.LocalPosition = new(box.Right - NewsSize / 2, -box.Top - NewsSize / 2, -.2f); // at home it stands higher, beside the wish
            if (IsHelpWaitedFor) ShowShipAndGarden();
        }
        CommonUISystem.Instance.mainPanel.Hint_Ballon.BindObject(drawnObject.Position2D + new Vector2(0, Component_Plume_DailyQuest_Progress.Height)); // his sign can be used while he is out of sight
    }

    /// <summary>The friend has called, so that is what one comes for; but there is more to see than the fog around it.</summary>
    void ShowShipAndGarden()
    {
        var reach = new Vector2(5.5f, 2.8f);
        var (ship, camera) = (drawnObject.Position2D, CameraManager.Instance);
        camera.SwoopTo(ship + Vector2.Clamp(camera.Position2D - ship, -reach, reach));
    }

    protected override void OnUpdate()
    {
        if (drawnObject.IsIcon || drawnObject.IsDying || Clock.RealTime < _nextLook) return;
        _nextLook = Clock.RealTime + .25f;
        bool canGive = !IsVisit && GetCountOfRequestedItemAvailableInCamp() > 0;
        newQuestIndicator.Active = IsVisit ? IsHelpWaitedFor : HasQuest && !HasLookedAtQuest && !canGive;
        if (IsVisit) return;
        ShowProgress(!canGive);
        if (ShouldRefresh())
        {
            UIPanel_DailyQuest_new.Hide();
            RenewDay();
        }
        if (_cargo != Cargo) RefreshEgg();
        if (!HasQuest && progressPopup) progressPopup.SceneObject.Destroy();
        else if (HasQuest && !progressPopup) progressPopup = Component_Plume_DailyQuest_Progress.Create(drawnObject);
    }

    protected override void OnDestroyed()
    {
        if (_click) _click.Destroy();
        if (shipObj == drawnObject) shipObj = null;
    }

    /// <summary>The button that gives has a number of its own, and one is enough.</summary>
    void ShowProgress(bool isShown)
    {
        if (isShown == (bool)drawnObject.GetProgressBar()) return;
        if (isShown) drawnObject.AttachProgressBar("WorldUI_Slider_AlarmBonus").CallOnUpdate(UpdateProgressMeter);
        else drawnObject.DetachProgressBar();
    }

    static void UpdateProgressMeter(Component_ProgressMeter meter)
    {
        meter.Value = HasQuest ? (float)CollectedItemCount / Math.Max(1, RequestItemCount) : GetFractionOfTimeLeft();
        meter.Text = HasQuest ? $"{CollectedItemCount}/{RequestItemCount}" : GetTimeRemainingFormatted();
    }

    static void PaintNews(SKCanvas canvas, SKRect box)
    {
        canvas.Candy(box.Inset(4), box.Width / 2, Tokens.Red);
        canvas.Write("!", box, new(32, Tokens.White, Tokens.Red.Edge));
    }
}

/// <summary>Whoever taps the sign hears the news.</summary>
public sealed class DailyQuestNews : Component, IGameObjectInputListener
{
    public void On_GameObject_Tapped() => OnTap();
}

/// <summary>Lies over the ship during a visit: nothing on the board can be touched then.</summary>
public sealed class DailyQuestShipClick(DrawnObject ship) : Widget
{
    /// <returns>What has to go with the ship.</returns>
    public static SceneObject Create(DrawnObject ship, Action tapped)
    {
        var made = new DailyQuestShipClick(ship) { Tapped = tapped };
        made.SceneObject.Name = nameof(DailyQuestShipClick);
        return Kit.Pin(UIManager.GetUIParent(UILayer.Background), .5f, .5f, made).SceneObject;
    }

    /// <summary>As large as the ship, in units of the board.</summary>
    protected override Vector2 Measure(float room) => new(ship.Renderer.Sprite.Box.Width, ship.Renderer.Sprite.Box.Height);

    protected override void OnUpdate()
    {
        if (!ship || !CameraManager.Exists) return;
        var box = ship.Renderer.Sprite.Box;
        SceneObject.LocalPosition = GuiManager.GetScreenPositionOfWorld(new(ship.Position2D + new Vector2(box.MidX, -box.MidY), 0));
        SceneObject.Scale = new(CameraManager.Instance.Camera.Zoom);
    }

    protected override void OnContact() { }
}

/// <summary>What the trader wishes for, over his ship. Whatever the player has of it can be given from here.</summary>
public sealed class Component_Plume_DailyQuest_Progress : Component, IGameObjectInputListener
{
    public const float Height = 2.35f;

    const float BubbleSize = .95f, ThingReach = .76f, ButtonPlace = .72f;

    readonly WorldButton giveNowButton;
    readonly WordsRenderer pipCount;
    readonly Picture itemIcon;
    readonly List<DrawnObject> _marked = [];
    string _shown = "";
    double _nextLook;

    public Component_Plume_DailyQuest_Progress()
    {
        SceneObject.Add<MarkerRenderer>(static it => (it.Size, it.Paint) = (new(BubbleSize), PaintBubble));
        SceneObject.Add<Collider>(static it => it.Size = new(BubbleSize));
        SceneObject.Add<MakesWay>(static it => it.Reach = new(new(ButtonPlace / 2, 0), new(BubbleSize + ButtonPlace, BubbleSize)));
        itemIcon = new SceneObject("Item", SceneObject) { LocalPosition = new(0, 0, -.01f) }.Add<Picture>(static it => it.Layer = BoardLayer.Texts);
        giveNowButton = WorldButton.Create(SceneObject, new(ButtonPlace, 0), "26f5", Tokens.Green, OnClickGiveNow);
        pipCount = new SceneObject("Count", giveNowButton.SceneObject) { LocalPosition = new(0, -.4f, -.01f) }.Add<WordsRenderer>(static it =>
            (it.Layer, it.Style) = (BoardLayer.Texts, new(Tokens.Small, Tokens.White, Tokens.Ink)));
    }

    public static Component_Plume_DailyQuest_Progress Create(DrawnObject ship) =>
        new SceneObject("WorldUI_DailyQuest_Progress", ship.m_root) { LocalPosition = new(0, Height, -.1f) }.Add<Component_Plume_DailyQuest_Progress>();

    /// <summary>Tells what it is that he wishes for, and where to see what he gives for it.</summary>
    public void On_GameObject_Tapped()
    {
        if (MatchObjectDefinition.GetDefinition(RequestedItem) is { } wish) UIGlobal.ShowDrawnObjectInfoWindow(wish, about: Terms.Find("UI/Trader/Wish"));
    }

    /// <summary>Whoever has called his friends hears first whether one of them was faster.</summary>
    public void OnClickGiveNow()
    {
        QVAnalyticsHelper.FirebaseTrackEvent("dailytrade_give_click");
        if (!HasCalledFriends) AskBefore(Give);
        else FirestoreSocialDataManager.RequestSocialInit(isMask: false, static _ =>
        {
            if (!TakeFriendsHelp()) AskBefore(Give);
        });
    }

    protected override void OnUpdate()
    {
        if (Clock.RealTime < _nextLook) return;
        _nextLook = Clock.RealTime + .25f;
        int available = GetCountOfRequestedItemAvailableInCamp();
        giveNowButton.SceneObject.Active = available > 0;
        pipCount.Text = TellGift();
        if (_shown != RequestedItem) SetItemIcon(RequestedItem);
        bool isPointedAt = !InputManager.Plume_HasPriority && InputManager.GameObjectUnderCursor == giveNowButton.SceneObject;
        Mark(isPointedAt ? FindGifts() : []);
    }

    protected override void OnDestroyed() => Mark([]);

    /// <summary>Whoever points at the button sees what would go, even while others merge or harvest it.</summary>
    void Mark(IReadOnlyList<DrawnObject> gifts)
    {
        if (_marked.SequenceEqual(gifts)) return;
        foreach (var gift in _marked)
            if (gift) gift.RemoveHighlight();
        _marked.Clear();
        _marked.AddRange(gifts);
        foreach (var gift in _marked) gift.HighlightGreen(forMatch: true);
    }

    static void Give()
    {
        if (CollectAvailableItemsFromCamp() > 0) Sounds.Play(static it => it.SFX_Duzo_TapGiveButton);
    }

    void SetItemIcon(string itemId)
    {
        _shown = itemId;
        if (PrefabDB.GetSpriteFromPrefab(itemId) is not { } sprite) return;
        float scale = ThingReach / new Vector2(sprite.Box.Width, sprite.Box.Height).Length(); // the bubble is round
        itemIcon.Sprite = sprite;
        itemIcon.SceneObject.Scale = new(scale);
        itemIcon.SceneObject.LocalPosition = new(-sprite.Box.MidX * scale, sprite.Box.MidY * scale, -.01f);
    }

    static void PaintBubble(SKCanvas canvas, SKRect box)
    {
        var face = box.Inset(7);
        canvas.Shadow(face, face.Width / 2, 4, 90);
        canvas.Box(face, face.Width / 2, Tokens.White, Tokens.PageLow);
        canvas.Rim(face, face.Width / 2, 4, Tokens.Honey, Tokens.HoneyLow);
    }
}

public sealed partial class Component_OnTapBehavior
{
    public void CustomCall_OnTapDuzoShip()
    {
        m_owner.SceneObject.Get<Component_DailyQuest_Ship>()!.Click_AirShip();
        m_owner.Deselect();
    }
}
