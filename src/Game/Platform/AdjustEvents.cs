namespace Corvalis.Brambleton;

/// <summary>Marks on a newcomer's way, for those who have sent him.</summary>
public static partial class AdjustEvents
{
    [NotBuilt]
    public static void OnChestOpenedWithGem() { }

    [NotBuilt]
    public static void OnLaunch() { }

    [NotBuilt]
    public static void OnPurchase() { }

    [NotBuilt]
    public static void OnLevelComplete(string levelId) { }
}
