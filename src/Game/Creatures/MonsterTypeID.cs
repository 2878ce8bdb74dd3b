namespace Corvalis.Brambleton;

/// <summary>What a creature is good at.</summary>
public enum MonsterTypeID
{
    NONE,

    /// <summary>Any, where somebody asks for one.</summary>
    RANDOM,

    Normal,
    Harvester,
    Builder,
    Zoomer,
    Defender,
    Worker,
    Trophy,
    Miner,
    Attacker,
    Matcher,
    Bomber,
    Alchemist,
    Healer,
    TreasureHunter,
}
