/*
 * Adds two string constants with distinct values to the shared Consts.
 */
namespace Corvalis.Brambleton;

/// <remarks>The trader's list.</remarks>
public static partial class Consts
{
    public const string DailyQuest_OpenThisTime = "DQ_OTT";
    public const string DailyQuest_BuyVipTime = "DQ_BVT";
}
