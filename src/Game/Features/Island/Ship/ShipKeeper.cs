namespace Corvalis.Brambleton;

/// <summary>The ship where it lies off one of the two lands, and the crab that keeps its place while it is away.</summary>
public abstract class ShipKeeper : Component, IGameObjectInputListener
{
    const string Sail = "Sail", Unload = "Unload";

    /// <summary>In seconds.</summary>
    const float TimeToLeave = 3.733f, TimeOfSwap = 2.067f, TimeToCome = 4.467f, TimeToUnload = 3.233f, UntilHorn = .5f, UntilSplash = 1.5f;

    /// <summary>The player has set off to fetch what it has brought.</summary>
    static bool _isFetched;

    DrawnObject _ship = null!;
    ShipCrab _crab = null!;
    ShipBubble _cargo = null!;
    Routine? _counting;

    /// <summary>It is on the move, and can't be asked for anything.</summary>
    public bool animShowing { get; set; }

    /// <summary>The one that the player can see; null where there is none.</summary>
    public static ShipKeeper? Here { get; private set; }

    public Vector2 Berth => _ship.Position2D;

    /// <summary>Says that its cargo is on the other side.</summary>
    protected abstract string WordsForElsewhere { get; }

    /// <summary>The other side: how it looks, and how it is called.</summary>
    protected abstract (string Picture, string Name) Elsewhere { get; }

    /// <summary>From its berth to where one loses sight of it, in units.</summary>
    protected abstract Vector2 OpenSea { get; }

    /// <summary>Whether there is a ship at all by now.</summary>
    protected virtual bool IsThere => true;

    /// <summary>The trip has just ended, here or over there.</summary>
    public void ShipEnd()
    {
        StopRoutine(_counting);
        if (DemonShipManager.IsOurs) StartRoutine(PlayShipSailIn());
        else Show();
    }

    /// <summary>Sails away.</summary>
    public void StartShip() => StartRoutine(PlayShipSailOut());

    /// <summary>It rocks, now that it is lighter, and shows what is left on board.</summary>
    public void ShipUnload()
    {
        Sounds.Play("Ship_ReduceItem");
        _ship.Renderer.Play(Unload, static frame => ThingMotion.Rocked(frame / (TimeToUnload * Clock.Rate)), TimeToUnload);
        Show();
    }

    public void On_GameObject_Tapped()
    {
        if (IsTaught() || animShowing || UIManager.IsPacking) return;
        if (DemonShipManager.ShipType == ShipTypeID.Idle) UIManager.Instance.OpenUIPanel(UIPanel_DemonShip.Path, UILayer.Normal);
        else if (!DemonShipManager.IsShipComplete) DemonShipManager.ShowGemPanel();
        else if (DemonShipManager.IsOurs) DemonShipManager.ShowRewardPanel();
        else TellWhereItIs();
    }

    public void On_GameObject_DoubleTapped() => On_GameObject_Tapped();

