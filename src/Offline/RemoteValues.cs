namespace Corvalis.Brambleton.Offline;

/// <summary>What the publisher has changed from afar. Where there is nothing, the game's own settings hold.</summary>
static class RemoteValues
{
    public static string TextOf(string key) => key switch
    {
        "remains_show" => """{"show":true,"rank":true,"open_power":50}""",
        "forest" => """{"show":true,"open_power":25,"video_time":3}""",
        "eventelf" => """{"week":5,"time":172800,"type_count":2}""",
        "diamond_battlepass" => """{"state":"1","unlock_power":16,"open_power":24,"start_time":"20220703","type":"1,3,2,4","plus":"1"}""",
        "island_energyshop" => """{"times":"3","count":"30"}""",
        _ => "",
    };

    public static int NumberOf(string key) => key switch
    {
        "sent_event_level1" => 1,
        "sent_event_level2" => 5,
        "sent_event_level3" => 10,
        "sent_event_level4" => 20,
        "sent_event_level5" => 30,
        "sent_event_level6" => 100,
        _ => 0,
    };
}
