using System.Text;
using System.Text.Json;

namespace Corvalis.Brambleton;

/// <remarks>Single documents: those of others, and the copies that older games have left with the publisher.</remarks>
public static partial class QVSaveLoad
{
    /// <summary>Whose documents are awaited, by the name of the collection.</summary>
    static Dictionary<string, List<string>> RequestingSingleGameDataKey = [];

    /// <summary>What has come, by the name of the collection and the player's id.</summary>
    public static Dictionary<string, Dictionary<string, QVSyncObject>> RequestedSingleGameDataDic { get; private set; } = [];

    public static bool CheckHasRequestingSingleGameData(string collectionName, string firestoreID) =>
        RequestingSingleGameDataKey.GetValueOrDefault(collectionName)?.Contains(firestoreID) == true;

    /// <summary>Asks for another player's document. While the player's own are on their way, nobody could tell them apart.</summary>
    public static void RequestFirestoreSingleGameData(string collectionName, string firestoreID)
    {
        if (firestoreGameDataRequesting || cloudDataWrittingToLocal || collectionName == "" || firestoreID == "") return;
        if (CheckHasRequestingSingleGameData(collectionName, firestoreID)) return;
        RequestingSingleGameDataKey.SetKeyValueToList(collectionName, firestoreID);
        VantorSdk.ReadFirestore(collectionName, firestoreID);
    }

    static partial void TakeSingle(string name, string json, ref bool isTaken)
    {
        if (!RequestingSingleGameDataKey.Remove(name)) return;
        isTaken = true;
        if (!RequestedSingleGameDataDic.TryGetValue(name, out var known)) RequestedSingleGameDataDic[name] = known = [];
        try
        {
            var tree = QVSyncObject.ReadFromIntKeyJson(Encoding.UTF8.GetBytes(json == "" ? "{}" : json));
            if (name == EventRankUserBaseDataFileName && SaveData_EventRankUserBaseData.From(tree) is { firebaseId: { Length: > 0 } id } card)
            {
                known[id] = tree;
                if (UIManager.GetLastShowingUI() is UIPanel_EditProfile_new page) page.UpdateRankUserExtraInfo(card.userExtraInfo);
            }
        }
        catch (Exception mistake) when (mistake is JsonException or InvalidOperationException or InvalidCastException)
        {
            EngineLog.Error($"Parse Firestore data error::: {name}: {mistake.Message}");
        }
    }
}