    /// <returns>Whether a lesson has something else in mind.</returns>
    protected virtual bool IsTaught()
    {
        if (!UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland_DemonShip1)) return false;
        if (!UI_TutorManager.IsTutoring) UIManager.ShowUIFloatingText(Terms.Find("UI/DemonIsland/GameTeachTips"));
        return true;
    }

    /// <summary>Takes the player to the other side.</summary>
    public abstract void GoThere();

    /// <summary>The crab knows, and whoever wants to can go there at once.</summary>
    void TellWhereItIs() => UIManager.Show(ModalGeneric2ButtonDefinition.Presets.Simple2Button(
        Terms.Find(Elsewhere.Name), Terms.Find(WordsForElsewhere), Terms.Find("UI/ScoreGuide/Goto"), obscureScreen: true, () =>
        {
            _isFetched = true;
            GoThere();
        }));

    protected override void OnCreated()
    {
        _ship = SceneObject.Get<DrawnObject>()!;
        _ship.Shadow.IsOn = false; // it would seem to hover over the water
        _crab = new SceneObject(nameof(ShipCrab), _ship.m_root).Add<ShipCrab>();
        _cargo = new SceneObject(nameof(ShipBubble), _ship.m_root).Add<ShipBubble>();
        Here = this;
    }

    protected override void OnStarted()
    {
        Show();
        if (_isFetched && DemonShipManager.IsOurs) Turns.Ask(Moment.Free, () => CameraManager.Instance.SwoopTo(Berth));
        _isFetched = false;
    }

    /// <summary>As it lies there now, without a motion.</summary>
    protected void Show()
    {
        bool isAway = DemonShipManager.ShipType != ShipTypeID.Idle && !(DemonShipManager.IsOurs && DemonShipManager.IsShipComplete);
        ShowShip(!isAway && IsThere);
        _crab.SceneObject.Active = isAway;
        _cargo.Show(!isAway && DemonShipManager.IsOurs ? DemonShipManager.Arriving.FirstOrDefault() : null);
        if (isAway) CountDown();
    }

    void ShowShip(bool isShown) => _ship.Renderer.Alpha = isShown ? 1 : 0;

    void CountDown()
    {
        StopRoutine(_counting);
        _counting = StartRoutine(Count());

        IEnumerator<Wait?> Count()
        {
            while (!DemonShipManager.IsShipComplete)
            {
                _crab.Say(UIGlobal.GetFormatTime(Math.Max(1, DemonShipManager.ShippingTimeLeft)));
                yield return Wait.Seconds(1);
            }
            if (DemonShipManager.IsOurs) ShipEnd();
            else _crab.SayDone(Elsewhere.Picture);
        }
    }

    IEnumerator<Wait?> PlayShipSailOut()
    {
        animShowing = true;
        Sounds.Play("Ship_AddItem");
        Move(TimeToLeave, static share => Ease.InQuad(share));
        yield return Wait.Seconds(UntilHorn);
        Sounds.Play("Ship_Go");
        yield return Wait.Seconds(TimeToLeave - UntilHorn);
        Splash();
        ShowShip(false);
        _crab.Say("");
        _crab.SceneObject.Active = true;
        _crab.Walk(isIn: true);
        Sounds.Play("Crab_GoIn");
        yield return Wait.Seconds(ShipCrab.TimeToWalk);
        animShowing = false;
        Show();
    }

    IEnumerator<Wait?> PlayShipSailIn()
    {
        animShowing = true;
        _crab.Say("");
        _crab.Walk(isIn: false);
        Sounds.Play("Crab_GoOut");
        yield return Wait.Seconds(UntilSplash);
        Splash();
        yield return Wait.Seconds(TimeOfSwap - UntilSplash);
        _crab.SceneObject.Active = false;
        ShowShip(true);
        Sounds.Play("Ship_Go");
        Move(TimeToCome, static share => Ease.InQuad(1 - share));
        yield return Wait.Seconds(TimeToCome);
        animShowing = false;
        Show();
    }

    /// <param name="far">How far out it is: from 0 to 1.</param>
    void Move(float seconds, Func<float, float> far) =>
        _ship.Renderer.Play(Sail, frame => new Pose(X: OpenSea.X, Y: OpenSea.Y) * far(MathF.Min(1, frame / (seconds * Clock.Rate))), seconds);

    void Splash()
    {
        Sounds.Play("Ship_Appear");
        EffectRenderer.Play("ParticleRoot_PremiumFogCleared", Berth + OpenSea);
    }
}

/// <summary>Off the island.</summary>
public sealed class DemonShipKeeper : ShipKeeper
{
    protected override string WordsForElsewhere => "UI/DemonIsland/CompleteRewardTip_Demon";

    protected override (string Picture, string Name) Elsewhere => ("1f3e1", "HUD/Camp");

    protected override Vector2 OpenSea => new(5, -2);

    public override void GoThere() => Game.Request_LoadHome();

    protected override bool IsTaught()
    {
        if (UI_TutorManager.IsTutoring && UI_TutorManager.currentTutorStep == TutorStep.Tip_DemonIsland_DemonShip1)
        {
            UI_TutorManager.GoNextTutor();
            return false;
        }
        return base.IsTaught();
    }
}

/// <summary>Off the home camp. Before the first visit to the island it hasn't come far from where it was found.</summary>
public sealed class HomeShipKeeper : ShipKeeper
{
    /// <summary>Before the eyes of the player, in a lesson that still runs.</summary>
    bool _isMended;

    protected override string WordsForElsewhere => "UI/DemonIsland/CompleteRewardTip_Home";

    protected override (string Picture, string Name) Elsewhere => ("1f3dd-fe0f", "UI/Event/Island");

    protected override Vector2 OpenSea => new(5, -1);

    public override void GoThere() => RemoteDemonIslandItem.Enter();

    protected override void OnStarted()
    {
        base.OnStarted();
        CommonUISystem.Instance.mainPanel.Hint_Ship.BindObject(Berth);
    }

    protected override bool IsThere => _isMended || !UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland2);

    /// <summary>The wreck is mended: this is it now.</summary>
    public void UpdateShipWhenTutoring()
    {
        _isMended = true;
        Show();
        if (UI_TutorManager.IsTutoring && UI_TutorManager.currentTutorStep == TutorStep.Tip_DemonIsland2) UI_TutorManager.GoNextTutor();
    }

    protected override bool IsTaught() => base.IsTaught() || UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland3);
}

public sealed partial class UIPanel_MainPanel
{
    public Homeland_GiftHint Hint_Ship { get; } = new("1f6a2", static () => DemonShipManager.IsOurs && DemonShipManager.IsShipComplete);
}
