/*
 * Opens one panel as a step of a lesson, then either counts down to the next step or leaves that
 * to other code. OnBeginTutor chooses by customDefine how to open it: by name, through the level
 * manager, or with a data object built on the spot. With codeNextTutor set, no countdown starts,
 * and the step can be done only while HasUI holds.
 */
namespace Corvalis.Brambleton;

/// <summary>Opens a panel.</summary>
public sealed class UI_TutorShowPanel : UI_TutorAtomBaseData
{
    public enum CustomModalDialogDefine
    {
        None,
        ModalChooseLevelDefinition,
        DiscoveryMenuDefinition,
        NewTask,
        NewTutor_BaseAnim,
    }

    public string PanelName = "";
    public UILayer showUILayer = UILayer.Popup;
    public ShowUIType showType = ShowUIType.AddFirst;

    /// <summary>Panels that have to be told what to show.</summary>
    public CustomModalDialogDefine customDefine;

    public string showAnimName = "";
    public float delayTime;

    /// <summary>The panel itself, or something else, goes on.</summary>
    public bool codeNextTutor;

    public override bool CanBeDone => !codeNextTutor || UIManager.HasUI;

    public override void OnBeginTutor()
    {
        switch (customDefine)
        {
            case CustomModalDialogDefine.None:
                UIManager.Instance.OpenUIPanel(PanelName, showUILayer, showType);
                break;
            case CustomModalDialogDefine.ModalChooseLevelDefinition:
                // PanelName, showUILayer and showType have no effect on this one.
                LevelManager.ShowLevelPanel(null);
                break;
            case CustomModalDialogDefine.NewTask:
                UIManager.Instance.OpenUIPanel(new UIPanelData_NewTask(uiIndex: 0, allGoals: true), showUILayer, showType);
                break;
            case CustomModalDialogDefine.NewTutor_BaseAnim:
                UIManager.Instance.OpenUIPanel(new UIPanelData_BaseGuideAnim(showAnimName), showUILayer, showType);
                break;
        }
        // The delay is counted from the opening, not from when the panel is closed.
        if (!codeNextTutor) GoNextAfter(delayTime);
    }
}
