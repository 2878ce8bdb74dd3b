namespace Corvalis.Brambleton;

/// <remarks>Whether the dew grows faster than purchases explain. Nothing is taken away; the player's record says so.</remarks>
public static partial class LocalDB
{
    const string LastGemCount = "PreventCheat_LastGemCount", LastTotalPrice = "PreventCheat_LastTotalPrice";
    const float MostPaidAtOnce = 500, MostGemsForADollar = 1000, MostGemsFound = 1999;

    /// <summary>Until the run ends.</summary>
    public static bool IsCheat { get; internal set; }

    /// <summary>Looks whether more dew came in than was ever paid for or found.</summary>
    public static void CheckGemCheat()
    {
        int gems = Currencies.Premium, lastGems = Prefs.GetInt(LastGemCount, -1);
        float price = InnerMetrics.TotalPurchasePrice, paid = price - Prefs.GetFloat(LastTotalPrice, -1);
        if (lastGems >= 0) IsCheat |= !IsPlausible(gems - lastGems, paid);
        if (IsCheat) QVSaveLoad.UploadAll();
        Prefs.SetInt(LastGemCount, gems);
        Prefs.SetFloat(LastTotalPrice, price);
    }

    /// <summary>What came by letter needs no other explanation.</summary>
    public static void ModifyLastGemCount(int count)
    {
        if (Prefs.GetInt(LastGemCount, -1) is >= 0 and var last) Prefs.SetInt(LastGemCount, last + count);
    }

    static bool IsPlausible(int gems, float paid) =>
        paid <= MostPaidAtOnce && (paid >= 1 ? gems / paid <= MostGemsForADollar : gems <= MostGemsFound);
}
