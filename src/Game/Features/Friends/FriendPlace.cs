namespace Corvalis.Brambleton;

/// <summary>A friend's camp: the player looks at it, and leaves it as it is.</summary>
public sealed class FriendPlace : HomePlace
{
    protected override bool Has(LevelData level) => level.IsAHomeArea && Game.GameState == GameStateID.InFriendCamp;

    public override void Save(Level level) { }
}
