using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Two packs that suit what the small pass is about. The store has no price for them yet, so nothing leads here.</summary>
[Panel(Path)]
public sealed class UIPanel_MergeChallengeGift : OfferPanel
{
    public const string Path = "Prefabs/Plume/PremiumShop/UIPanel_MergeChallengeGift";

    readonly Gift _left = new("Left", Consts.MBP_GiftLeftPurchased), _right = new("Right", Consts.MBP_GiftRightPurchased);

    public UIPanel_MergeChallengeGift() => Window("UI/Pass/Gifts", 1500, close: Event_OnConfirm, isFeast: true, content: Column(Far,
        Row(Far, _left, _right), new UICountdown(static () => (long)MiniBattlePassSystem.Instance.TimeLeft().TotalSeconds)));

    protected override bool IsOffered => !MiniBattlePassSystem.Instance.ReclaimReady;

    public override void OnRefresh() => UpdateBtnStats();

    /// <summary>Looks what is sold out.</summary>
    public void UpdateBtnStats()
    {
        _left.Show();
        _right.Show();
    }

    /// <summary>Whoever can pay for the golden row in dew gets things; for others, there is dew in it, too.</summary>
    sealed class Gift : UIAssembly
    {
        readonly string _side, _bought;
        readonly UIPackContents _contents = new();
        readonly UIPrice _price;

        public Gift(string side, string bought)
        {
            (_side, _bought) = (side, bought);
            Whole = Column(Far, _contents, _price = new(Buy, 340, 100));
        }

        OfferPack? Pack => OfferPack.Find(
            $"ChallengeGift_{MiniBattlePassSystem.Instance.BattlePassDataGroup?.TargetCategory}_{(MiniBattlePassSystem.VIPAffordable ? "" : "Dew_")}{_side}");

        public void Show()
        {
            _contents.Show(Pack?.Rewards ?? []);
            if (Prefs.GetInt(_bought) > 0) _price.Refuse("UI/Shop/SoldOut");
            else _price.AskMoney(Offer.PriceOf(Pack?.BillingID ?? -1));
        }

        void Buy()
        {
            if (Pack is { } pack) Billing.PayWithPayload(pack.Goods);
        }
    }
}
