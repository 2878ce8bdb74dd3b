/*
 * Keeps the newcomers' ranks and profiles in preferences as JSON, one set for each of the two
 * events. The public properties are fixed views of Undead and Pharaoh, while NewcomerEvent calls
 * the Read and Write methods with its own key. Nothing is cached here: each read parses the stored
 * text again, and each write replaces the whole list, so a changed list has to be written back.
 */
using System.Text;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <remarks>The two events that only newcomers get, and their ranks. <see cref="NewcomerEvent"/> has the rules.</remarks>
public static partial class LocalDB
{
    /// <summary>How events tell the newcomers' ones from the others.</summary>
    public const string REMAINS_OPEN = "Remains.Open", REMAINS_FESTIVALOPEN = "Remains.FestivalOpen", REMAINS_UNLOCK = "Remains.Unlock",
        NewComer_Has_Run = "NewComer_Has_Run", NewComer_Has_Run2 = "NewComer_Has_Run2", NewComer_Should_Run2 = "NewComer_Should_Run2";

    /// <summary>
    /// These must equal the keys that NewcomerEvent builds from its level, or the properties and
    /// the event would use different entries. The ranks of Undead, for example, are under
    /// "NewComer_Undead_RankInfo".
    /// </summary>
    const string Undead = "NewComer_Undead_", Pharaoh = "NewComer_Pharaoh_";

    // In the server's seconds; 0 before they have begun.
    public static long NewComerUndeadEndTimeSec { get => NewcomerEvent.Undead.End; set => NewcomerEvent.Undead.End = value; }
    public static long NewComerPharaohEndTimeSec { get => NewcomerEvent.Pharaoh.End; set => NewcomerEvent.Pharaoh.End = value; }

    /// <summary>Everybody on the ranks, the best first.</summary>
    public static IReadOnlyList<RankData> NewComerRankInfoList { get => ReadRanks(Undead); set => WriteRanks(Undead, value); }
    public static IReadOnlyList<RankData> NewComerRankInfoListPharaoh { get => ReadRanks(Pharaoh); set => WriteRanks(Pharaoh, value); }

    /// <summary>What their profiles show, by their accounts.</summary>
    public static IReadOnlyDictionary<string, SaveData_RankUserExtraInfo> NewComerRankUserInfoDic { get => ReadProfiles(Undead); set => WriteProfiles(Undead, value); }
    public static IReadOnlyDictionary<string, SaveData_RankUserExtraInfo> NewComerRankUserInfoDicPharaoh { get => ReadProfiles(Pharaoh); set => WriteProfiles(Pharaoh, value); }

    /// <summary>
    /// Whatever is no array gives an empty list, and elements that are no objects are dropped.
    /// NewcomerEvent.Rank takes an empty list as the sign to make up new rivals.
    /// </summary>
    internal static List<RankData> ReadRanks(string ranks) => [.. (ReadJson($"{ranks}RankInfo") as JsonArray ?? []).OfType<JsonObject>().Select(RankData.Import)];

    internal static void WriteRanks(string ranks, IReadOnlyList<RankData> all) =>
        Prefs.SetString($"{ranks}RankInfo", new JsonArray([.. all.Select(static it => it.Export())]).ToJsonString());

    /// <summary>
    /// ReadFromIntKeyJson takes bytes, so each profile is turned back into text first. Entries that
    /// are no objects are left out, which also keeps null values from getting there.
    /// </summary>
    internal static Dictionary<string, SaveData_RankUserExtraInfo> ReadProfiles(string ranks) => (ReadJson($"{ranks}RankUserInfo") as JsonObject ?? [])
        .Where(static it => it.Value is JsonObject)
        .ToDictionary(static it => it.Key, static it => SaveData_RankUserExtraInfo.From(QVSyncObject.ReadFromIntKeyJson(Encoding.UTF8.GetBytes(it.Value!.ToJsonString()))));

    /// <summary>
    /// The cast gives the pairs the exact type that the constructor of JsonObject takes.
    /// </summary>
    internal static void WriteProfiles(string ranks, IReadOnlyDictionary<string, SaveData_RankUserExtraInfo> all) => Prefs.SetString($"{ranks}RankUserInfo", all.Count == 0 ? ""
        : new JsonObject(all.Select(static it => KeyValuePair.Create(it.Key, (JsonNode?)it.Value.ExportWithSocial()))).ToJsonString());
}
