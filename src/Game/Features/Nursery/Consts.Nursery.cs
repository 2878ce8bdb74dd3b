namespace Corvalis.Brambleton;

/// <remarks>What is kept of it between two runs.</remarks>
public static partial class Consts
{
    public const string AD_BabyTask = "AD_BabyTask";
}
