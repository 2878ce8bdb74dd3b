namespace Corvalis.Brambleton;

/// <summary>Follows a chain of merges, from the player's own to the last that it sets off, and then praises him for it.</summary>
public sealed class ChainMatchInfo
{
    const int PraisedChain = 2, BestPraise = 8, Variants = 3;

    /// <summary>The chains under way, by the object that began them.</summary>
    public static Dictionary<ulong, ChainMatchInfo> ChainMatchInfos = [];

    readonly List<DrawnObject> m_activePotentialMatchers = [];
    Vector2 MostRecentMatchLeaderPosition;

    ChainMatchInfo(ulong originator, string prefabName) => (MatchOriginatorGUID, OriginatorPrefabName) = (originator, prefabName);

    public ulong MatchOriginatorGUID { get; }

    /// <summary>What the player has merged himself.</summary>
    public string OriginatorPrefabName { get; }

    /// <summary>Merges so far.</summary>
    public int ChainCount { get; private set; }

    /// <summary>A merge's leader makes its results.</summary>
    public static void MasterCreatedAMatch(DrawnObject leader)
    {
        ulong originator = leader.MatchChainOriginatorGuid == DrawnObject.k_NO_GUID ? leader.GUID : leader.MatchChainOriginatorGuid;
        if (!ChainMatchInfos.TryGetValue(originator, out var chain)) ChainMatchInfos[originator] = chain = new(originator, leader.Definition.PrefabName);
        chain.MostRecentMatchLeaderPosition = leader.Position2D;
        chain.ChainCount++;
    }

    /// <summary>Something has popped out of the chain, and may go on with it.</summary>
    public static void MatchOutputCreated(DrawnObject output)
    {
        if (!output.Definition.Matchable) return;
        if (output.MatchChainOriginatorGuid == DrawnObject.k_NO_GUID)
            EngineLog.Error("Got an object in ChainMatchInfo that has an invalid match originator guid.");
        else if (ChainOf(output) is { } chain && !chain.m_activePotentialMatchers.Contains(output)) chain.m_activePotentialMatchers.Add(output);
    }

    /// <summary>It has landed, and found nobody.</summary>
    public static void ObjectFailedToChain(DrawnObject obj)
    {
        var chain = ChainOf(obj);
        obj.MatchChainOriginatorGuid = DrawnObject.k_NO_GUID;
        chain?.m_activePotentialMatchers.Remove(obj);
        chain?.EndIfOver();
    }

    /// <summary>It has landed, and can't merge at all.</summary>
    public static void PingFromNonMatchableMatchOutput(DrawnObject output) => ChainOf(output)?.EndIfOver();

    /// <summary>It went into a merge, and is gone.</summary>
    public static void PingFromDyingMatchSlaveInput(DrawnObject input)
    {
        if (ChainOf(input) is not { } chain) return;
        chain.m_activePotentialMatchers.Remove(input);
        chain.EndIfOver();
    }

    /// <summary>It has merged, and what came of it is still on its way.</summary>
    public static void MatchLeaderRetired(DrawnObject leader) => ChainOf(leader)?.m_activePotentialMatchers.Remove(leader);

    static ChainMatchInfo? ChainOf(DrawnObject obj) => ChainMatchInfos.GetValueOrDefault(obj.MatchChainOriginatorGuid);

    void EndIfOver()
    {
        if (m_activePotentialMatchers.Count > 0 || !ChainMatchInfos.Remove(MatchOriginatorGUID)) return;
        if (DEBUG.PrintMatchChains) DEBUG.Log($"[{ChainCount}] Match Chain Length from Originator [{OriginatorPrefabName}] for guid: {MatchOriginatorGUID}");
        Praise();
    }

    void Praise()
    {
        if (ChainCount < PraisedChain) return;
        char variant = "ABC"[Globals.RandomInt(0, Variants - 1)];
        FloatingText.CreateChainText($"Misc/Combo_{Math.Min(ChainCount, BestPraise)}{variant}", ChainCount, MostRecentMatchLeaderPosition);
    }
}
