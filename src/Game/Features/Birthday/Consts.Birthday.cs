/*
 * Holds the keys under which the birthday's state is saved. Changing a value loses what players
 * have stored under the old one. The shop puts an item's index behind its prefix, so item 3 is
 * kept under ASS_BT_3.
 */
namespace Corvalis.Brambleton;

/// <remarks>The birthday, and what it sells.</remarks>
public static partial class Consts
{
    public const string AnniversaryToken = "AST268";
    public const string AnniversaryStartTime = "ASST";
    public const string AnniversaryTaskUpdateTime = "ASTUT";
    public const string AnniversaryTaskOrder = "ASTO";
    public const string AnniversaryTask_ProgressTimes = "AST_PT_";
    public const string AnniversaryTask_ItemCompleted = "AST_IC_";
    public const string AnniversaryTask_ItemReceived = "AST_IR_";
    public const string AnniversaryShop_BuyTime = "ASS_BT_";
    public const string AnniversaryShop_TokenMergeTimes = "ASS_TMT";
    public const string Birthday_Buff_Btn_PipToday = "BBBPT";
}
