namespace Corvalis.Brambleton;

/// <remarks>When time runs short for the first time, the player is led to the shop. Meanwhile the clock stands still.</remarks>
public static partial class ChallengeLevelController
{
    const float ShareOfLesson = .3f;

    /// <summary>Whether help against the clock is worth a thought.</summary>
    public static bool IsTimeShort => TimeLeftInSeconds <= totalTimeInSeconds * ShareOfLesson;

    /// <summary>Whether the player has still to hear of it.</summary>
    static bool _isShopNews;

    public enum TutorialState
    {
        ShowingGameTip,
        ShowShopButton,
        ShopIsOpen,
        Disabled,
    }

    public static TutorialState ShopTutorialState { get; private set; } = TutorialState.Disabled;

    /// <summary>Whether the clock stands still because a newcomer is led to the shop.</summary>
    public static bool IsShopTutorialRunning => ShopTutorialState != TutorialState.Disabled;

    /// <summary>Whether cases are sold in this level.</summary>
    public static bool HasShop => Game.CurrentLevel?.Data.ShopTags is { Length: > 0 };

    /// <summary>The player has followed the hint.</summary>
    public static void OpenShopOfTutorial()
    {
        UIManager.Show(Doors.Shop, page: "");
        ShopTutorialState = TutorialState.ShopIsOpen;
    }

    static void PrepareShopTutorial() => _isShopNews = HasShop && !TomeTip.EverShown(GameTipTypeID.Tip_Challenge_Levels_Shop);

    static void TryStartShopTutorial()
    {
        if (!_isShopNews || !IsTimeShort || Calm.IsSomethingShowing || Calm.IsAtWork) return;
        _isShopNews = false;
        if (TomeTip.ShowGameTip(GameTipTypeID.Tip_Challenge_Levels_Shop, showNow: true)) ShopTutorialState = TutorialState.ShowingGameTip;
    }

    /// <summary>However a step was closed, the lesson comes to its end, and the clock goes on.</summary>
    static void GoOnWithShopTutorial()
    {
        if (!IsShopTutorialRunning || TomeTip.AnyTutorialShowing || UIManager.HasUI) return;
        bool hasReadTip = ShopTutorialState == TutorialState.ShowingGameTip;
        ShopTutorialState = hasReadTip ? TutorialState.ShowShopButton : TutorialState.Disabled;
        if (hasReadTip) UIManager.Show(Modal_ChallengeShopTutorial.Path);
    }
}
