namespace Corvalis.Brambleton;

/// <summary>The wreck off the home camp. Whoever brings its wheel gets a ship.</summary>
public sealed class BrokenShipKeeper : Component
{
    /// <summary>In seconds.</summary>
    const float UntilMended = .25f, UntilGone = 2, UntilSeen = .8f, TimeToCome = 4.667f;

    /// <summary>Where it comes from, in units.</summary>
    static readonly Vector2 OpenSea = new(5, -1);

    /// <summary>Null before and after its story.</summary>
    public static BrokenShipKeeper? Here { get; private set; }

    bool _isMended;

    /// <summary>The wheel has reached it.</summary>
    public void HitCallBack()
    {
        if (_isMended) return;
        _isMended = true;
        var ship = SceneObject.Get<DrawnObject>()!;
        ShowHud();
        EffectRenderer.Play("ParticleRoot_KeyholeUnlock_CloudDungeon", ship.Position2D);
        DemonIslandManager.OnEnterCampHome(forceSpawn: true);
        DelayInvoke.DelayDo(() =>
        {
            ship.Renderer.Alpha = 0;
            if (ShipKeeper.Here is HomeShipKeeper mended) mended.UpdateShipWhenTutoring();
        }, UntilMended);
        DelayInvoke.DelayDo(() => ship.DestroyDrawnObject(), UntilGone);
    }

    protected override void OnCreated()
    {
        Here = this;
        StartRoutine(RunAground(SceneObject.Get<DrawnObject>()!));
    }

    /// <summary>Nothing shall lie over it while its story is told.</summary>
    protected override void OnStarted()
    {
        if (UI_TutorManager.IsTutoring) CommonUISystem.Instance.mainPanel.HideMainPanelAnimation();
    }

    protected override void OnDestroyed()
    {
        Here = null;
        if (!_isMended && CommonUISystem.Exists) ShowHud();
    }

    /// <summary>It comes by itself, and stops where nobody would moor.</summary>
    static IEnumerator<Wait?> RunAground(DrawnObject ship)
    {
        const float ShareOfWay = .6f;

        ship.Renderer.Alpha = 0;
        yield return Wait.Seconds(UntilSeen);
        EffectRenderer.Play("ParticleRoot_PremiumFogCleared", ship.Position2D + OpenSea);
        Sounds.Play("Ship_Go");
        ship.Renderer.Alpha = 1;
        ship.Renderer.Play("Sail", static frame =>
        {
            float share = frame / (TimeToCome * Clock.Rate), far = 1 - Ease.OutQuad(MathF.Min(1, share / ShareOfWay));
            return new Pose(X: OpenSea.X, Y: OpenSea.Y) * far + ThingMotion.Rocked(Math.Clamp((share - ShareOfWay) / (1 - ShareOfWay), 0, 1));
        }, TimeToCome);
    }

    static void ShowHud()
    {
        if (CommonUISystem.Instance.mainPanel.IsMainPanelHide) CommonUISystem.Instance.mainPanel.ShowMainPanelAnimation();
    }
}
