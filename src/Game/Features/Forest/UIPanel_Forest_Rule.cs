/*
 * Holds two pages of rules, which only hand their texts to PassRules, and the question before a
 * paid second suitcase. The question knows nothing of boxes: whoever opens it must hand over the
 * deed with SetCallBack, and it runs only on confirmation. Closing it otherwise drops the deed.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>How one climbs.</summary>
[Panel(Path)]
public sealed class UIPanel_Forest_Rule() : PassRules("UI/Forest/Title", "UI/Forest/Rule")
{
    public const string Path = "Prefabs/Plume/Forest/UIPanel_Forest_Rule";
}

/// <summary>What is in the suitcases.</summary>
[Panel(Path)]
public sealed class UIPanel_Forest_ChestRule() : PassRules("UI/Forest/Above", "UI/Forest/ChestRule")
{
    public const string Path = "Prefabs/Plume/Forest/UIPanel_Forest_ChestRule";
}

/// <summary>Asks whether a second suitcase is worth its price.</summary>
[Panel(Path)]
public sealed class UIPanel_Forest_GemConfirm : PopupUIBase
{
    public const string Path = "Prefabs/Plume/Forest/UIPanel_Forest_GemConfirm";

    readonly UIPrice lab_cost;
    Action? confirmCallBack;

    public UIPanel_Forest_GemConfirm()
    {
        lab_cost = new(Click_Confirm, 300);
        Window("UI/Forest/OneMore", 760, close: Click_Close, content: Column(Far, Wide(Row(Far, Messenger(), Fill(Text("UI/Forest/OneMoreNote", left: true)))), lab_cost));
    }

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    /// <summary>
    /// Without a run the price reads 0 instead of failing.
    /// </summary>
    public override void OnShowBegin() => lab_cost.Ask(CurrencyID.Premium, ForestManager.Run?.CurLevelData.extraRewardPrice ?? 0);

    /// <param name="cb">Opens it, and pays.</param>
    public void SetCallBack(Action cb) => confirmCallBack = cb;

    void Click_Confirm()
    {
        // The callback is taken out of its field first, so a second tap while the panel closes
        // finds null and cannot open or pay twice. It runs after closing, when the climb is in
        // front again.
        var confirmed = confirmCallBack;
        confirmCallBack = null;
        Click_Close();
        confirmed?.Invoke();
    }

    void Click_Close() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
}
