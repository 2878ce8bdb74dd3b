/*
 * Sets up a test event by hand: it publishes a definition with five prizes through the remote
 * adapter, has QVEventManager load it, and adds the wanted points. The event belongs to the home
 * level and rewards the Match5Plus action with a multiplier of 1.
 */
using Corvalis.Module.Services.GameBackend.LiveEvent;

namespace Corvalis.Brambleton;

public static partial class ConsoleCommands
{
    /// <summary>Begins an event of the old kind in the home camp. Merges of five count there.</summary>
    /// <param name="hours">How long it lasts; below 0 it is over already.</param>
    public static void OldEvent(int hours, int points)
    {
        // The start lies one second back, so the event needn't be waited for. With 2 hours it ends
        // at now + 7200, with -1 at now - 3600.
        long now = new DateTimeOffset(Clock.UtcDate).ToUnixTimeSeconds();
        GameSparksLiveEventRemoteAdapter.Published = new()
        {
            ID = "OldEvent",
            Name = "OldEvent",
            StartDateTimestamp = now - 1,
            EndDateTimestamp = now + hours * 3600L,
            RewardData = new("", [new(10, "Magic_Coin_3_Root"), new(25, "Vuzozuzazed_5"), new(45, "Premium_2_Root"), new(70, "Mystery_Egg_1"), new(100, "Premium_4_Root")]),
            GachaData = QVGachaManager.GenerateDummyGachaDefinition(),
            CustomData = new QVEventCustomData
            {
                level_name = Consts.LEVEL_HOME,
                event_dragon_id = "Dragon_Tribal_1",
                event_resource_id = "Life_Orb_1_Root",
                action_reward = new() { Action = GameActionTypeID.Match5Plus, Multipliers = [new() { CurrencyMultiplier = 1 }] },
            }.Write(),
            Localizations = new Dictionary<string, IReadOnlyDictionary<string, string>> { ["title"] = new Dictionary<string, string> { [LanguageManager.CurrentLangaugeCode] = Terms.Find("UI/LiveEvent/Title") } },
        };
        // Comes after the definition is published and before the points, which are meant for the
        // event loaded here.
        QVEventManager.LoadEvent();
        QVEventManager.RecieveEventCurrency(points, default);
    }
}
