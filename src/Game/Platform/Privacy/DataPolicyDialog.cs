using DialogType = Corvalis.Brambleton.GDPRDialogController.DialogType;

namespace Corvalis.Brambleton;

/// <summary>A dialog about the player's data. The controller shows it, and hears what he has chosen.</summary>
public abstract class DataPolicyDialog(DialogType type) : PopupUIBase
{
    public DialogType Type => type;

    protected static GDPRDialogController Controller => DataPolicy.Dialogs;

    public static string PathOf(DialogType type) => $"GDPRAssets/{type}Dialog";

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    /// <returns>False if it has asked for another one in its place.</returns>
    public virtual bool RequestShow(DialogOptions options) => true;

    protected void Event_Close() => Controller.HideDialog(closeAction: true);
}
