namespace Corvalis.Brambleton;

/// <summary>A ship that brings rewards, as it is seen on the board. A tap unloads it.</summary>
public sealed class WorldGoodsShip : Component, ICaller
{
    const string Grow = "Grow";
    const float UnitsPerPixel = .0056f;
    const float ThinLayer = .0002f;

    /// <summary>Seconds: it grows, it shrinks, and its sparkles come and go.</summary>
    const float TimeToGrow = .5f, TimeToShrink = .3f, UntilSparkles = .2f;

    const float SecondsBetweenNods = 6, TimeToNod = .16f;

    /// <summary>How large it is for a moment.</summary>
    public const float Nod = 1.08f;

    /// <summary>What it needs for itself, in units.</summary>
    public static readonly Vector2 Room = new Vector2(PostBoat.Width, PostBoat.Height) * UnitsPerPixel;

    readonly List<Picture> _cargo = [];
    DrawnObject _owner = null!;
    WordsRenderer _count = null!;
    Collider _touch = null!;

    /// <summary>Whether it has taken its cargo on board.</summary>
    public bool hasInit;

    Vector2? ICaller.Room => Room;

    public GoodsShipData? shipData { get; private set; }

    public bool HasOwnedLevelData => shipData is { HasOwnedLevelData: true };

    /// <summary>Lessons hold it back until it is its turn. It isn't seen then, for it may lie over what they are about.</summary>
    public bool TakesTaps
    {
        set
        {
            if (_touch.IsOn == value) return;
            _touch.IsOn = _owner.Shadow.IsOn = value;
            Tween.Scale(_owner.m_localPositionAnimTarget, Grow, TimeToShrink, FullSize);
        }
    }

    Vector2 FullSize => _touch.IsOn ? Vector2.One : Vector2.Zero;

    OwnedLevel? Cargo => shipData?.GetOwnedLevel(Game.CurrentLevelID);

    /// <summary>Takes its cargo on board.</summary>
    public void InitData(GoodsShipData? data)
    {
        if (hasInit) return;
        (hasInit, shipData) = (true, data);
        GoodsShipManager.AddWorldShip(this);
        if (Cargo is { } cargo) cargo.generated = true;
        UpdateIcons();
        DelayInvoke.DelayDo(AskForTap, SecondsBetweenNods);
    }

    /// <summary>It comes to the place where it was put, and the player sees where that is.</summary>
    /// <param name="unloads">Whether what it brings comes ashore at once.</param>
    public void Arrive(bool showTween, bool unloads)
    {
        var body = _owner.m_localPositionAnimTarget;
        if (showTween)
        {
            body.Scale = Vector2.Zero;
            DelayInvoke.DelayDo(() =>
            {
                if (!this) return;
                Tween.Scale(body, Grow, TimeToGrow, FullSize, Ease.OutBack);
                Follow();
                DelayInvoke.DelayDo(Sparkle, UntilSparkles);
                if (unloads) DelayInvoke.DelayDo(Unload, TimeToGrow);
            }, TimeToGrow);
            return;
        }
        Follow();
        Sparkle();
    }

    /// <summary>Without a tap, if there is room and no lesson is about something else. Once a level is over, what is still on board goes home.</summary>
    void Unload()
    {
        bool isMeant = this && _touch.IsOn && !_owner.IsDying && !UI_TutorManager.IsTutoring && Game.CurrentLevel is { State: LevelStateID.Playing };
        if (isMeant && !Board.Instance.BoardTooFullFor()) _owner.TriggerTapBehavior();
    }

    /// <summary>Takes more on board. The player looks there only if he couldn't see it otherwise.</summary>
    public void Load(List<ShipCollectData> goods)
    {
        Cargo!.dataList.AddRange(goods);
        UpdateIcons();
        Sparkle();
        var place = CameraManager.Instance.Camera.ToScreen(_owner.Position2D);
        if (place.X < 0 || place.X > Screen.Width || place.Y < 0 || place.Y > Screen.Height) Follow();
    }

    /// <summary>Nods now and then, as long as it waits.</summary>
    void AskForTap()
    {
        if (!this || _owner.IsDying) return;
        var body = _owner.m_localPositionAnimTarget;
        if (_touch.IsOn && !Tween.IsRunning(body, Grow))
            Tween.Scale(body, Grow, TimeToNod, new(Nod), Ease.OutQuad).Done = () => Tween.Scale(body, Grow, TimeToGrow, FullSize, Ease.OutBack);
        DelayInvoke.DelayDo(AskForTap, SecondsBetweenNods);
    }

    /// <summary>It is being unloaded: nothing is shown until that is over.</summary>
    public void StartClaim()
    {
        foreach (var picture in _cargo) picture.SceneObject.Active = false;
    }

    /// <summary>Shows what is left on board. With nothing left, it goes.</summary>
    public void UpdateIcons()
    {
        if (Cargo is not { HasData: true } cargo)
        {
            ClaimFinish();
            return;
        }
        _count.Text = PostBoat.CountOf(cargo.dataList.Count);
        for (int i = 0; i < _cargo.Count; i++) ShowCargo(i, cargo.dataList.ElementAtOrDefault(i)?.prefabName ?? "");
    }

