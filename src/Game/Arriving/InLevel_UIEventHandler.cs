namespace Corvalis.Brambleton;

/// <summary>What the interface shows while a place is played. Each place has its own.</summary>
public sealed partial class InLevel_UIEventHandler : Singleton<InLevel_UIEventHandler>
{
    /// <summary>Asks how to leave the level. In a challenge whose time runs short, help is offered first. Once it is won, the way home comes by itself.</summary>
    public static void LevelOptionsButtonClicked(bool challengePurchaseRejected)
    {
        if (Game.CurrentLevel is { State: LevelStateID.Complete }) return;
        if (Game.InAChallengeArea && !challengePurchaseRejected && ChallengeLevelController.IsTimeShort)
        {
            ShowChallengeExit();
            return;
        }
        BouncingArrow.Disable(HelpArrowTypeID.ExitLevel);
        CommonUISystem.Instance.Modal_LevelOptions.Show();
    }

    /// <summary>Great news, across the screen.</summary>
    public static void ShowBanner(string text)
    {
        if (text == "") return;
        var hud = CommonUISystem.Instance.mainPanel;
        hud.HeadlineGeneric_Label.Text = text;
        hud.HeadlineGeneric_Transitioner.Show();
    }

    /// <summary>Nothing turns the player's eyes from his win.</summary>
    public static void HideNonLevelWinUI()
    {
        CommonUISystem.Instance.HideMainPanel_ForNoLevelWinUI();
        if (CommonUISystem.Instance.Modal_LevelOptions.isShowUI) UIManager.Instance.CloseAllUI();
    }
}
