using System.Globalization;
using System.Text.Json;

namespace Corvalis.Brambleton;

/// <remarks>What was won or bought for another place while the player was elsewhere: "name,count,0" for things, "billing id,count,1" for purchases.</remarks>
public partial class RewardItem
{
    public static void TakeIslandRewardItemDrop() =>
        Take(Consts.SendItemsToDemonIsland, id => Globals.GetBillingDataByBillingId(id, isFestival: true), static name => name);

    /// <summary>Whatever waits under one of these keys, thing by thing.</summary>
    /// <param name="choose">What is packed looks as its place wants it.</param>
    public static IEnumerable<string> LookAt(string key, bool isFestival, Func<string, string> choose)
    {
        foreach (var (name, count, isBought) in Read(Prefs.GetString(key)))
        {
            IEnumerable<string> things = [name];
            if (isBought) things = (TryRead(name, out int id) && id >= 0 ? Globals.GetBillingDataByBillingId(id, isFestival)?.goodsList : null)
                ?.SelectMany(good => Enumerable.Repeat(choose(good.goodsName ?? ""), good.goodsCount)) ?? [];
            for (int i = 0; i < count; i++)
                foreach (string thing in things) yield return thing;
        }
    }

    static IEnumerable<(string Name, int Count, bool IsBought)> Read(string waiting)
    {
        foreach (string entry in waiting.Split(';'))
            if (entry.Split(',') is [var name, var amount, var flag, ..] && TryRead(amount, out int count) && TryRead(flag, out int isBought)) yield return (name, count, isBought != 0);
    }

    /// <summary>All of it arrives and is off the list in the same moment.</summary>
    static void Take(string key, Func<int, BillingData?> findPurchase, Func<string, string> choose)
    {
        if (Prefs.GetString(key) is not { Length: > 0 } waiting) return;
        Deal.Close(() =>
        {
            Prefs.SetString(key, "");
            foreach (var (name, count, isBought) in Read(waiting))
                for (int i = 0; i < count; i++)
                    if (!isBought) CreateOnBoard(name);
                    else if (TryRead(name, out int billingId) && billingId >= 0) Replay(billingId, findPurchase(billingId), choose);
        });
    }

    static void Replay(int billingId, BillingData? purchase, Func<string, string> choose)
    {
        if (purchase is null)
        {
            Billing.OnPaymentResult(VantorSdk.PaymentResult.Success, billingId);
            return;
        }
        var chosen = purchase with { goodsList = purchase.goodsList?.ConvertAll(good => good.goodsName is { } name ? good with { goodsName = choose(name) } : good) };
        Billing.OnPaymentWithPayloadResult(VantorSdk.PaymentResult.Success, billingId, JsonSerializer.Serialize(chosen));
    }

    static bool TryRead(string text, out int number) => int.TryParse(text, CultureInfo.InvariantCulture, out number);
}
