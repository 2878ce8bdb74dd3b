/*
 * Builds the goal and points widgets of the HUD, and keeps the points' text in step with the
 * language. BuildGoals has to run before BuildHints, which reads the goal container and the points
 * tally. CountPoints then refreshes the tally, but only while it is shown.
 */
using System.Diagnostics.CodeAnalysis;

namespace Corvalis.Brambleton;

public sealed partial class UIPanel_MainPanel
{
    string _languageOfPoints = LanguageManager.CurrentLangaugeCode;

    public UI_GoalContainer GoalContainer { get; private set; }

    /// <summary>The left edge: tasks and goals.</summary>
    public Column GoalColumn { get; private set; }

    public UITally Obj_PointsArea { get; private set; }

    public Component_TopLevelGoal TopLevelGoal { get; private set; }

    public Component_TopLevelTime TopLevelTime { get; private set; }

    public Component_ToWinPanel ToWinPanel { get; private set; }

    /// <summary>The points of the home camp. They count towards the real ones.</summary>
    public UILabel ScoreLabel_PointsAmount => Obj_PointsArea.Label;

    [MemberNotNull(nameof(GoalContainer), nameof(GoalColumn), nameof(Obj_PointsArea), nameof(TopLevelGoal), nameof(TopLevelTime), nameof(ToWinPanel))]
    void BuildGoals()
    {
        GoalContainer = new();
        Obj_PointsArea = new("1f3c5", 224, 64) { Text = "0", IsSolid = true };
        // Reading Tasks may fill the cached feature list, so properties that hold features must be
        // set by now.
        GoalColumn = Kit.Column(Tokens.Far, [.. Tasks, GoalContainer]);
        TopLevelTime = new(InLevel_UIEventHandler.ShowBuyTimePopup);
        TopLevelGoal = new(InLevel_UIEventHandler.ToWinGoal_InfoPanelToggle);
        ToWinPanel = new();
    }

    /// <summary>Lets the goal of the level slide in from above.</summary>
    public void ShowTopLevelTween()
    {
        const float SlideTime = .5f;

        var strip = TopLevelGoal.SceneObject;
        TopLevelGoal.Alpha = 1;
        // The present position is the destination, so it is read before the strip is lifted by a
        // fifth of the screen's height, 216 at 1080.
        var place = strip.LocalPosition;
        strip.LocalPosition = place + new Vector3(0, Screen.Height * .2f, 0);
        Tween.Move(strip, "SlideIn", SlideTime, place, Ease.OutBack);
    }

    void CountPoints()
    {
        if (!Obj_PointsArea.SceneObject.Active) return;
        // A change of language while the tally is hidden is caught on the first count after it
        // shows again.
        if (_languageOfPoints != LanguageManager.CurrentLangaugeCode) WritePointsAnew();
        GuiManager.Update_Points();
    }

    /// <summary>Each language parts the thousands in its own way.</summary>
    void WritePointsAnew()
    {
        _languageOfPoints = LanguageManager.CurrentLangaugeCode;
        // The format n0 follows the current culture: 12345 reads 12,345 under en-US and 12.345
        // under de-DE.
        if (Game.CurrentLevel is { } level) Obj_PointsArea.Text = $"{level.Points:n0}";
    }
}
