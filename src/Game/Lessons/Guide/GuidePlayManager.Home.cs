using static Corvalis.Brambleton.TutorStep;

namespace Corvalis.Brambleton;

/// <remarks>The steps at home. Newcomers learn the same from lessons, so nothing leads here by itself: whoever is sent to a step gets its lesson.</remarks>
public static partial class GuidePlayManager
{
    public const int GUIDE_BLACK_FINGELMOVE = 3, GUIDE_TOME_ESSENCE = 4, GUIDE_ENTER_LEVEL = 5, GUIDE_WAIT_ENTER_LEVEL = 6;

    const float SecondsToWait = 10;
    const int MergesToWait = 2;

    static int _matchNum;

    static IEnumerator<bool>? HomeScriptOf(int step) => step switch
    {
        GUIDE_BLACK_FINGELMOVE => Teach(SD_DragonEggs),
        GUIDE_TOME_ESSENCE => Teach(Tome_Essence),
        GUIDE_ENTER_LEVEL => PlayGuideEnterLevel(),
        GUIDE_WAIT_ENTER_LEVEL => PlayWaitEnterLevel(),
        _ => null,
    };

    static IEnumerator<bool> Teach(TutorStep lesson)
    {
        UI_TutorManager.RunTutorWithTutorStep(lesson);
        while (UI_TutorManager.currentTutorStep == lesson) yield return true;
    }

    /// <summary>Points at the way to the levels.</summary>
    static IEnumerator<bool> PlayGuideEnterLevel()
    {
        var way = CommonUISystem.Instance.mainPanel.btn_Home_ChooseLevel;
        way.SceneObject.Active = true;
        var mask = new SceneObject("mask", UI_TutorManager.Instance.SceneObject).Add<Component_MainUIMask>();
        mask.SetForceUIWithFinger(way);
        try
        {
            for (double end = Clock.Time + SecondsToWait; mask && !mask.IsTouchMask && !mask.TimesEnd && Clock.Time < end;) yield return true;
        }
        finally
        {
            if (mask) mask.SceneObject.Destroy();
        }
    }

    /// <summary>Leaves him alone until he has played a little.</summary>
    static IEnumerator<bool> PlayWaitEnterLevel()
    {
        _matchNum = 0;
        GameActionHandler.OnAction += CountMerge;
        try
        {
            for (double end = Clock.Time + SecondsToWait; _matchNum <= MergesToWait && Clock.Time < end;) yield return true;
        }
        finally
        {
            GameActionHandler.OnAction -= CountMerge;
        }
    }

    static void CountMerge(GameActionTypeID id, DrawnObject? target)
    {
        if (id == GameActionTypeID.Match) _matchNum++;
    }
}
