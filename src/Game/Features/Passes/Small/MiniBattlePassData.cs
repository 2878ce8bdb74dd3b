namespace Corvalis.Brambleton;

/// <summary>What the small passes are about.</summary>
public sealed class MiniBattlePassData
{
    public List<BattlePassDataGroup> MiniBattlePassDataGroups = [];

    /// <summary>Those of the first half of a week.</summary>
    public List<BattlePassDataGroup> MiniBattlePassPlusDataGroups = [];

    /// <summary>Those of older games, for both halves. What has begun there ends with them.</summary>
    public List<BattlePassDataGroup> MiniBattlePassFormerDataGroups = [];

    /// <summary>Newcomers get these first, one after the other.</summary>
    public List<BattlePassDataGroup> MiniBattlePassNewPlayerDataGroups = [];
}
