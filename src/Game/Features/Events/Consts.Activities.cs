/*
 * Holds the texts by which events and festivals refer to their merge rules, waiting gifts and sold
 * things, so that each is spelled in one place.
 */
namespace Corvalis.Brambleton;

/// <remarks>How events and festivals go.</remarks>
public static partial class Consts
{
    // ---- How things merge there ----

    public const string Event_OverlapMerge = "Event_OverlapMerge";
    public const string Event_ChainReactions = "Event_ChainReactions";
    public const string Event_DragonMerge5 = "Event_DragonMerge5";

    // ---- Gifts that wait for the player there ----

    public const string SendItemsToEventLevel = "SITEL_268";
    /// <summary>
    /// Differs from the event's key in one letter, E or F. FestivalHappening looks up its waiting
    /// gifts with this one, EventHappening with the other.
    /// </summary>
    public const string SendItemsToFestivalLevel = "SITFL_268";

    // ---- What is sold there ----

    public const string E_PP1_Paid_A = "E_PP1_PaidA";
    public const string E_PP1_Paid_B = "E_PP1_PaidB";
    public const string E_PP1_Paid_C = "E_PP1_PaidC";
    public const string E_PP1_Paid_Free = "E_PP1_PaidFree";
    /// <summary>
    /// From here the text says Times where the name says Paid, so search for both when tracing a
    /// key.
    /// </summary>
    public const string E_PP2_Paid_A = "E_PP2_TimesA";
    public const string E_PP2_Paid_B = "E_PP2_TimesB";
    public const string E_PP2_Paid_Free = "E_PP2_TimesFree";
    public const string E_PP2_PaidTime = "E_PP2_Time";
    public const string E_VipBuyTimes = "E_VipTimes";
    public const string F_PP1_Paid_A = "F_PP1_PaidA";
    public const string F_PP1_Paid_B = "F_PP1_PaidB";
    public const string F_PP1_Paid_C = "F_PP1_PaidC";
    public const string F_PP1_Paid_Free = "F_PP1_PaidFree";
    public const string F_PP2_Paid_A = "F_PP2_TimesA";
    public const string F_PP2_Paid_B = "F_PP2_TimesB";
    public const string F_PP2_Paid_Free = "F_PP2_TimesFree";
    public const string F_PP2_PaidTime = "F_PP2_Time";
    /// <summary>
    /// The text has the short F_ of the other festival keys, though the name spells it out.
    /// </summary>
    public const string Festival_VipBuyTimes = "F_VipTimes";
}
