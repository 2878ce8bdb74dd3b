/*
 * Names the keys of stored values. Some strings differ from their constant's name, and changing a
 * string leaves what was saved under it unread.
 */
namespace Corvalis.Brambleton;

/// <remarks>What is kept of it between two runs.</remarks>
public static partial class Consts
{
    public const string VD_AllowShow = "VD_Allow";
    public const string VD_TimesLeft = "VD_Left";
    public const string VD_Overtime = "VD_Overtime";
    public const string VD_SaleCount = "VD_Sale";
    public const string VD_ScoreNeeded = "VD_Score";
    public const string VD_Saved_ScoreNeeded = "VD_SaveScore";
    public const string VD_Saved_TimesLeft = "VD_SaveLeft";
}
