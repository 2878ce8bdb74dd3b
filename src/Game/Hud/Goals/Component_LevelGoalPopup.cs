/*
 * Fills a short notice with the goal of the current level, then closes it by a timer or a tap.
 * InitFromDefinition has to come before OnShowBegin, because the time it stays depends on whether
 * the line about the wind is in use. OnUpdate counts down, and both it and the tap on the
 * background end in GoBack, which closes the panel and calls back whoever asked for it.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Says at the beginning of a level what has to be made. It goes by itself, or at a tap.</summary>
[Panel(Path)]
public sealed class Component_LevelGoalPopup : PopupUIBase, IModalDialog
{
    public const string Path = "Prefabs/Plume/Popup/PopUp";

    const float HideTime = 2, TimeToRead = 2;

    readonly Component_Plume_DrawnObjectIcon ItemTarget = new(220);
    readonly UILabel Make = Label("", Lead);
    readonly UILabel _wind = Text("", Body, Soft);
    readonly UILabel ItemTargetCount = Label("", Headline, White, Night);

    /// <summary>Only a challenge has one.</summary>
    readonly UILabel TimeLimit = Label("", Lead);

    Action? closeCallBack;
    float CloseTime;

    /// <summary>Whether it counts down.</summary>
    bool ShowEnd;

    public Component_LevelGoalPopup()
    {
        Window("Script/Challenge_Start_Goal", 640, isFeast: true, content: Column(Gap, Make, Over(ItemTarget, .9f, .85f, ItemTargetCount), TimeLimit, _wind));
        bgMaskBtn.Tapped = GoBack;
    }

    public override void InitPanel() => SetUIInfo(UIPriority.Unique, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Cycle);

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        // Kept before the level is looked up, so that the callback is still made when there is no
        // level to describe.
        closeCallBack = definition.CloseCallback;
        if (Game.CurrentLevel?.Data is not { } level) return;
        ItemTarget.Show(level.LevelCompletion_PrefabName, anchorToBottomOfBounds: false);
        // A single piece needs no number: an amount of 1 leaves the label empty, 3 gives "x3".
        ItemTargetCount.Text = level.LevelCompletion_PrefabAmount > 1 ? $"x{level.LevelCompletion_PrefabAmount}" : "";
        var challenge = level.IsChallenge ? level.GetChallengeV2Data() : null;
        TimeLimit.SceneObject.Active = challenge is not null;
        if (challenge is not null) TimeLimit.Text = UIGlobal.GetFormatTime((long)ChallengeLevelController.TimeLeftInSeconds);
        string brought = level.WindLootData?.FindPromised(level)?.Name ?? "";
        _wind.SceneObject.Active = brought != "";
        _wind.Text = Terms.Say("Script/Challenge_Start_Wind", brought);
        Make.Text = level.Wish;
    }

    /// <summary>
    /// The line about the wind earns more time to read: 2 + 2 = 4 seconds with it, 2 without.
    /// </summary>
    public override void OnShowBegin() => (ShowEnd, CloseTime) = (true, _wind.SceneObject.Active ? HideTime + TimeToRead : HideTime);

    public override void GoBack()
    {
        // A tap and the timer can both arrive here, and the first clears ShowEnd, so the panel is
        // closed and the callback made once for each showing.
        if (!ShowEnd) return;
        ShowEnd = false;
        UIManager.Instance.CloseUIPanel(this);
        closeCallBack?.Invoke(); // its tip is told before the countdown, but never over a panel
    }

    protected override void OnUpdate()
    {
        if (!ShowEnd) return;
        CloseTime -= Clock.FrameTime;
        if (CloseTime <= 0) GoBack();
    }
}
