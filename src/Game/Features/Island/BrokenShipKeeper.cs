namespace Corvalis.Brambleton;

/// <summary>The wreck off the home camp. Whoever brings its wheel gets a ship.</summary>
public sealed class BrokenShipKeeper : Component
{
    /// <summary>In seconds.</summary>
    const float UntilMended = .25f, UntilGone = 2;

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
        Sounds.Play("Ship_Go");
        EffectRenderer.Play("ParticleRoot_PremiumFogCleared", SceneObject.Position.AsVector2());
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

    static void ShowHud()
    {
        if (CommonUISystem.Instance.mainPanel.IsMainPanelHide) CommonUISystem.Instance.mainPanel.ShowMainPanelAnimation();
    }
}
