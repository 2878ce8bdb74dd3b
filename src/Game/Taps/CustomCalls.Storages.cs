namespace Corvalis.Brambleton;

/// <remarks>Jars and baskets make the wallet larger, as long as they stand.</remarks>
public static partial class CustomCalls
{
    /// <summary>What was saved with the board has its share in the wallet already.</summary>
    public static void Created_CurrencyStorage(DrawnObject storage)
    {
        bool isCountedAlready = storage.LoadedFromSave && !storage.DroppedFromInstanceLoot && !storage.isCancelObj;
        if (storage.IsIcon || storage.Strength == 0 || isCountedAlready) return;

        var currency = storage.Definition.CurrencyTypeStored;
        if (storage.CreatedByMatch || storage.m_justBuilt || storage.isCancelObj) ShowShare(storage, "", storage.Definition.Text2, delay: .5f);
        Currencies.UpdateCurrencyCap(currency, (int)storage.Strength, decreaseCurrencyIfCapSinksBelowIt: false);
    }

    /// <summary>What is in the wallet stays there.</summary>
    public static void Destroyed_CurrencyStorage(DrawnObject storage, DeathReasonID reason)
    {
        if (storage.IsIcon || storage.Strength == 0) return;
        int share = (int)storage.Strength;
        Currencies.UpdateCurrencyCap(storage.Definition.CurrencyTypeStored, -share, decreaseCurrencyIfCapSinksBelowIt: false);
        if (reason is not (DeathReasonID.SoldOrTrashed or DeathReasonID.Sold or DeathReasonID.NoHPLeft)) return;
        string name = storage.Definition.CurrencyTypeStored == CurrencyID.Emblems ? "Script/CoinStorage" : "Script/StoneStorage";
        ShowShare(storage, "- ", $"{share} {ScriptLocalization.Get(name)}");
    }

    /// <summary>Whose purse holds more sees what he gets on top.</summary>
    static void ShowShare(DrawnObject storage, string sign, string text, float delay = 0)
    {
        const float Above = .6f;
        var (currency, place) = (storage.Definition.CurrencyTypeStored, storage.DrawnObjectPosition2D);
        FloatingText.CreateCurrencyFloatingText(sign + text, currency, place, storage.Definition.ItemLevel);
        if (BuffImproveManager.GetCurrentValue(BuffImproveID.Dragon_Storage_Capacity) > 0) DelayInvoke.DelayDo(
            () => FloatingText.CreateCurrencyFloatingText(sign + ScriptLocalization.Get("UI/Extra1") + text, currency, place + new Vector2(0, Above), 1), delay, ignoreTimeScale: true);
    }
}
