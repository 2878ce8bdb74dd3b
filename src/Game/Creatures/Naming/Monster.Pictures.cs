namespace Corvalis.Brambleton;

/// <summary>Pictures that the player has chosen for kinds of creatures.</summary>
public partial class Monster
{
    /// <summary>From a creature's template to the file.</summary>
    public static UberDictionary<string, string> m_uploadPicDict = new("m_uploadPicDict");

    public static bool CheckUploadPicName(string prefabName) => m_uploadPicDict.ContainsKey(prefabName);

    /// <summary>Replaces a picture; a kind that has none gets none.</summary>
    public static void SetUploadPicDictMap(string prefabName, string imagePath)
    {
        if (CheckUploadPicName(prefabName)) m_uploadPicDict[prefabName] = imagePath;
    }
}
