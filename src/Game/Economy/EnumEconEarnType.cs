/*
 * Tags income by its source.
 */
namespace Corvalis.Brambleton;

/// <summary>Where something was earned.</summary>
public enum EnumEconEarnType
{
    COLLECT,
    SELL,
    IAP,
    DAILY,
    TIME_PASS,
    BUY_ENERGY,
    BUY_STONE,
    BUY_COIN,
    CRM_CODE_REDEEM,
    /// <summary>
    /// The same value as CRM_CODE_REDEEM; REWARDED goes on at 9.
    /// </summary>
    CRM_GIFT_REDEEM = 8,
    REWARDED,
    CRM_OFFER,
}
