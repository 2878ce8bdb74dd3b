/*
 * Tags that travel with a charge: Deal.Buy hands one to Currencies.Charge.
 */
namespace Corvalis.Brambleton;

/// <summary>What something was spent for.</summary>
public enum EnumEconSpendType
{
    SPEEDUP,
    /// <summary>
    /// Leaves out 1; later members count on from 3, so one inserted between shifts those below.
    /// </summary>
    UNLOCK = 2,
    LEVEL_REWARD,
    WAKE_UP,
    BUY_ENERGY,
    BUY_STONE,
    BUY_COIN,
    BUY_ITEM,
    PLAY_LEVEL,
    BUY_GACHA,
    BUY_TIME,
    DOUBLE_REWARD,
    DUPLICATE,
    SPIN,
    RESPIN,
    EVENT_FINAL_ITEM,
    BUY_HEART,
    PLAY_SCORE_ATTACK,
    BOOSTER_PURCHASE,
    SPINNER_STANDARD,
    SPINNER_PREMIUM,
    BUY_BUNDLE,
    BUY_ITEM_DUZO,
    UPGRADE_ZEN_TEMPLE,
    EGG_BANK,
    CODE_RETURN,
    SKIP_GOAL,
    ISLAND_UNFOG,
}
