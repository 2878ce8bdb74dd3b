/*
 * Lets the player type an e-mail address and asks OrrinCloud to bind it. Click_Confirm checks the
 * form of the address, opens the topmost mask and sends the request; End receives the answer,
 * closes the mask and says how it went. Only a confirmed address is written to Prefs, from where
 * BoundAddress fills the field at the next opening.
 */
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Takes down where letters may be sent, should the game get lost.</summary>
[Panel(Path)]
public sealed partial class UIPanel_EmailCode : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_EmailCode";

    const string LocalSaveKey = "BindEmail_SaveKey";
    const int Patience = 5, LongestAddress = 60;

    readonly UILabel _title;
    readonly UITextField inputTxt = Field("UI/Email/Hint", 560);

    public UIPanel_EmailCode()
    {
        inputTxt.Limit = LongestAddress;
        _title = Window("UI/Email/Title", 820, close: Click_Close, content: Column(Far,
            Wide(Row(Far, Messenger(), Fill(Text("UI/Email/Note", left: true)))), inputTxt, Button(Green, "UI/Email/Keep", Click_Confirm, 320)));
    }

    /// <summary>Where they go now; empty if nowhere.</summary>
    public static string BoundAddress => Prefs.GetString(LocalSaveKey);

    public static bool CheckEmailStr(string text) => Address().IsMatch(text);

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal);

    public override void OnShowEnd() => Pointer.Field = inputTxt;

    public override void OnShowBegin()
    {
        inputTxt.Text = BoundAddress;
        _title.Text = Terms.Find(BoundAddress == "" ? "UI/Email/Title" : "UI/Email/Moved");
    }

    /// <summary>
    /// The domain has to end in .com, .cn or .net in small letters, so .org and .COM are refused;
    /// \z also refuses a line break at the end, which $ would let pass.
    /// </summary>
    [GeneratedRegex(@"^[a-zA-Z0-9_.-]+@[a-zA-Z0-9-]+(\.[a-zA-Z0-9-]+)*\.(com|cn|net)\z")]
    private static partial Regex Address();

    void Click_Close() => UIManager.Instance.CloseUIPanel(this);

    void Click_Confirm()
    {
        string address = inputTxt.Text;
        if (!CheckEmailStr(address))
        {
            UIManager.ShowUIFloatingText(Terms.Find("UI/Friend_QuizRule_EmailWrongTip"));
            return;
        }
        UIMostTopInteractiveMask.Instance.Open();
        OrrinCloud.Instance.RequestBindEmail(OrrinCloud.GetUUid(), address, answer => End(address, answer), Patience);
    }

    /// <summary>
    /// The address comes along from the request, so what is saved is what was sent, even if the
    /// field has changed since.
    /// </summary>
    void End(string address, string? answer)
    {
        UIMostTopInteractiveMask.Instance.Close();
        // A missing answer or status counts as failure; ToString lets both the number 1 and the
        // text "1" pass.
        bool isBound = answer is not null && QVJson.TryRead<JsonObject>(answer)?["status"]?.ToString() == "1";
        UIManager.ShowUIFloatingText(Terms.Find(isBound ? "UI/Friend_QuizRule_EmailSuccessTip" : "Dialogs/Friends_Connection_Error"));
        if (!isBound) return;
        Prefs.SetString(LocalSaveKey, address);
        Click_Close();
    }
}
