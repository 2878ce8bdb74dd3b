namespace Corvalis.Brambleton;

/// <summary>Whatever is looked up clicks open. The fanfare comes seldom, however many things are looked up in a row.</summary>
static class DiscoverySounds
{
    const float BetweenFanfares = 5; // minutes

    public static void Play(MatchObjectDefinition found)
    {
        if (!AudioManager.Exists) return;
        var audio = AudioManager.Instance;
        audio.Play(audio.SFX_Unlock, 1);
        if (Level.TimeUntilCanReplayDiscoverySound is { Done: false }) return;
        audio.Play(found.IsAMonsterDef ? audio.SFX_DiscoverNewDragonReveal : audio.SFX_DiscoverNewObjectReveal, 1);
        Level.TimeUntilCanReplayDiscoverySound = new(0, BetweenFanfares, 0);
    }
}
