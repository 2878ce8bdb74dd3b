namespace Corvalis.Brambleton;

/// <remarks>What a newcomer has to do stands below his picture. Meanwhile his stars aren't counted.</remarks>
public sealed partial class UIPanel_MainPanel
{
    public UI_TutorTaskProfileTip taskProfileTip { get; } = new();

    public void ShowProfileTaskTip(NewTutorTaskDataItem item)
    {
        if (!Game.InAHomeArea || item.Key_Tip == "" || NewTutorTaskSystem.IsFinished) return;
        taskProfileTip.SetData(item);
        ShowTaskTip(isShown: true);
    }

    public void CloseProfileTaskTip() => ShowTaskTip(isShown: false);

    void ShowTaskTip(bool isShown)
    {
        taskProfileTip.SceneObject.Active = isShown;
        InLevel_UIEventHandler.TryUpdateHomeStarTally(playFeedback: false);
    }
}
