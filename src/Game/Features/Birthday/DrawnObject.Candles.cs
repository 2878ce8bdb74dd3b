/*
 * Lets a merge in a level create a birthday candle beside its result, as long as the birthday
 * allows it; if none can be created, nothing happens.
 */
namespace Corvalis.Brambleton;

/// <remarks>Merges bring candles.</remarks>
public partial class DrawnObject
{
    /// <summary>In the week of somebody's birthday, merges bring candles.</summary>
    internal void Update_Matching_ExtraMergeBirthdayTokenDrop()
    {
        if (Game.GameState != GameStateID.InLevel || !UI_Birthday_Shop_Btn.CheckAndUpdateAllowSpawnToken()) return;
        var token = Create(BirthdayCandle);
        if (!token) return;
        token.AttachParticles("ParticleSystem_DemonIsland_FallGlow");
        token.PositionTapSpawn(this);
        (token.MatchChainOriginatorGuid, token.ChainReactionDepth, token.CreatedByMatch) = (m_guid, ChainReactionDepth + 1, true);
        // Told only now, when the token already carries its origin and depth: a merge at depth 2
        // gives a token at depth 3.
        ChainMatchInfo.MatchOutputCreated(token);
        TellOfGift(token);
    }
}
