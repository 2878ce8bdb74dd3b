namespace Corvalis.Brambleton;

/// <summary>Friends, and what they see of the player.</summary>
sealed class FriendsFeature() : Feature(order: 900)
{
    protected override IEnumerable<(string Name, Func<SaveRecord> New)> Files => [("UserModalPlayer", static () => new SaveData_UserModalPlayer())];

    protected internal override void OnVisit() => UIPanel_FriendCamp.RefreshUI();
}
