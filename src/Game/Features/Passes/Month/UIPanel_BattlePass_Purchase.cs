/*
 * Sells the golden pass and the great one on two cards. OnRefresh writes the notes and either asks
 * each price or marks the pass as owned. Both price buttons go through Buy, which closes this
 * panel and looks for an unsettled season before it starts any purchase.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The golden pass and the great one, side by side.</summary>
[Panel(Path)]
public sealed class UIPanel_BattlePass_Purchase : PassBook
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_BattlePass_Purchase";

    const float CardWidth = 500, CardHeight = 660;

    readonly Widget _ticket = Shining("1f3ab"), _crown = Shining("1f451");
    readonly UICard _gold, _great;
    readonly UIPrice LeftCost, RightCost;

    public UIPanel_BattlePass_Purchase()
    {
        (LeftCost, RightCost) = (new(ClickBuyBtn, 300), new(ClickGoldVIPBuyBtn, 300));
        _gold = new(_ticket, LeftCost, CardWidth, CardHeight) { Tone = Yellow };
        _great = new(_crown, RightCost, CardWidth, CardHeight) { Tone = Violet };
        Window("UI/Pass/Gold", 1220, close: Event_ClosePanel, isFeast: true, tone: Yellow, content: Row(Far, _gold, _great));
    }

    protected override IEnumerable<Widget> Pictures => [_ticket, _crown];

    public override void OnRefresh()
    {
        bool hasGreat = BattlePassActivity.IsPayGoldPass_VIP;
        (_gold.Title.Text, _gold.Note) = (Terms.Find("UI/Pass/Gold"), Terms.Find("UI/Pass/GoldNote"));
        (_great.Title.Text, _great.Note) = (Terms.Find("UI/Pass/Great"), Terms.Find("UI/Pass/GreatNote"));
        if (!hasGreat && BattlePassActivity.LevelsInGreatPass is > 0 and var levels) Add(Terms.Say("UI/Pass/GreatPrizes", levels));
        // Names the VIP level that goes with the great pass: the present one if he owns it, else
        // one higher, because buying it raises the level. At VIP 2 without it, the line says 3. At
        // the highest level there is no such line.
        if (BattlePassActivity.VipLevel < BattlePassData.VIP_LEVEL_MAX)
            Add(Terms.Say("UI/BattlePass/Unlock/AddPassLevelsTips", BattlePassActivity.VipLevel + (hasGreat ? 0 : 1)));
        Price(LeftCost, MonthlyPassOffer.GoldPass, BattlePassActivity.IsPayGoldPass);
        Price(RightCost, MonthlyPassOffer.GreatPass, hasGreat);

        // Appends to the note, so OnRefresh must set the note anew first, or the lines would pile
        // up with each refresh.
        void Add(string line) => _great.Note = Terms.Join("{0}\n{1}", _great.Note, line);
    }

    /// <summary>
    /// UIPanel_BuyBP_Tips sets this flag before it buys; it is cleared again when this panel goes.
    /// </summary>
    public override void OnRemove() => BattlePassActivity.fromBuyBPTip = false;

    public override void OnShowBegin()
    {
        BattlePassActivity.Track("purchase_show");
        Sounds.Play("BpBook_Open");
    }

    static Over Shining(string picture) => Over(Icon(picture, 210, 8), .5f, .5f, new EffectFlowLightForTex(CardWidth - 50, 260));

    static void Price(UIPrice button, int billingId, bool isOwned)
    {
        if (isOwned) button.Refuse("UI/Btn/Active");
        else button.AskMoney(Offer.PriceOf(billingId));
    }

    void ClickBuyBtn() => Buy(BattlePassSystem.BuyGoldPass);

    void ClickGoldVIPBuyBtn() => Buy(BattlePassSystem.BuyGreatPass);

    /// <summary>Whoever buys in the first minutes of a month wants that one's pass. The old one is settled before.
    /// Whatever he says to the price, he is at the pass afterwards.</summary>
    void Buy(Action buy)
    {
        Event_ClosePanel();
        // If the old season is still to be settled, the pass opens for that and buy is not called.
        // Otherwise the pass opens only if it isn't there yet, and the purchase follows.
        bool isSettling = CompetitionSeason.CheckReclaim();
        if (isSettling || !BattlePassSystem.uiPanel_BattlePass) BattlePassSystem.ClickBattlePassBtn();
        if (!isSettling) buy();
    }

    void Event_ClosePanel() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
}
