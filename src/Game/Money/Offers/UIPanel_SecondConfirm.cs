using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Asks once more before the player leaves something for good. Who says no stays where he was.</summary>
[Panel(Path)]
public sealed class UIPanel_SecondConfirm : PopupUIBase
{
    public const string Path = "Prefabs/Plume/PremiumShop/UIPanel_SecondConfirm";

    readonly UILabel keyTitle = Text(left: true);
    KeyType type;
    Action? _confirmed;

    public UIPanel_SecondConfirm() => Window("UI/Elves Promotion/ConfirmExit/Title", 860, tone: Red, content: Column(Far,
        Wide(Row(Far, Messenger(), Fill(keyTitle))),
        Row(Gap, Button(Paper, "UI/Elves Promotion/ConfirmExit/Leave", Event_OnConfirm, 300), Button(Green, "UI/Elves Promotion/ConfirmExit/Stay", Event_OnCancel, 300))));

    /// <summary>What is asked.</summary>
    public enum KeyType { None, ResourcePack, BPReclaim, BuyBPTips, DeleteAccount }

    /// <summary>The panel that the player wants to leave; it closes when he says yes.</summary>
    public PopupUIBase? Father { get; set; }

    /// <param name="confirmed">Done when he says yes, before the panel that he leaves closes: passes hand over what is ready.</param>
    public static void Ask(PopupUIBase father, KeyType keyType, UILayer layer = UILayer.MostTop, Action? confirmed = null)
    {
        if (UIManager.Instance.OpenUIPanel(Path, layer, hideOpenUI: false) is not UIPanel_SecondConfirm question) return;
        (question.Father, question._confirmed) = (father, confirmed);
        question.updateKeyType(keyType);
    }

    public void updateKeyType(KeyType keyType)
    {
        type = keyType;
        keyTitle.Text = keyType switch
        {
            KeyType.ResourcePack => Terms.Find("UI/Elves Promotion/ConfirmExit/Tips"),
            KeyType.BPReclaim => Terms.Find("UI/Elves Promotion/ConfirmExit/Tips2"),
            KeyType.BuyBPTips => Terms.Find("UI/Elves Promotion/ConfirmExit/Tips3"),
            KeyType.DeleteAccount => Terms.Find(AccountDeletion.Warn("UI/SecondConfirm/DeleteAccount/Tips1")),
            _ => "?",
        };
    }

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal);

    public override void OnRemove() => type = KeyType.None;

    public override void GoBack() => Event_OnCancel();

    /// <summary>Who wants to be forgotten is asked a last time, over this question.</summary>
    void Event_OnConfirm()
    {
        if (type == KeyType.DeleteAccount)
        {
            Modal_Settings.ClickCallBack_DeleteAccountClicked();
            return;
        }
        var (father, confirmed) = (Father, _confirmed);
        UIManager.Instance.CloseUIPanel(this);
        confirmed?.Invoke();
        if (father) UIManager.Instance.CloseUIPanel(father);
    }

    void Event_OnCancel() => UIManager.Instance.CloseUIPanel(this);
}
