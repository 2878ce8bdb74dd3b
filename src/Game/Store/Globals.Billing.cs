namespace Corvalis.Brambleton;

/// <remarks>What is paid with money.</remarks>
public static partial class Globals
{
    /// <summary>Lists, once, what each purchase brings.</summary>
    [NotBuilt]
    public static void InitPayWithPayloadBillingDics() { }
}
