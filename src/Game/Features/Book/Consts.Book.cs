namespace Corvalis.Brambleton;

/// <remarks>What is new in the book of discoveries, and what it offers. A name that ends in an underscore takes a name after it.</remarks>
public static partial class Consts
{
    public const string E_NewDiscovery = "E_NewDis";
    public const string E_Discovery = "E_Dis";
    public const string F_NewDiscovery = "F_NewDis";
    public const string F_Discovery = "F_Dis";

    public const string ElvesBookBilling_LastTime = "EBB_LT";
    public const string ElvesBookBilling_EggTag_ = "EBB_ET_";
    public const string ElvesBookBilling_EggFirstTrack_ = "EBB_EFT_";
}
