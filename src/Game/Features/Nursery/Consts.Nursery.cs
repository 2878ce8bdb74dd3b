/*
 * Names that tie the nursery together: its templates are defined and looked up by the same paths.
 */
namespace Corvalis.Brambleton;

/// <remarks>The little one.</remarks>
public static partial class Consts
{
    public const string AD_BabyTask = "AD_BabyTask";

    // ---- Templates ----

    public const string BabyRootPath = "baby_Root";
    public const string BabyHomePath = "BabyHome_Root";
}
