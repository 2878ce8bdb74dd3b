/*
 * Adds to Consts the string constants whose names and values begin with NTTS.
 */
namespace Corvalis.Brambleton;

/// <remarks>The first steps at home.</remarks>
public static partial class Consts
{
    public const string NTTS_LastTaskName = "NTTS_LTN";
    public const string NTTS_NotFinishedLevelOne = "NTTS_NFLO";
    public const string NTTS_NotFinishedLevelFour = "NTTS_NFLF";
}
