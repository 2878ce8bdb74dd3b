namespace Corvalis.Brambleton;

/// <summary>Its number, by which saved things find each other again.</summary>
public partial class DrawnObject
{
    public const ulong k_NO_GUID = 0;

    public static Dictionary<ulong, DrawnObject> GuidMap = [];

    /// <summary>The next number to give away; kept with the player.</summary>
    public static ulong s_guidCounter = 1;

    public static ulong s_highestGuidFound;

    public ulong m_guid;
    public string m_guidString = "";

    public ulong GUID => m_guid;

    public string GUID_String => m_guidString;

    /// <summary>A new object gets a new number. One that was saved keeps its own, and nobody else will get that.</summary>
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

    public void ResetToNewGuid()
    {
        m_guid = s_guidCounter++;
        m_guidString = $"{m_guid}";
    }

    public void AddToGuidMap()
    {
        while (m_guid == k_NO_GUID || !GuidMap.TryAdd(m_guid, this)) ResetToNewGuid();
    }

    public static DrawnObject? TryGetFromGuidMap(ulong guid)
    {
        var found = GuidMap.GetValueOrDefault(guid);
        if (found) return found;
        GuiManager.ErrorMessage($"Trying to look up object based on GUID: {guid} in GuidMap, but it's not there.");
        return null;
    }
}
