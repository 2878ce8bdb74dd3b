namespace Corvalis.Brambleton;

/// <summary>A friend's camp: the player looks at it, and leaves it as it is.</summary>
public sealed class FriendPlace : HomePlace
{
    protected override bool Has(LevelData level) => level.IsAHomeArea && Game.GameState == GameStateID.InFriendCamp;

    public override bool IsPlayed => false;

    public override bool GivesPoints => false;

    public override void Save(Level level) { }

    /// <summary>Back to where the visit began, if that is still open.</summary>
    public static void Leave()
    {
        if (!FirestoreSocialDataManager.LastStateIn.TryReturn()) Game.Request_LoadHome();
    }
}
