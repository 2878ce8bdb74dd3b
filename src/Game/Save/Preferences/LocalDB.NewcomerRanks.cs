/*
 * Saves the state of the two newcomers' events in Prefs, each under keys with its own prefix, so
 * one set of helpers serves both. Times are kept as text, ranks as a JSON array and profiles as a
 * JSON object keyed by account. The getters of ranks and profiles parse the saved text anew and
 * the setters replace it whole, so a change to a returned list or profile lasts only if it is
 * assigned back.
 */
using System.Globalization;
using System.Text;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <remarks>The two events that only newcomers get, and their ranks. The others there are made up, so this machine keeps them.</remarks>
public static partial class LocalDB
{
    public const string NewComerUndeadRankId = $"{Undead}RankId", NewComerPharaohRankId = $"{Pharaoh}RankId";

    /// <summary>How events tell the newcomers' ones from the others.</summary>
    public const string REMAINS_OPEN = "Remains.Open", REMAINS_FESTIVALOPEN = "Remains.FestivalOpen", REMAINS_UNLOCK = "Remains.Unlock",
        NewComer_Has_Run = "NewComer_Has_Run", NewComer_Has_Run2 = "NewComer_Has_Run2", NewComer_Should_Run2 = "NewComer_Should_Run2";

    /// <summary>
    /// These begin the saved keys, as in NewComer_Undead_RankOver, and the public rank ids;
    /// changing them would cut existing saves off from their data.
    /// </summary>
    const string Undead = "NewComer_Undead_", Pharaoh = "NewComer_Pharaoh_";

    public static bool IsNewComerUndeadRankOver { get => GetFlag($"{Undead}RankOver"); set => SetFlag($"{Undead}RankOver", value); }
    public static bool IsNewComerPharaohRankOver { get => GetFlag($"{Pharaoh}RankOver"); set => SetFlag($"{Pharaoh}RankOver", value); }

    // In the server's seconds; 0 before they have begun.
    public static long NewComerUndeadStartTimeSec { get => ReadSeconds($"{Undead}StartTime"); set => WriteSeconds($"{Undead}StartTime", value); }
    public static long NewComerUndeadEndTimeSec { get => ReadSeconds($"{Undead}EndTime"); set => WriteSeconds($"{Undead}EndTime", value); }
    public static long NewComerPharaohStartTimeSec { get => ReadSeconds($"{Pharaoh}StartTime"); set => WriteSeconds($"{Pharaoh}StartTime", value); }
    public static long NewComerPharaohEndTimeSec { get => ReadSeconds($"{Pharaoh}EndTime"); set => WriteSeconds($"{Pharaoh}EndTime", value); }

    /// <summary>The second event doesn't come before this.</summary>
    public static long NewComerPharaohEarliestTimeSec { get => ReadSeconds($"{Pharaoh}EarliestTime"); set => WriteSeconds($"{Pharaoh}EarliestTime", value); }

    /// <summary>The player's own place.</summary>
    public static int NewComerUndeadRankIdx { get => Prefs.GetInt($"{Undead}RankIdx"); set => Prefs.SetInt($"{Undead}RankIdx", value); }
    public static int NewComerPharaohRankIdx { get => Prefs.GetInt($"{Pharaoh}RankIdx"); set => Prefs.SetInt($"{Pharaoh}RankIdx", value); }

    /// <summary>Everybody on the ranks, the best first.</summary>
    public static IReadOnlyList<RankData> NewComerRankInfoList { get => ReadRanks(Undead); set => WriteRanks(Undead, value); }
    public static IReadOnlyList<RankData> NewComerRankInfoListPharaoh { get => ReadRanks(Pharaoh); set => WriteRanks(Pharaoh, value); }

    /// <summary>What their profiles show, by their accounts.</summary>
    public static IReadOnlyDictionary<string, SaveData_RankUserExtraInfo> NewComerRankUserInfoDic { get => ReadProfiles(Undead); set => WriteProfiles(Undead, value); }
    public static IReadOnlyDictionary<string, SaveData_RankUserExtraInfo> NewComerRankUserInfoDicPharaoh { get => ReadProfiles(Pharaoh); set => WriteProfiles(Pharaoh, value); }

    /// <summary>
    /// ReadSeconds parses this with the same culture and gives 0 if it finds nothing readable.
    /// </summary>
    static void WriteSeconds(string key, long seconds) => Prefs.SetString(key, seconds.ToString(CultureInfo.InvariantCulture));

    /// <summary>
    /// Anything but an array yields an empty list, and entries that aren't JSON objects are
    /// dropped; the others keep their saved order.
    /// </summary>
    static List<RankData> ReadRanks(string ranks) => [.. (ReadJson($"{ranks}RankInfo") as JsonArray ?? []).OfType<JsonObject>().Select(RankData.Import)];

    /// <summary>
    /// Nothing is sorted here, so the list must come in with the best first. Export has to give a
    /// node without a parent, since a JsonNode can't belong to two.
    /// </summary>
    static void WriteRanks(string ranks, IReadOnlyList<RankData> all) =>
        Prefs.SetString($"{ranks}RankInfo", new JsonArray([.. all.Select(static it => it.Export())]).ToJsonString());

    /// <summary>
    /// Entries whose value isn't a JSON object, null among them, are passed over, so the value can
    /// be used below without a check. Each profile is turned back into UTF-8 JSON, the form in
    /// which ReadFromIntKeyJson is given it.
    /// </summary>
    static Dictionary<string, SaveData_RankUserExtraInfo> ReadProfiles(string ranks) => (ReadJson($"{ranks}RankUserInfo") as JsonObject ?? [])
        .Where(static it => it.Value is JsonObject)
        .ToDictionary(static it => it.Key, static it => SaveData_RankUserExtraInfo.From(QVSyncObject.ReadFromIntKeyJson(Encoding.UTF8.GetBytes(it.Value!.ToJsonString()))));

    /// <summary>
    /// Each profile's JSON is parsed into a node so that it nests as an object; put in as a string
    /// it would be passed over by ReadProfiles.
    /// </summary>
    static void WriteProfiles(string ranks, IReadOnlyDictionary<string, SaveData_RankUserExtraInfo> all) => Prefs.SetString($"{ranks}RankUserInfo", all.Count == 0 ? ""
        : new JsonObject(all.Select(static it => KeyValuePair.Create(it.Key, JsonNode.Parse(QVSyncObject.Of(it.Value).WriteToIntKeyJson())))).ToJsonString());
}
