namespace Corvalis.Brambleton;

/// <summary>Answers the back key of a phone, which on a keyboard is Escape.</summary>
public sealed class AndroidBackPathItem
{
    /// <summary>How many things lie over the game that are no part of it, such as adverts. They answer the key themselves.</summary>
    public static int Covers { get; set; }

    public static void AndroidBackButtonPressed()
    {
        if (Covers > 0) return;
        var tip = CommonUISystem.Instance.TomeTipWindowComponent;
        if (tip.IsShowing)
        {
            tip.Tapped(forceComplete: false);
            return;
        }
        var front = UIManager.GetLastShowingUI();
        bool mayLeaveFlight = front && FlyToShipManager.IsFlying; // what he has taken comes to the boat without him
        bool isBlocked = UI_TutorManager.IsTutoring || CommonUISystem.Instance.InputBlock && !mayLeaveFlight || UIMostTopInteractiveMask.Instance.IsShowing;
        if (isBlocked || Game.CurrentLevel is not { } level) return;
        if (front)
        {
            if (front.SceneObject.TakesTaps) front.GoBack(); // else it has come only now, or is going
            return;
        }
        if (TryPutAway() || !level.Data.Place.IsPlayed) return;
        if (Game.InAHomeArea) LeaveHome();
        else if (!IsKept(level.Data)) InLevel_UIEventHandler.LevelOptionsButtonClicked(challengePurchaseRejected: false);
    }

    /// <summary>What lies open beside the board goes first, one thing for each press.</summary>
    static bool TryPutAway()
    {
        var hud = CommonUISystem.Instance.mainPanel;
        if (hud.OfferShelf.IsOpen) hud.OfferShelf.IsOpen = false;
        else if (hud.InfoldBtn.IsOpen && hud.InfoldBtn.SceneObject.ActiveInTree) hud.InfoldBtn.ForceFold();
        else if (Component_WorldPopup.CurrentScenePopWorldUI) Component_WorldPopup.RemovePopWorldUI();
        else if (hud.ToWinPanel.IsShowing) hud.ToWinPanel.Hide();
        else return MasterObjectMover.Instance.TryDeselect();
        return true;
    }

    /// <summary>From feasts, from the island and from the first levels, no key leads away.</summary>
    static bool IsKept(LevelData level) => level.Place.Lasts || level.IsFirstTry;

    /// <summary>Whoever forgets today's gift is reminded of it once.</summary>
    static void LeaveHome()
    {
        bool hasGift = LocalDB.hasNormalLoginReward7Day || LocalDB.hasVideoLoginReward7Day;
        if (!hasGift || LocalDB.GetLoginRewardNotReceivedPushedState() || IsKeptForLesson())
        {
            Game.Quit();
            return;
        }
        LocalDB.UpdateLoginRewardNotReceivedPushedState(true);
        Turns.Ask(Moment.Free, static () => UIManager.Instance.OpenUIPanel(Doors.Gifts, UILayer.Normal));
    }

    /// <summary>The lesson about gifts comes with the fog that hides them.</summary>
    static bool IsKeptForLesson() => UI_TutorManager.IsPending(TutorStep.Tip_FreeReward) && Board.Instance.GetFogArea(FogGroupID.E);
}
