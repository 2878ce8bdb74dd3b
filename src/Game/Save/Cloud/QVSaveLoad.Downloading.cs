namespace Corvalis.Brambleton;

/// <remarks>The copies in the player's account are looked at once he has signed in with a name: he may have played somewhere else.</remarks>
public static partial class QVSaveLoad
{
    const float SecondsBetweenReads = .1f;

    static HashSet<string> RequestingCloudGameDataKey = [];
    static Routine? requestGameDataCor;

    /// <summary>What has come so far.</summary>
    static CloudCopy s_coming = new();

    public static bool firestoreGameDataRequesting { get; private set; }

    /// <summary>Whether it is still open if there is another garden in the player's account.</summary>
    public static bool IsLookingForCopies => firestoreGameDataRequesting || FirestoreSigning && !UIPanelAndroidLogin.HasNoName;

    /// <summary>What the game has found there last; null before all of it has come.</summary>
    public static CloudCopy? FirestoreCloudData { get; private set; }

    /// <summary>Asks for all copies, one after the other. Nothing here changes before the player has said so.</summary>
    public static void RequestFirestoreGameData(IReadOnlyCollection<string> list)
    {
        if (firestoreGameDataRequesting || cloudDataWrittingToLocal || !FirestoreSigned) return;
        firestoreGameDataRequesting = true;
        requestGameDataCor?.Stop();
        requestGameDataCor = VantorSdkListener.Instance.StartRoutine(StartRequestFirestoreGameData([.. list]));
    }

    /// <summary>Nobody needs it any more, nor what may just be coming.</summary>
    public static void ClearFirestoreRequestedCloudData()
    {
        requestGameDataCor?.Stop();
        (firestoreGameDataRequesting, FirestoreCloudData) = (false, null);
    }

    static IEnumerator<Wait?> StartRequestFirestoreGameData(string[] names)
    {
        s_coming = new();
        RequestingCloudGameDataKey = [.. names];
        foreach (string name in names)
        {
            VantorSdk.ReadFirestore(name);
            yield return Wait.Seconds(SecondsBetweenReads);
        }
        yield return Wait.Seconds(LongestAnswer);
        EndRequest(isWhole: false);
    }

    static void RequestFirestoreCloudDataCallBack(string name, string json)
    {
        bool isTaken = false;
        TakeSingle(name, json, ref isTaken);
        if (isTaken) return;
        if (!firestoreGameDataRequesting || !RequestingCloudGameDataKey.Remove(name)) return;
        s_coming.Add(name, json);
        if (RequestingCloudGameDataKey.Count == 0) EndRequest(isWhole: true);
    }

    /// <summary>It may be the document of another player, for whom somebody has asked.</summary>
    static partial void TakeSingle(string name, string json, ref bool isTaken);

    static void EndRequest(bool isWhole)
    {
        firestoreGameDataRequesting = false;
        requestGameDataCor?.Stop();
        FirestoreCloudData = isWhole ? s_coming : null;
        Compare(FirestoreCloudData);
    }
}
