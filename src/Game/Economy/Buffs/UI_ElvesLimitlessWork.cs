namespace Corvalis.Brambleton;

/// <summary>Lets creatures work without a rest for a while.</summary>
public static partial class UI_ElvesLimitlessWork
{
    [NotBuilt]
    /// <param name="force">Whether to read again what is known already.</param>
    public static void InitLocalData(bool force) { }
}
