using static Corvalis.Brambleton.TutorStep;

namespace Corvalis.Brambleton;

/// <summary>On the island, fog that is touched lights up and shows what it wants; the sign over it takes the island's own power.</summary>
public sealed partial class Component_FogArea
{
    const string Swelling = "scalerepeat", Finger = "SceneWorldUI_Tap_Finger";

    FogGlow? _glow;
    Component_FogArea? _shownInstead;

    public void AddFlashToFogAreaObject()
    {
        if (!_glow) _glow = FogGlow.Create(this);
        _glow!.IsLesson = UI_TutorManager.IsTutoring;
    }

    public void RemoveFlashFromFogAreaObject()
    {
        if (_glow) _glow.SceneObject.Destroy();
    }

    /// <summary>Lights up, or leads to the fog that has to lift first.</summary>
    /// <param name="fatherFog">The one that leads here, if any does.</param>
    public void HightScaleState(Component_FogArea? fatherFog)
    {
        if (IsAnyPremiumType || m_inCompletionPhase || UIManager.IsPacking) return;
        if (UI_TutorManager.IsTutoring && UI_TutorManager.currentTutorStep != Tip_DemonIsland_EvilFog) return;
        if (Earlier is var earlier && earlier)
        {
            _shownInstead = earlier;
            earlier.HightScaleState(this);
            return;
        }
        if (!fatherFog || Missing is null) ShowHightScale(); // else a window says what is missing, and the view stays where it was touched
        if (UI_TutorManager.IsTutoring) UI_TutorManager.GoNextTutor();
        if (Missing is { } piece) UIPanel_DemonIsland_CloudLockInfo.Open(piece, m_fogGoal?.TimesToComplete ?? 0);
        else if (fatherFog)
        {
            UIManager.ShowUIFloatingText(Terms.Find("UI/DemonIsland/FogUnlockTip1"));
            if (IsReady) Point(Arrow, SecondsOfArrow);
        }
    }

    public void CancelHightScale()
    {
        if (_shownInstead) _shownInstead.CancelHightScale();
        _shownInstead = null;
        if (UI_TutorManager.IsTutoring && (!_glow || _glow.IsLesson)) return;
        RemoveFlashFromFogAreaObject();
        if (_arrow) _arrow.Destroy();
        Tween.Stop(SceneObject, Swelling);
        SceneObject.Scale = Vector2.One;
    }

    /// <summary>The sign swells. If it isn't in sight, the camera goes there.</summary>
    /// <param name="isAsked">Whether the player has touched fog; else he keeps his view if he is busy.</param>
    public void ShowHightScale(bool isAsked = true)
    {
        const float Seconds = .5f, Larger = 1.12f;

        if (!UI_TutorManager.IsTutoring) MasterObjectMover.Instance.SetActiveFogArea(this);
        var place = SceneObject.Position.AsVector2();
        bool isShown = !UI_TutorManager.IsTutoring && CameraManager.Instance.IsInSight(place);
        if (!isShown && isAsked) CameraManager.Instance.SwoopTo(place);
        else if (!isShown) CameraManager.Instance.Lead(place);
        AddFlashToFogAreaObject();
        if (!Tween.IsRunning(SceneObject, Swelling)) Tween.Scale(SceneObject, Swelling, Seconds, new(Larger)).Swings = true;
    }

    /// <summary>No lesson leads to the second mist. So it shows itself when it can be paid.</summary>
    public void CallPlayer()
    {
        if (m_fogGroup == FogGroupID.DI2) Turns.Ask(Moment.Free, () =>
        {
            if (this && IsReady && !m_inCompletionPhase && !UI_TutorManager.IsTutoring) ShowHightScale(isAsked: false);
        });
    }

    /// <summary>A lesson shows where to pay.</summary>
    public void ShowClearFogPanelForTutor()
    {
        ShowHightScale();
        Point(Finger, seconds: 0);
    }

    /// <summary>Lifts, if there is power enough.</summary>
    public void TryPayIslandPower()
    {
        if (isHaveFogLock || UI_TutorManager.currentTutorStep == Tip_DemonIsland_EvilFog) HightScaleState(fatherFog: null);
        else if (!IsReady || !Deal.Buy(CurrencyID.IslandPower, m_fogGoal!.TimesToComplete, EnumEconSpendType.ISLAND_UNFOG, Lift)) TellAboutHorns();
    }

    /// <summary>It is paid from this moment, though it takes a while to lift.</summary>
    void Lift()
    {
        m_fogGoal!.ForceReceive();
        LocalDB.UpdateIslandPowerSpendInOneDay(IslandPowerSpendTo.UnlockArea, m_fogGoal.TimesToComplete);
        GoalManager.IslandClearFog();
        DemonIslandManager.UpdateFogArea_Horn(m_fogGroup);
        CancelHightScale();
        Component_WorldPopup.RemovePopWorldUI();
        Unfog();
        TellLessons();
    }

    /// <summary>The first areas open up the island, step by step. That happens now; what there is to see and to say about it waits for its turn.</summary>
    void TellLessons()
    {
        var (step, happened) = m_fogGroup switch
        {
            FogGroupID.DI1 => (Tip_DemonIsland_Task1, "demonisland_step4_unlock_area1"),
            FogGroupID.DI2 => (Tip_DemonIsland_DemonShip1, "demonisland_step7_unlock_area2"),
            FogGroupID.DI3 => (Tip_DemonIsland_Mine, "demonisland_step10_unlock_area3"),
            FogGroupID.DI4 => (Tip_DemonIsland_CraftsmanGem1, "demonisland_step14_unlock_area4"),
            FogGroupID.DI5 => (Tip_DemonIsland_MagicCraftsman, ""),
            _ => default,
        };
        if (step == default || !UI_TutorManager.IsPending(step)) return;
        if (happened != "") QVAnalyticsHelper.FirebaseTrackEvent(happened);
        if (step == Tip_DemonIsland_Task1 && UI_TutorManager.IsTutoring) UI_TutorManager.GoNextTutor();
        UI_TutorManager.Learn(step);
        InLevel_UIEventHandler.AskFeatures(Game.CurrentLevel!.Data);
        Turns.Ask(new(Moment.Free, () => UI_TutorManager.RunTutorWithTutorStep(step)) { Who = step, TakesView = true });
    }

    /// <summary>Whoever has none left hears that they turn up at home, and can go there.</summary>
    static void TellAboutHorns()
    {
        const float Seconds = 5;

        if (!UIPanel_Rules_Horn.IsAnyThere)
        {
            Turns.Ask(Moment.Free, static () => UIManager.Instance.OpenUIPanel(UIPanel_Rules_Horn.Path, hideOpenUI: false));
            return;
        }
        Turns.Ask(Moment.Free, static () => UIManager.ShowUIFloatingText(Terms.Find("UI/DemonIsland/HornNumTip")));
        var arrow = CommonUISystem.Instance.mainPanel.Arrow_Orange_Bouncing;
        arrow.SceneObject.Active = true;
        DelayInvoke.DelayDo(() => { if (arrow) arrow.SceneObject.Active = false; }, Seconds);
    }
}
