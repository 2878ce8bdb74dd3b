namespace Corvalis.Brambleton;

/// <summary>A level against the clock.</summary>
public sealed class ChallengePlace : Place
{
    protected override bool Has(LevelData level) => level is { IsAHomeArea: false, IsChallenge: true, EventType: EventTypeID.NONE };
}
