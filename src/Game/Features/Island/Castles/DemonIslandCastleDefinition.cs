/*
 * Holds the castle reward sheet, keyed by castle name. LoadDemonIslandCastleConfig must run first,
 * since until then the table is empty and each lookup gives null.
 */
using static Corvalis.Brambleton.Presence;

namespace Corvalis.Brambleton;

/// <summary>What the player gets for the first of each castle.</summary>
[Sheet(Sheet)]
public sealed partial class DemonIslandCastleDefinition
{
    const string Sheet = "DemonIslandCastle";

    static Dictionary<string, DemonIslandCastleDefinition> _all = [];

    public static readonly SheetColumns<DemonIslandCastleDefinition> Columns = new()
    {
        { "Castle Name", d => ref d.castleName, Required },
        { "Reward", d => ref d.reward, Required },
    };

    public string castleName = "";
    public string reward = "";

    /// <summary>
    /// The reward stays as text in the table and is parsed anew at each call.
    /// </summary>
    public static RewardItemSystem.RewardGroup? GetCastleUnlockReward(string castleName) => _all.TryGetValue(castleName, out var castle)
        ? new RewardItemSystem.ParseRewardGroup().ParseData(castle.reward, GroupLibUseType.IslandCastleUnlock)
        : null;

    /// <summary>
    /// Two rows with the same castle name make ToDictionary throw, and the earlier table then stays
    /// in place.
    /// </summary>
    public static void LoadDemonIslandCastleConfig() => _all = Columns.ReadAll(Sheet).ToDictionary(static it => it.castleName);
}
