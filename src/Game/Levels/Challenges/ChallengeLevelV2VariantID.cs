/*
 * Chooses how ChallengeLevelData scales or replaces the time limits of a challenge.
 */
namespace Corvalis.Brambleton;

/// <summary>How hard challenges are.</summary>
public enum ChallengeLevelV2VariantID
{
    Variant1_Easier,
    Variant2_Normal,
    Variant3_Harder,
    Variant4_EasierFirstPartOnly,
    Variant5_V1TimesPlus2Levels,
}
