namespace Corvalis.Brambleton;

/// <summary>What is asked of things in many rooms.</summary>
public static class KHUtils
{
    /// <summary>Whether it is a chest that gems open.</summary>
    public static bool IsGemLockedChest(DrawnObject obj) => obj.HasCategory(CategoryID.EggChests) || obj.HasCategory(CategoryID.NestVaults);
}
