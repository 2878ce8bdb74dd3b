/*
 * Shows which object a challenge wants, how many of it and in what time, and lets the caller go on
 * when the window is closed. InitFromDefinition keeps the caller's callback and fills the window
 * from the current level; Hide runs the callback and closes the panel.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>What is to be made in a challenge, and in which time.</summary>
[Panel(ModalDialogDefinition_ChallengeIntro.Path)]
public sealed class Component_Plume_ModalChallengeIntro : PopupUIBase, IModalDialog
{
    readonly UIPrize ItemTarget = new(220);
    readonly UILabel TimeLimit = Label("", Lead);
    Action? closeCallBack;

    public Component_Plume_ModalChallengeIntro() => Window("Script/Challenge_Start_Goal", 760, close: Hide, tone: Red, content: Column(Gap,
        ItemTarget, Row(Near, Icon("23f0", 60, 4), TimeLimit)));

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal);

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        // Taken before the level is looked at, so that closing still leads on when there is no
        // level to describe.
        closeCallBack = ((ModalDialogDefinition_ChallengeIntro)definition).closeCallBack;
        if (Game.CurrentLevel?.Data is not { } level) return;
        ItemTarget.Show(level.LevelCompletion_PrefabName, level.LevelCompletion_PrefabAmount);
        // Without challenge data the limit is shown as 0 seconds.
        TimeLimit.Text = Component_Plume_LevelTimer.FormatTimeSpan(level.GetChallengeV2Data()?.TimeLimit ?? 0);
    }

    public void Hide()
    {
        closeCallBack?.Invoke();
        // Forgotten after the call, so a second tap while the window closes doesn't run it again.
        closeCallBack = null;
        UIManager.Instance.CloseUIPanel(this);
    }
}

/// <param name="closeCallBack">What follows when the player knows it.</param>
public sealed class ModalDialogDefinition_ChallengeIntro(Action? closeCallBack) : ModalDialogDefinition(Path)
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_ChallengeIntro";

    public Action? closeCallBack { get; } = closeCallBack;
}
