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

    [NotBuilt]
    public void SetGuid() { }

    [NotBuilt]
    public void ResetToNewGuid() { }

    [NotBuilt]
    public void AddToGuidMap() { }

    [NotBuilt]
    public static DrawnObject? TryGetFromGuidMap(ulong guid) => null;
}
