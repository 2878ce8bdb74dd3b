using System.Collections;

namespace Corvalis.Brambleton;

/// <remarks>How he gets into a level, and home with what it has given.</remarks>
public sealed partial class GreedyPlayer
{
    const int FramesOfPanel = 60;

    /// <summary>Goes up the hill, plays a level until it is won, and comes home with its gifts. Who is kept from it goes on for ever.</summary>
    /// <param name="index">Its number on the hill.</param>
    public IEnumerable Win(int index)
    {
        bool isWon = false;
        while (!isWon || !Game.InAHomeArea || !Game.IsPlayable)
        {
            isWon |= Game.CurrentLevel is { State: LevelStateID.Complete } level && level.Data.LevelIndex == index;
            foreach (var step in GoOn(index)) yield return step;
        }
    }

    IEnumerable GoOn(int index)
    {
        var panel = UIManager.GetLastShowingUI();
        if (!Game.IsPlayable || CommonUISystem.Instance.InputBlock) return Wait(FramesOfPanel);
        if (UI_TutorManager.IsTutoring) return Learn();
        if (panel is UIPanel_ChooseLevel) return Choose(index);
        if (panel || TomeTip.AnyTutorialShowing) return Move();
        var hill = CommonUISystem.Instance.mainPanel.btn_Home_ChooseLevel;
        if (Game.InAHomeArea) return hill.SceneObject.ActiveInTree ? Press(hill) : Move();
        return Game.CurrentLevel!.State == LevelStateID.Playing ? Move() : Wait(FramesOfPanel);
    }

    IEnumerable Learn()
    {
        foreach (var step in FindLesson() ?? Wait(0)) yield return step;
        foreach (var step in Wait(FramesOfPanel)) yield return step;
    }

    /// <summary>Takes what a window gives, and else closes it. Where it has no cross, the first button is the one that costs nothing.</summary>
    IEnumerable Answer(PopupUIBase panel) => panel switch
    {
        Component_Plume_LevelInfoPanel => Press(Interface.Find("PlayBtn")),
        UIPanel_BringHomeReward gifts => Press(gifts.TakeAllBtn),
        _ => Press(panel.SceneObject.GetAll<UIButton>().OrderByDescending(static it => it.Name == "CloseBtn").FirstOrDefault(static it => it.IsEnabled)),
    };

    /// <summary>The levels stand on several pages, side by side.</summary>
    IEnumerable Choose(int index)
    {
        var level = Interface.Find($"Level{index}");
        if (level && level.PlaceOnScreen.X > 0 && level.PlaceOnScreen.X < Screen.Width) return Press(level);
        bool isBefore = Enumerable.Range(index, LevelDataManager.MaxLevelIndex).Any(static other => Interface.Find($"Level{other}"));
        var way = new Vector2(Screen.Width / 3f, 0);
        return _hand.Drag(Screen.Middle - (isBefore ? way : -way), Screen.Middle + (isBefore ? way : -way));
    }

    /// <summary>Where there is nothing to press, a tap beside the window closes it.</summary>
    IEnumerable Press(Widget? widget) => Tap(widget ? widget.PlaceOnScreen : new(Screen.Width / 2f, Screen.Height * .04f), FramesOfPanel);
}
