namespace Corvalis.Brambleton;

/// <summary>Follows a chain of merges, from the player's own to the last that it sets off, and then praises him for it.</summary>
public sealed class ChainMatchInfo
{
    const int PraisedChain = 2, BestPraise = 8, Variants = 3;

    /// <summary>The chains under way, by the object that began them.</summary>
    public static Dictionary<ulong, ChainMatchInfo> ChainMatchInfos = [];

    readonly List<DrawnObject> m_activePotentialMatchers = [];
    Vector2 MostRecentMatchLeaderPosition;

    /// <summary>Merges so far.</summary>
    public int ChainCount { get; private set; }

    /// <summary>A merge's leader makes its results.</summary>
    public static void MasterCreatedAMatch(DrawnObject leader)
    {
        ulong originator = leader.MatchChainOriginatorGuid == DrawnObject.k_NO_GUID ? leader.GUID : leader.MatchChainOriginatorGuid;
        if (!ChainMatchInfos.TryGetValue(originator, out var chain)) ChainMatchInfos[originator] = chain = new();
        chain.MostRecentMatchLeaderPosition = leader.Position2D;
        chain.ChainCount++;
    }

    /// <summary>Something has popped out of the chain, and may go on with it.</summary>
    public static void MatchOutputCreated(DrawnObject output)
    {
        if (output.Definition.Matchable) ChainOf(output)?.m_activePotentialMatchers.Add(output);
    }

    /// <summary>It has landed, and found nobody.</summary>
    public static void ObjectFailedToChain(DrawnObject obj)
    {
        Leave(obj);
        obj.MatchChainOriginatorGuid = DrawnObject.k_NO_GUID;
    }

    /// <summary>It has landed, and can't merge at all; or it has merged, and is gone.</summary>
    public static void Leave(DrawnObject obj)
    {
        if (ChainOf(obj) is not { } chain) return;
        chain.m_activePotentialMatchers.Remove(obj);
        if (chain.m_activePotentialMatchers.Count > 0) return;
        ChainMatchInfos.Remove(obj.MatchChainOriginatorGuid);
        chain.Praise();
    }

    static ChainMatchInfo? ChainOf(DrawnObject obj) => ChainMatchInfos.GetValueOrDefault(obj.MatchChainOriginatorGuid);

    void Praise()
    {
        if (ChainCount < PraisedChain) return;
        char variant = "ABC"[Globals.RandomInt(0, Variants - 1)];
        FloatingText.CreateChainText($"Misc/Combo_{Math.Min(ChainCount, BestPraise)}{variant}", ChainCount, MostRecentMatchLeaderPosition);
    }
}
