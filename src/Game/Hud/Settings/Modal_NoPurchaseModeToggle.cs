/*
 * Changes no-purchase mode once the player has typed, as digits, the numbers that are spelled out
 * in the window. OnRefresh words the window for the change at hand and draws a code. The button
 * and the field's Entered both lead to TryEnterValidCode: a match sets the mode, shows a message
 * and saves the settings, a miss draws another code.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Locks the purse or opens it, for whoever can read four numbers and write them down as digits. Small children can't.</summary>
[Panel(Path)]
public sealed class Modal_NoPurchaseModeToggle : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_DisablePurchaseToggle";

    const int Digits = 4;

    readonly UILabel m_headerLabel;
    readonly UILabel m_bodyLabel = Text(left: true);
    readonly UILabel m_codeLabel = Text(size: Lead);
    readonly UITextField m_input = Field("UI/SecondConfirm/DeleteAccount/Hint", 320);

    string m_code = "";

    /// <summary>
    /// The limit of 2 * 4 = 8 characters leaves room for spaces between the digits: "4 0 7 2" takes
    /// 7.
    /// </summary>
    public Modal_NoPurchaseModeToggle()
    {
        (m_input.Limit, m_input.Entered) = (2 * Digits, TryEnterValidCode);
        m_headerLabel = Window("", 820, close: ClosePressed, content: Column(Far,
            Wide(Row(Far, Icon("1f45b", 150, 6), m_bodyLabel)),
            Wide(Plate(m_codeLabel)),
            m_input,
            Button(Green, "Script/Button_Okay", TryEnterValidCode, 320)));
    }

    public override void OnRefresh()
    {
        // Names what the right code will do, not the present state: while purchases are possible,
        // that is to enable the mode that stops them.
        string wish = Game.CanMakePurchase ? "Enable" : "Disable";
        m_bodyLabel.Text = Terms.Find($"Script/Dialog_NoPurchaseMode_Directions_{wish}");
        m_headerLabel.Text = Terms.Find($"Script/NoPurchaseMode_{wish}");
        GenerateNewCode();
    }

    public override void OnShowEnd() => Pointer.Field = m_input;

    void GenerateNewCode()
    {
        int[] digits = [.. Enumerable.Range(0, Digits).Select(static _ => Globals.RandomInt(0, 9))];
        // Kept and compared as text, so a leading zero counts: 0, 4, 7, 2 must be typed as 0472,
        // not 472.
        m_code = string.Concat(digits);
        m_codeLabel.Text = string.Join(' ', digits.Select(static digit => Terms.Find($"Script/Number_{digit}")));
        m_input.Text = "";
    }

    void TryEnterValidCode()
    {
        if (m_input.Text.Replace(" ", "") == m_code) SetNoPurchaseMode(Game.CanMakePurchase);
        else InvalidCodeEntered();
    }

    void InvalidCodeEntered()
    {
        // The old code is void after one miss, so it can't be found by trying digits against the
        // same words.
        GenerateNewCode();
        m_bodyLabel.Text = Terms.Find("Script/NoPurchaseMode_IncorrectCode");
    }

    static void SetNoPurchaseMode(bool isOn)
    {
        // Set before the settings object is built and saved at the end of this method.
        Game.NoPurchaseModeOn = isOn;
        string wish = isOn ? "Enable" : "Disable";
        UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Message($"Script/Dialog_{wish}NoPurchaseMode_Title", $"Script/Dialog_{wish}NoPurchaseMode_Body"), ShowUIType.ReplaceFirst);
        TapSounds.PlayToggle(!isOn);
        QVSaveLoad.SaveSettings(SaveData_Settings.GetSaveDataObject());
    }

    void ClosePressed() => UIManager.Instance.CloseUIPanel(this);
}
