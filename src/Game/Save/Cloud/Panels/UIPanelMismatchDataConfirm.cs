/*
 * Makes the player type a shown number before a garden is given up. Ask notes which side is lost,
 * opens the panel and hands it the action; OnShowBegin draws the number, and OnInputValueChange
 * enables the button only while the typed text equals it. OnConfirm then closes the questions that
 * led here and runs the action. If another copy arrives meanwhile, OnUpdate closes the panel and
 * the action never runs.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Lets the player copy a number, so that nobody gives up a garden by a slip of the hand.</summary>
[Panel(Path)]
public sealed class UIPanelMismatchDataConfirm : PopupUIBase
{
    public const string Path = "Prefabs/Plume/PremiumShop/UIPanel_CloudSave_SecondConfirm";

    const int LargestCode = 9999, Digits = 4;

    readonly UILabel tipTxt = Text(left: true);
    readonly UITextField inputTxt = Field("UI/SecondConfirm/DeleteAccount/Hint", 320);
    readonly UIButton normalConfirmBtn;

    static bool cloudDataSelected;

    /// <summary>The one that he was asked about.</summary>
    readonly CloudCopy? _copy = QVSaveLoad.FirestoreCloudData;

    string randomPasswardStr = "";
    Action? confirmAction;

    public UIPanelMismatchDataConfirm()
    {
        Window("UI/SaveData/Sure", 820, close: OnClose, content: Column(Far,
            Wide(Row(Far, Messenger(), Fill(tipTxt))), inputTxt, normalConfirmBtn = Button(Green, "UI/SaveData/Take", OnConfirm, 400)));
        (inputTxt.Changed, inputTxt.Limit) = (OnInputValueChange, Digits);
    }

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public override void OnShowEnd() => Pointer.Field = inputTxt;

    /// <param name="isCloud">Whether the garden here is given up.</param>
    public static void Ask(bool isCloud, Action action)
    {
        // Is set before opening, because OnShowBegin picks its text by it.
        cloudDataSelected = isCloud;
        if (UIManager.Instance.OpenUIPanel(Path, UILayer.PopupFront) is UIPanelMismatchDataConfirm question) question.SetConfirmAction(action);
    }

    public void SetConfirmAction(Action action) => confirmAction = action;

    public override void OnShowBegin()
    {
        // Padded to four digits and compared as text, so 42 is shown as 0042 and typing 42 isn't
        // enough.
        randomPasswardStr = $"{Globals.RandomInt(1, LargestCode):0000}";
        tipTxt.Text = Terms.Find(cloudDataSelected ? "UI/SaveData/CoverTips2" : "UI/SaveData/CoverTips1").Replace("{0}", randomPasswardStr);
        inputTxt.Text = "";
        // An empty field never equals four digits, so the button starts disabled.
        OnInputValueChange("");
    }

    public override void OnRemove() => confirmAction = null;

    protected override void OnUpdate()
    {
        // The panel holds the copy from when it was built; a different date on the current one
        // makes the player's answer outdated.
        if (!QVSaveLoad.IsLatest(_copy)) OnClose();
    }

    void OnInputValueChange(string value) => normalConfirmBtn.IsEnabled = value == randomPasswardStr;

    void OnConfirm()
    {
        if (QVSaveLoad.firestoreGameDataRequesting) return; // there may be a later copy, which he hasn't seen
        // Is taken out before closing, since OnRemove clears the field.
        var action = confirmAction;
        // The pattern also matches null, so the truth test after it is what skips a question that
        // isn't open.
        foreach (string question in (string[])[UIPanelCloudDataMismatch.Path, Modal_CloudSaveFound.Path])
            if (UIManager.GetUIByPrefabName(question) is var choice && choice) UIManager.Instance.CloseUIPanel(choice);
        OnClose();
        action?.Invoke();
    }

    void OnClose() => UIManager.Instance.CloseUIPanel(this);
}
