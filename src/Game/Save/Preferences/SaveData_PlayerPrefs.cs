using System.Globalization;

namespace Corvalis.Brambleton;

/// <summary>The preferences that follow the player to another device, each under a number.</summary>
public static partial class SaveData_PlayerPrefs
{
    const int IslandMark = 10218; // tells a snapshot from an empty file

    public static QVSyncObject GetSaveDataObject()
    {
        var snapshot = new QVSyncObject();
        foreach (int number in IntValueStrKeyDic.Keys) snapshot.UpdateLocalIntToData(number);
        foreach (int number in StringValueStrKeyDic.Keys) snapshot.UpdateLocalStringToData(number);
        if (!snapshot.ContainsKey(IslandMark)) snapshot.SetValue(IslandMark, 1);
        return snapshot;
    }

    /// <summary>Makes the preferences what they were on the other device. Those that it didn't have go.</summary>
    /// <exception cref="FormatException">A value is no number. Nothing was changed.</exception>
    public static void Import(QVSyncObject snapshot)
    {
        var numbers = IntValueStrKeyDic.Select(it => (Name: it.Value, Value: ReadNumber(snapshot, it.Key))).ToList();
        foreach (var (name, value) in numbers)
            if (value is { } number) Prefs.SetInt(name, number);
            else Prefs.DeleteKey(name);
        foreach (var (number, name) in StringValueStrKeyDic)
            if (snapshot.GetString(number) is { } text) Prefs.SetString(name, text);
            else Prefs.DeleteKey(name);
    }

    /// <exception cref="FormatException">A value is no number.</exception>
    public static void Test(QVSyncObject snapshot)
    {
        foreach (int key in IntValueStrKeyDic.Keys) ReadNumber(snapshot, key);
    }

    /// <summary>Brings back what a snapshot holds. What it lacks stays as it is.</summary>
    public static void SaveToLocalDB(QVSyncObject snapshot)
    {
        foreach (var (key, name) in IntValueStrKeyDic)
            if (ReadNumber(snapshot, key) is { } number) Prefs.SetInt(name, number);
        foreach (var (key, name) in StringValueStrKeyDic)
            if (snapshot.GetString(key) is { } text) Prefs.SetString(name, text);
    }

    public static int NumberOf(string name) => IntValueStrKeyDic.First(it => it.Value == name).Key;

    /// <summary>Puts those of this device into another one's snapshot, so that they stay as they are.</summary>
    public static void KeepLocal(QVSyncObject snapshot, Func<string, bool> isMeant)
    {
        foreach (var (number, _) in IntValueStrKeyDic.Where(it => isMeant(it.Value))) snapshot.UpdateLocalIntToData(number);
        foreach (var (number, _) in StringValueStrKeyDic.Where(it => isMeant(it.Value))) snapshot.UpdateLocalStringToData(number);
    }

    static int? ReadNumber(QVSyncObject snapshot, int key)
    {
        if (snapshot.GetString(key) is not { } text) return null;
        return int.TryParse(text, CultureInfo.InvariantCulture, out int number) ? number : throw new FormatException($"The preference {key} is no number: {text}");
    }
}
