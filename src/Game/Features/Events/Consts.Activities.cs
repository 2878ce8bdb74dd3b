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
    public const string SendItemsToFestivalLevel = "SITFL_268";
}
