namespace Corvalis.Brambleton;

public static partial class ConsoleCommands
{
    /// <summary>Shows the player's own home as a friends' service would bring it to others.</summary>
    public static void ShowCamp()
    {
        if (Game.CurrentLevel is { } home && home.IsHomeLevel() && QVServices.GetFriendService()?.GetMyUserModel() is { } me)
            Game.LoadFriendCamp(me, new(home.GetSaveDataObject(), OwnedMonsterManager.GetSaveData()));
        else DEBUG.Log("That is only possible at home.");
    }
}
