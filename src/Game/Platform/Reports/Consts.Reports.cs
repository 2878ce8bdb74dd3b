/*
 * Names marks by short texts, some of which differ only in their last letters: EPTe belongs to 10,
 * EPTw to 20 and EPTH to 200. They must stay distinct, or two marks would become one, and a
 * changed text no longer matches anything kept under the old one.
 */
namespace Corvalis.Brambleton;

/// <remarks>What was reported once and is not to be reported again.</remarks>
public static partial class Consts
{
    public const string TrackEvent_ElfPower10 = "TrackEvent_EPTe";
    public const string TrackEvent_ElfPower20 = "TrackEvent_EPTw";
    public const string TrackEvent_ElfPower50 = "TrackEvent_EPF";
    public const string TrackEvent_ElfPower100 = "TrackEvent_EPOH";
    public const string TrackEvent_ElfPower200 = "TrackEvent_EPTH";
    public const string TrackEvent_HealLand50 = "TrackEvent_HLF";
    public const string TrackEvent_HealLand100 = "TrackEvent_HLOH";
    public const string TrackEvent_HealLand150 = "TrackEvent_HLOF";
    public const string TrackEvent_HealLand200 = "TrackEvent_HLTH";
    public const string TrackEvent_HealLand300 = "TrackEvent_HLThH";
    public const string TrackEvent_UnlockLevel3 = "TrackEvent_ULT";
    public const string TrackEvent_UnlockLevel7 = "TrackEvent_ULS";
    public const string TrackEvent_UnlockLevel11 = "TrackEvent_ULE";
    public const string TrackEvent_NumPurchasesMade = "TEAF_NPM";
}
