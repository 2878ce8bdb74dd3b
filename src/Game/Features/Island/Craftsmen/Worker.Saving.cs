/*
 * Turns the list of craftsmen into a QVSyncObject and back, and keeps it as JSON in the
 * preferences. Key 0 holds their number, and the keys from 1 on hold one record each. Reading
 * replaces the whole list; Worker calls SaveData when somebody is added, set to work or set idle.
 */
using System.Text;

namespace Corvalis.Brambleton;

/// <remarks>They are saved as a preference: a number, and one record for each.</remarks>
public sealed partial class Worker
{
    public const string Save_Workers_Key = QVSaveLoad.Craftsmen;

    /// <summary>Brings them back as they were saved.</summary>
    public static void InitWorkers()
    {
        if (Prefs.GetString(Save_Workers_Key) is { Length: > 0 } text) InitWorkersBySyncData(QVSyncObject.ReadFromIntKeyJson(Encoding.UTF8.GetBytes(text)));
        else Workers = [];
    }

    public static void InitWorkersBySyncData(QVSyncObject saved)
    {
        Workers = [];
        for (int i = 1; i <= saved.GetInt(0); i++)
        {
            // A record that is missing is passed over, and those after it are still read.
            if (!saved.TryGetSyncObject(i, out var one)) continue;
            var record = new SaveData_Worker();
            record.Import(one);
            // Names must differ, since Worker finds the extra one by his; of two records with one
            // name the first stays.
            if (!Workers.Exists(it => it.name == record.m_name))
                Workers.Add(new() { name = record.m_name, m_targetGuid = record.m_targetGuid, m_busyTimeStamp = new(record.m_busyTime) });
        }
    }

    public static void SaveData() => Prefs.SetString(Save_Workers_Key, GetSyncObj().WriteToIntKeyJson());

    public static QVSyncObject GetSyncObj()
    {
        var saved = new QVSyncObject();
        saved.SetValue(0, Workers.Count);
        // Moved up by one because 0 is taken: two craftsmen fill the keys 0, 1 and 2.
        for (int i = 0; i < Workers.Count; i++)
            saved.SetValue(i + 1, QVSyncObject.Of(new SaveData_Worker
            {
                m_name = Workers[i].name, m_targetGuid = Workers[i].m_targetGuid, m_busyTime = Workers[i].m_busyTimeStamp,
            }));
        return saved;
    }

    /// <summary>Those of another save come in their place.</summary>
    public static void ClearWorkers()
    {
        Workers = [];
        SaveData();
        LocalDB.UpdateDemonIslandExWorkerTime(0);
        // At 0 the next extra craftsman is a present again.
        LocalDB.UpdateDemonIslandExWorkerBuyTimes(0);
    }
}
