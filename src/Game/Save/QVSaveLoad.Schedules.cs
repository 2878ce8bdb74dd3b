namespace Corvalis.Brambleton;

/// <remarks>The publisher's schedules lie in the document store, too. They are read one after the other.</remarks>
public static partial class QVSaveLoad
{
    const float Patience = 10;

    static Dictionary<string, Action<bool, string>> _wantedSchedules = [];
    static string _currentSchedule = "";

    /// <param name="callBack">Gets whether it could be read, and its text after its name and a bar.</param>
    public static void RequestFirestoreConfigData(string docName, Action<bool, string> callBack)
    {
        _wantedSchedules.TryAdd(docName, callBack);
        ReadNextSchedule();
    }

    static void ReadNextSchedule()
    {
        if (_currentSchedule != "" || _wantedSchedules.Count == 0) return;
        string name = _currentSchedule = _wantedSchedules.Keys.First();
        VantorSdkListener.OnFirestoreReadData -= TakeSchedule;
        VantorSdkListener.OnFirestoreReadData += TakeSchedule;
        VantorSdkListener.OnFirestoreReadFail -= MissSchedule;
        VantorSdkListener.OnFirestoreReadFail += MissSchedule;
        DelayInvoke.DelayDo(() =>
        {
            if (_currentSchedule == name) EndSchedule(false, "");
        }, Patience, ignoreTimeScale: true);
        VantorSdk.ReadFirestore(FirestoreConfigCollectionKey, name);
    }

    /// <summary>What belongs to a document that is no longer waited for is left alone.</summary>
    static void TakeSchedule(string answer)
    {
        string wanted = $"{FirestoreConfigCollectionKey}|";
        if (_currentSchedule != "" && answer.StartsWith($"{wanted}{_currentSchedule}|", StringComparison.Ordinal)) EndSchedule(true, answer[wanted.Length..]);
    }

    static void MissSchedule(string answer)
    {
        if (_currentSchedule != "" && answer.StartsWith($"{FirestoreConfigCollectionKey}|", StringComparison.Ordinal)) EndSchedule(false, "");
    }

    static void EndSchedule(bool isThere, string text)
    {
        _wantedSchedules.Remove(_currentSchedule, out var callBack);
        _currentSchedule = "";
        callBack?.Invoke(isThere, text);
        ReadNextSchedule();
    }
}