    public void ClaimFinish()
    {
        _count.Text = "";
        StartClaim();
        GoodsShipManager.RemoveWorldShip(this);
        if (_owner.IsDying) return;
        Sparkle();
        Tween.Scale(_owner.m_localPositionAnimTarget, Grow, TimeToShrink, new(.1f)).Done = () =>
        {
            if (_owner) _owner.DestroyDrawnObject(DeathReasonID.Tapped);
        };
    }

    /// <summary>Whether it lies over a point of the board, in units.</summary>
    public bool Hides(Vector2 point)
    {
        var way = point - _owner.Position2D;
        return _touch.IsOn && MathF.Abs(way.X) < Room.X / 2 && way.Y > 0 && way.Y < Room.Y;
    }

    public ShipCollectData? PopFirstData(string levelId) => shipData?.PopFirstData(levelId);

    public ShipCollectData? GetFirstData(string levelId) => shipData?.GetFirstData(levelId);

    /// <summary>Whether it has something on board that the player is looking for.</summary>
    public bool HasReward(string rewardName) => Rewards.Contains(rewardName);

    /// <summary>What can be unloaded here.</summary>
    public IEnumerable<string> Rewards => hasInit && Cargo is { } cargo ? cargo.dataList.Select(static it => it.prefabName ?? "") : [];

    public static void PlayStartDroppingSound() => Sounds.Play(static it => it.SFX_OpenLootOrb);

    protected override void OnCreated()
    {
        _owner = SceneObject.Get<DrawnObject>()!;
        _owner.ShipRoot = this;
        _owner.MakeImmuneToDeathOnCreation = true;
        _owner.Renderer.Alpha = 0; // its own picture is for panels
        Paint("Back", PostBoat.PaintBack, layer: 0);
        for (int i = 0; i < PostBoat.Slots.Length; i++)
            _cargo.Add(new SceneObject($"Cargo {i}", SceneObject) { Active = false }.Add<Picture>());
        Paint("Front", PostBoat.PaintFront, layer: PostBoat.Slots.Length + 1);
        _count = new SceneObject("Count", SceneObject) { LocalPosition = At(new(292, 236), PostBoat.Slots.Length + 2) }
            .Add<WordsRenderer>(static it => it.Style = new(44, Tokens.White, Tokens.Ink));
        _touch = SceneObject.Get<Collider>()!;
        (_touch.Middle, _touch.Size, _touch.Silhouette) = (new(0, Room.Y / 2), Room, PostBoat.Outline(UnitsPerPixel));
    }

    protected override void OnStarted() => CommonUISystem.Instance.mainPanel.Hint_PostBoat.BindObject(_owner.Position2D);

    protected override void OnDestroyed() => GoodsShipManager.RemoveWorldShip(this);

    void Paint(string name, Action<SKCanvas, SKRect> paint, int layer)
    {
        var place = At(new(PostBoat.Width / 2, PostBoat.Height / 2), layer);
        new SceneObject(name, SceneObject) { LocalPosition = place }.Add<MarkerRenderer>(it => (it.Layer, it.Size, it.Paint) = (BoardLayer.Things, Room, (canvas, box) =>
        {
            canvas.Scale(UnitsPerPixel * MarkerRenderer.PixelsPerUnit);
            paint(canvas, box);
        }));
    }

    /// <summary>A point of the boat, whose foot is where the ship lies. The later layers cover the first ones.</summary>
    static Vector3 At(Vector2 pixel, int layer) =>
        new((pixel.X - PostBoat.Width / 2) * UnitsPerPixel, (PostBoat.Height - pixel.Y) * UnitsPerPixel, -ThinLayer * (layer + 1));

    /// <summary>Stands on its slot, as large as it fits.</summary>
    void ShowCargo(int index, string prefabName)
    {
        var picture = _cargo[index];
        var sprite = prefabName == "" ? null : PrefabDB.GetSpriteFromPrefab(prefabName);
        picture.SceneObject.Active = sprite is not null;
        if (sprite is not { } shown) return;
        var (foot, size) = PostBoat.Slots[index];
        float scale = size * UnitsPerPixel / MathF.Max(shown.Box.Width, shown.Box.Height);
        picture.Sprite = shown;
        picture.SceneObject.Scale = new(scale);
        picture.SceneObject.LocalPosition = At(foot, PostBoat.Slots.Length - index) + new Vector3(-shown.Box.MidX * scale, shown.Box.Bottom * scale, 0);
    }

    void Follow()
    {
        if (this) CameraManager.Instance.Greet(_owner, canWait: true);
    }

    void Sparkle()
    {
        if (!this) return;
        EffectRenderer.Play("ParticleRoot_ShopBuyImpact", _owner.Position2D);
        Sounds.Play(static it => it.SFX_Moon_RewardObtained);
    }
}
