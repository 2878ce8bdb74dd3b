using System.Globalization;

namespace Corvalis.Brambleton;

/// <remarks>What is paid with money, and what else comes as goods.</remarks>
public static partial class Globals
{
    /// <summary>What a purchase brings, for whoever gives it away; null where only the player can say.</summary>
    public static BillingData? GetBillingDataByBillingId(int billingId, bool isFestival) => PaidOffer.Of(billingId)?.ContentsOf(billingId, isFestival);

    /// <summary>Hands over a list of goods. Call it within a <see cref="Deal"/>.</summary>
    /// <param name="showGoodsPanel">Whether a dialog shows them where no ship comes.</param>
    /// <param name="giveLevel">Where no ship comes, things go to the board of this place, not home.</param>
    /// <param name="billingID">Some purchases choose their ship by it.</param>
    /// <param name="giveIsland">Where no ship comes, things wait on the island.</param>
    public static void ClaimGoodsReward(
        IReadOnlyList<GoodsData>? goodsList, RewardFromType rewardFromType, bool showGoodsPanel = false, string titleStr = "", string bodyStr = "",
        string subTextStr = "", bool giveLevel = false, int billingID = -1, bool giveIsland = false)
    {
        if (goodsList is not { Count: > 0 }) return;
        List<ShipCollectData> cargo = [];
        foreach (var goods in goodsList)
            if (goods is not null) Claim(goods);
        if (cargo.Count > 0)
        {
            GoodsShipManager.CollectToShip(rewardFromType, cargo, billingID);
            GoodsShipManager.TakeWaitingIcons(rewardFromType);
        }
        if (Game.GoodsShipOn || !showGoodsPanel) return;
        var dew = goodsList.LastOrDefault(static it => it?.goodsType == GoodsType.Premium);
        Billing.ShowGoods(
            goodsList, Or(titleStr, dew is null ? "Dialogs/Event_Reward_Popup_Reward" : "Dialogs/BoughtGems_Title"),
            Terms.Fill(Or(bodyStr, "Script/Dialog_BoughtGems_Body"), (dew ?? goodsList[0]).goodsCount), subTextStr);

        static string Or(string text, string term) => text != "" ? text : Terms.Find(term);

        void Claim(GoodsData goods)
        {
            switch (goods.goodsType)
            {
                case GoodsType.Item:
                    ClaimThing(goods.goodsName ?? "", goods.goodsCount);
                    break;
                case GoodsType.Billing:
                    ClaimPack(goods.goodsName);
                    break;
                case GoodsType.Special_ElfRetrieve:
                    foreach (string name in Prefs.GetString("ElvesString268").Split(',', StringSplitOptions.RemoveEmptyEntries)) ClaimThing(name, 1);
                    break;
                case GoodsType.IslandPower:
                    Currencies.Credit(CurrencyID.IslandPower, goods.goodsCount, forceAdd: true);
                    LocalDB.UpdateIslandPowerSourceInOneDay(IslandPowerSourceFrom.IslandClick, goods.goodsCount);
                    break;
                case GoodsType.Emblems or GoodsType.Premium or GoodsType.Energy or GoodsType.UnlimitedWork or GoodsType.IslandEnergy:
                    RewardItemSystem.GiveReward([new($"{goods.goodsType}", "", goods.goodsCount)], rewardFromType);
                    if (goods.goodsType == GoodsType.Premium && rewardFromType == RewardFromType.Mail) LocalDB.ModifyLastGemCount(goods.goodsCount);
                    break;
            }
        }

        void ClaimThing(string name, int count)
        {
            if (Game.GoodsShipOn) cargo.AddRange(ShipCollectData.Many(name, count));
            else if (giveLevel)
                for (int i = 0; i < count; i++) RewardItem.CreateOnBoard(name);
            else if (giveIsland) Level.SaveIslandRewardItemList([new(GoodsType.Item, name, count)]);
            else UIGlobal.GiveReward(new(name, count, rewardFromType), ShowTip: false);
        }
    }

    /// <summary>A pack that is given away arrives as if it had been bought.</summary>
    static void ClaimPack(string? name)
    {
        if (!int.TryParse(name, CultureInfo.InvariantCulture, out int billingId) || billingId < 0) return;
        if (GetBillingDataByBillingId(billingId, isFestival: false) is { } pack)
            Billing.OnPaymentWithPayloadResult(VantorSdk.PaymentResult.Success, billingId, System.Text.Json.JsonSerializer.Serialize(pack));
        else Billing.OnPaymentResult(VantorSdk.PaymentResult.Success, billingId);
    }
}
