using System.Globalization;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <summary>A thing that can go into a basket of one's own.</summary>
/// <param name="originPrice">What it would cost alone, in dollars.</param>
/// <param name="discountPrice">What it adds to the basket's price.</param>
/// <param name="extraPremium">Dew that comes with it.</param>
public sealed record CellBillingData(string goodsName, float originPrice, float discountPrice, int extraPremium)
{
    const int Fields = 4, Shortest = 10;

    /// <param name="text">"Green_Tree_5,2.48,1.73,30".</param>
    /// <returns>Null for what can't be sold.</returns>
    public static CellBillingData? ParseData(string text)
    {
        if (text.Length < Shortest || text.Split(',') is not { Length: >= Fields } fields) return null;
        string name = GroupLibData.GetRandomName(fields[0], GroupLibUseType.TimeLimitPack, (int)TimeLimitedPackData.GetRemainSeconds(), fields[0]);
        return new(name, Price(fields[1]), Price(fields[2]), int.TryParse(fields[3], CultureInfo.InvariantCulture, out int dew) ? dew : 0);

        static float Price(string text) => float.TryParse(text, CultureInfo.InvariantCulture, out float price) ? price : 0;
    }
}

/// <summary>All that can go into such a basket.</summary>
public static class OptionalBillingData
{
    static List<CellBillingData>? s_list;

    public static List<CellBillingData> GetBillingDataList() => s_list ??= Request();

    static List<CellBillingData> Request()
    {
        var settings = RemoteConfigData.GetRemoteConfigJsonData(RemoteConfigKey.fairy_store, ForceRequst: true) as JsonObject;
        return [.. (settings ?? []).Select(static item => CellBillingData.ParseData($"{item.Value}")).OfType<CellBillingData>()];
    }
}

/// <summary>A basket that the player fills himself. It is kept as long as the game runs, also when it was bought.</summary>
public sealed class OptionalBasket(int slots)
{
    public const int FirstBillingId = 1000;

    const float MostDollars = 99.99f;

    readonly CellBillingData?[] _things = new CellBillingData?[slots];
    readonly int[] _counts = new int[slots];

    public int Slots => slots;

    public float selectedDataOriginPrice { get; private set; }

    /// <summary>A cent below whole dollars; 0 when it is empty.</summary>
    public float selectedDataDiscountPrice { get; private set; }

    public int selectedDataPremiumCount { get; private set; }

    /// <summary>The store has a number for each price.</summary>
    public int BillingId => FirstBillingId + (int)MathF.Round(selectedDataDiscountPrice);

    public (CellBillingData? Thing, int Count) this[int slot] => (_things[slot], _counts[slot]);

    public int GetSelectedDataPosIdx(CellBillingData thing) => Array.FindIndex(_things, it => it?.goodsName == thing.goodsName);

    public bool SelectedDataContains(CellBillingData thing) => GetSelectedDataPosIdx(thing) >= 0;

    /// <returns>False if there is no room for it, or it would be too dear; then the player is told.</returns>
    public bool SelectData(CellBillingData thing)
    {
        int slot = Array.IndexOf(_things, null);
        if (slot < 0)
        {
            UIManager.ShowUIFloatingText(Terms.Say("UI/ItemLimit", slots));
            return false;
        }
        return Try(slot, thing, 1);
    }

    public void DeselectData(CellBillingData thing)
    {
        if (GetSelectedDataPosIdx(thing) is >= 0 and var slot) Put(slot, null, 0);
    }

    public void DeselectAllData()
    {
        for (int slot = 0; slot < slots; slot++) Put(slot, null, 0);
    }

    /// <returns>Whether it is in the basket at all.</returns>
    public bool PlusSelectedData(CellBillingData thing) => Change(thing, slot => Try(slot, thing, _counts[slot] + 1));

    /// <summary>The last one leaves its place free.</summary>
    public bool MinusSelectedData(CellBillingData thing) => Change(thing, slot => Put(slot, _counts[slot] > 1 ? thing : null, _counts[slot] - 1));

    public void Buy()
    {
        if (BillingId == FirstBillingId) return;
        List<GoodsData> goods = [new(GoodsType.Premium, "", selectedDataPremiumCount)];
        for (int slot = 0; slot < slots; slot++)
            if (_things[slot] is { } thing) goods.Add(new(GoodsType.Item, thing.goodsName, _counts[slot]));
        Billing.PayWithPayload(new(BillingId, goods));
    }

    bool Change(CellBillingData thing, Action<int> change)
    {
        int slot = GetSelectedDataPosIdx(thing);
        if (slot >= 0) change(slot);
        return slot >= 0;
    }

    /// <summary>What would be too dear is taken out again.</summary>
    bool Try(int slot, CellBillingData thing, int count)
    {
        var (before, had) = this[slot];
        Put(slot, thing, count);
        if (selectedDataDiscountPrice <= MostDollars) return true;
        Put(slot, before, had);
        UIManager.ShowUIFloatingText(Terms.Find("UI/OverPrice"));
        return false;
    }

    void Put(int slot, CellBillingData? thing, int count)
    {
        (_things[slot], _counts[slot]) = (thing, thing is null ? 0 : count);
        (selectedDataOriginPrice, float price, selectedDataPremiumCount) = (0, 0, 0);
        for (int i = 0; i < slots; i++)
        {
            if (_things[i] is not { } it) continue;
            selectedDataOriginPrice += it.originPrice * _counts[i];
            price += it.discountPrice * _counts[i];
            selectedDataPremiumCount += it.extraPremium * _counts[i];
        }
        selectedDataDiscountPrice = price > 0 ? MathF.Round(price) - .01f : 0;
    }
}
