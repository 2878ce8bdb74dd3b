using Corvalis.Module.Services.GameBackend.LiveEvent;

namespace Corvalis.Brambleton;

public static partial class ConsoleCommands
{
    /// <summary>Begins an event of the old kind in the home camp. Merges of five count there.</summary>
    /// <param name="hours">How long it lasts; below 0 it is over already.</param>
    public static void OldEvent(int hours, int points)
    {
        long now = new DateTimeOffset(Clock.UtcDate).ToUnixTimeSeconds();
        LiveEventRewardTierRO[] prizes =
            [new(10, "Magic_Coin_3_Root"), new(25, "Vuzozuzazed_5"), new(45, "Premium_2_Root"), new(70, "Mystery_Egg_1"), new(100, "Premium_4_Root")];
        LiveEventGBSModule.Published = new("OldEvent", "OldEvent", Terms.Find("UI/LiveEvent/Title"), now - 1, now + hours * 3600L, prizes,
            new() { level_name = Consts.LEVEL_HOME, action = GameActionTypeID.Match5Plus, points_for_action = 1 });
        QVEventManager.LoadEvent();
        QVEventManager.RecieveEventCurrency(points, default);
    }
}
