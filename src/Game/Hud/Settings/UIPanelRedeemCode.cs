/*
 * Redeems a typed code in two calls to the publisher: VerifyCDKey tells its status and goods,
 * DeleteCDKey then uses it up. In between, StrikeOut records the goods as owed, so that entering
 * the code again can still bring them if the second answer is lost. Unwrap hands them over through
 * CodeGoods. During the exchange the button is off and the mask open; End undoes both and stops
 * the timer.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Turns a code into what it is good for. The publisher is asked twice: what it is, and, before anything is given, that nobody can use it again.</summary>
[Panel(Path)]
public sealed class UIPanelRedeemCode : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_Redeem Code";

    const int ShortestCode = 3, Patience = 5;
    /// <summary>
    /// One timer spans both calls: with a patience of 5 each they may take 10, just under this
    /// limit.
    /// </summary>
    const float LongestExchange = 10.5f;
    const string Fine = "200", Wrong = "201";

    readonly UITextField inputTxt = Field("UI/RedeemCode/Hint", 460);
    readonly UIButton requestBtn;

    bool requesting;
    Routine? requestTimeOutCor;

    public UIPanelRedeemCode() => Window("UI/RedeemCode/Title", 760, close: OnClose, content: Column(Far,
        Wide(Row(Far, Icon("1f381", 150, 8), Fill(Text("UI/RedeemCode/Note", left: true)))), inputTxt,
        requestBtn = Button(Green, "UI/RedeemCode/Open", OnConfirm, 320)));

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal);

    public override void OnShowEnd() => Pointer.Field = inputTxt;

    public override void OnShowBegin()
    {
        requestBtn.IsEnabled = true;
        inputTxt.Text = "";
    }

    void OnClose() => UIManager.Instance.CloseUIPanel(this);

    void OnConfirm()
    {
        if (inputTxt.Text.Length >= ShortestCode) VerifyRedeemCode(inputTxt.Text);
        else Say("UI/RedeemCode/Tips_Wrong");
    }

    void VerifyRedeemCode(string code)
    {
        requestBtn.IsEnabled = false;
        UIMostTopInteractiveMask.Instance.Open();
        requesting = true;
        requestTimeOutCor = DelayInvoke.DelayDo(() => End("UI/DataLoadingFailed"), LongestExchange);
        OrrinCloud.Instance.VerifyCDKey(OrrinCloud.GetUUid(), code, answer => HearWhatItIs(code, answer), Patience);
    }

    void HearWhatItIs(string code, string? answer)
    {
        if (!requesting) return; // it took too long
        // The order of the tests matters. A status that is neither 200 nor 201 counts as used,
        // unless the goods are still owed here. A 200 without goods ends before the code is struck
        // out, so it isn't used up for nothing.
        var reply = Read(answer);
        if (reply.Status is null) End("UI/DataLoadingFailed");
        else if (reply.Status == Wrong) End("UI/RedeemCode/Tips_Wrong");
        else if (reply.Status != Fine && CodeGoods.IsOwed(code)) Unwrap(code);
        else if (reply.Status != Fine) End("UI/RedeemCode/Tips_Used");
        else if (reply.Goods.Count == 0) End("UI/DataLoadingFailed");
        else StrikeOut(code, reply.Goods);
    }

    void StrikeOut(string code, List<GoodsData> goods)
    {
        // Has to be asked before Owe, after which the answer would be yes for any code.
        bool wasOwed = CodeGoods.IsOwed(code);
        CodeGoods.Owe(code, goods);
        OrrinCloud.Instance.DeleteCDKey(OrrinCloud.GetUUid(), code, answer =>
        {
            string? status = Read(answer).Status;
            if (status == Fine)
            {
                Unwrap(code);
                return;
            }
            // A refusal cancels the debt just written down. No status leaves it, since the code
            // may have been struck out all the same.
            if (status is not null && !wasOwed) CodeGoods.Forget(code); // asked twice, it may have been the first time
            End("UI/RedeemCode/Failure");
        }, Patience);
    }

    void Unwrap(string code)
    {
        // Takes the mask away and closes this panel before Give, which asks for a goods panel of
        // its own.
        End(null);
        OnClose();
        if (!CodeGoods.Give(code)) Say("UI/RedeemCode/Failure");
    }

    /// <param name="term">What there is to say, if anything.</param>
    void End(string? term)
    {
        requesting = false;
        // Otherwise the timer would report a failed loading after the exchange is already over.
        requestTimeOutCor?.Stop();
        UIMostTopInteractiveMask.Instance.Close();
        requestBtn.IsEnabled = true;
        inputTxt.Text = "";
        if (term is not null) Say(term);
    }

    static void Say(string term) => UIManager.ShowUIFloatingText(Terms.Find(term));

    /// <summary>
    /// No answer gives a null status and an empty list. Entries that aren't objects, or whose type
    /// is None, are dropped.
    /// </summary>
    static (string? Status, List<GoodsData> Goods) Read(string? answer)
    {
        var reply = answer is null ? null : QVJson.TryRead<JsonObject>(answer);
        return (reply?["status"]?.ToString(), [.. (reply?["data"] as JsonArray ?? []).OfType<JsonObject>().Select(ReadGoods).Where(static it => it.goodsType != GoodsType.None)]);
    }

    /// <summary>
    /// A type that can't be read becomes 0 and an amount 1; the sign of an amount is ignored, so -3
    /// gives 3.
    /// </summary>
    static GoodsData ReadGoods(JsonObject goods) => new((GoodsType)(Number(goods["goods_type"]) ?? 0), $"{goods["goods_id"]}", Math.Abs(Number(goods["goods_num"]) ?? 1));

    /// <summary>
    /// The lowest int is refused because Math.Abs would overflow on it and throw.
    /// </summary>
    static int? Number(JsonNode? node) => int.TryParse($"{node}", CultureInfo.InvariantCulture, out int number) && number > int.MinValue ? number : null;
}
