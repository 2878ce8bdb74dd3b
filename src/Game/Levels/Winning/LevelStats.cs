/*
 * Holds plain counters for one level, which other code raises or sets directly, except for
 * earnings, which go through CountEarned. Reset puts them all back to zero.
 */
namespace Corvalis.Brambleton;

/// <summary>What a player has done in a level since he came.</summary>
public sealed class LevelStats
{
    public int mergeCount;
    public int movesCount;
    public int orderCount;
    public int comboCount;

    /// <summary>Credits, whatever their amounts.</summary>
    public int coinsEarned;
    public int gemsEarned;
    public int stonesEarned;
    public int lifeEarned;

    public int noOfTilesHealedByMerge;
    public int noOfTilesHealedByBoosts;
    public int noOfTilesHealedByHearts;
    /// <summary>
    /// Assigned, not added up: the number of cells still dead when the celebration begins to wake
    /// them. A win with nothing left to wake skips that step and leaves this alone.
    /// </summary>
    public int noOfTilesHealedByAutomaticallyAtEnd;
    public bool allTilesHealed;

    /// <summary>
    /// One call adds one, and a currency without a case here is ignored.
    /// </summary>
    public void CountEarned(CurrencyID currency)
    {
        switch (currency)
        {
            case CurrencyID.Emblems:
                coinsEarned++;
                break;
            case CurrencyID.Stone:
                stonesEarned++;
                break;
            case CurrencyID.Premium:
                gemsEarned++;
                break;
            case CurrencyID.Life:
                lifeEarned++;
                break;
        }
    }

    /// <summary>
    /// A new counter has to be cleared here, too, or it keeps its number after a reset.
    /// </summary>
    public void Reset()
    {
        mergeCount = movesCount = orderCount = comboCount = 0;
        coinsEarned = gemsEarned = stonesEarned = lifeEarned = 0;
        noOfTilesHealedByMerge = noOfTilesHealedByBoosts = noOfTilesHealedByHearts = noOfTilesHealedByAutomaticallyAtEnd = 0;
        allTilesHealed = false;
    }
}
