namespace Corvalis.Brambleton;

/// <summary>Some offers cost more each time one is bought, for good. Offers can share one tag.</summary>
public static class PermaCostIncManager
{
    static Dictionary<string, int> PermaIncrements = [];

    public static SaveData_PermaCostIncs GetSaveDataObject() => new() { PermaIncrements = PermaIncrements };

    public static void InitFromSaveData(SaveData_PermaCostIncs data) => PermaIncrements = data.PermaIncrements;

    public static int GetIncrementValue(string tag) => PermaIncrements.GetValueOrDefault(tag);

    public static void ItemPurchasedWithIncrementTag(string tag, int incrementAmount) =>
        PermaIncrements[tag] = GetIncrementValue(tag) + incrementAmount;

    public static void DeleteIncrementValue(string tag)
    {
        if (PermaIncrements.ContainsKey(tag)) PermaIncrements[tag] = 0;
    }
}
