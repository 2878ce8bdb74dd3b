namespace Corvalis.Brambleton;

/// <summary>Answers the back key of a phone, which on a keyboard is Escape.</summary>
public sealed partial class AndroidBackPathItem
{
    /// <summary>In these first levels nobody may lose his way, until they are won.</summary>
    const int LastGuidedLevel = 5;

    public static void AndroidBackButtonPressed()
    {
        bool isBlocked = UI_TutorManager.IsTutoring || CommonUISystem.Instance.InputBlock || UIMostTopInteractiveMask.Instance.IsShowing;
        if (isBlocked || Game.CurrentLevel is not { } level) return;
        bool isGuided = !Game.InAHomeArea && level.Data.LevelIndex <= LastGuidedLevel && !level.Data.EverCompleted;
        var front = UIManager.GetLastShowingUI();
        if (isGuided || Game.InAnEventArea || Game.InDemonIsland) return;
        if (front) front.GoBack();
        else if (Game.InAHomeArea) Game.Quit();
        else CommonUISystem.Instance.Modal_LevelOptions.Show();
    }
}
