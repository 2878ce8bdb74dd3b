namespace Corvalis.Brambleton;

/// <summary>Its number, by which saved things find each other again.</summary>
public partial class DrawnObject
{
    public const ulong k_NO_GUID = 0;

    public static UberDictionary<ulong, DrawnObject> GuidMap = new("GuidMap");

    /// <summary>The next number to give away; kept with the player.</summary>
    public static ulong s_guidCounter = 1;

    public static ulong s_highestGuidFound;

    public ulong m_guid;

    public ulong GUID => m_guid;

    public string GUID_String => $"{m_guid}";

    /// <summary>New objects get a fresh number; those from a record keep theirs, and it is never given away again.</summary>
    public void SetGuid()
    {
        if (!LoadedFromSave || m_guid == k_NO_GUID)
        {
            ResetToNewGuid();
            return;
        }
        s_highestGuidFound = Math.Max(s_highestGuidFound, m_guid);
        s_guidCounter = Math.Max(s_guidCounter, s_highestGuidFound + 1);
    }

    public void ResetToNewGuid() => m_guid = s_guidCounter++;

    public void AddToGuidMap()
    {
        if (m_guid == k_NO_GUID) ResetToNewGuid();
        while (GuidMap.ContainsKey(m_guid))
        {
            EngineLog.Error($"Trying to add dupe GUID to GUID map: {this} {m_guid}\n---> Resetting Guid.");
            ResetToNewGuid();
            EngineLog.Error($"New GUID: {m_guid}");
        }
        GuidMap.Add(m_guid, this);
    }

    public static DrawnObject? TryGetFromGuidMap(ulong guid)
    {
        string where = $"{guid} in GuidMap";
        if (!GuidMap.TryGetValue(guid, out var found))
            EngineLog.Error($"Trying to look up object based on GUID: {where}, but it's not there.");
        else if (found) return found;
        else EngineLog.Error($"Got DrawnObject based on GUID: {where}, but the value at that map location was null.");
        return null;
    }
}
