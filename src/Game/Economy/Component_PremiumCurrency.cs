/*
 * Credits the Strength of a board piece as premium currency and books the same amount under the
 * day's gems from the map.
 */
namespace Corvalis.Brambleton;

/// <summary>Dew that lies on the board.</summary>
public sealed class Component_PremiumCurrency : Component
{
    public void Event_PremiumCurrencyHitUI()
    {
        var dew = SceneObject.Get<DrawnObject>()!;
        // The cast drops fractions. The returned rest can be ignored, as premium has no upper end.
        Currencies.Credit(CurrencyID.Premium, (int)dew.Strength, EnumEconEarnType.COLLECT, dew);
        LocalDB.UpdateGemSourceInOneDay(GemSourceFrom.Map, (int)dew.Strength);
    }
}
