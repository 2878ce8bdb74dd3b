namespace Corvalis.Brambleton;

/// <remarks>What is kept of it between two runs.</remarks>
public static partial class Consts
{
    public const string AD_VideoChest = "AD_Chest_";
    public const string AD_VideoChestWatchTime = "AD_Chest_Time";
    public const string AD_VideoChestWatched = "AD_Chest_Watch";
    public const string AD_VideoChestCollected = "AD_Chest_Collect";
    public const string AD_VideoChestID = "AD_Chest_ID";
}
