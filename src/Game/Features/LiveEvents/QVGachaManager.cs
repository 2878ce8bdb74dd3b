using Corvalis.Module.Services.GameBackend.LiveEvent;

namespace Corvalis.Brambleton;

/// <summary>Draws surprises for dew, as long as their event lasts.</summary>
public static class QVGachaManager
{
    /// <summary>The sizes of a draw.</summary>
    public enum GachaLevel
    {
        Small,
        Medium,
        Large,
        ExtraLarge,
    }

    /// <summary>What is drawn from; null while there is no such event.</summary>
    [NotBuilt]
    public static LiveEventGachaRO? gachaDefinition => null;

    /// <summary>Whether the next small one costs nothing.</summary>
    [NotBuilt]
    public static bool IsGachaFree => false;

    /// <summary>How long it takes until then.</summary>
    [NotBuilt]
    public static string GetGachaCountdownText => "";

    /// <param name="completed">Told whether something was drawn.</param>
    [NotBuilt]
    public static void TryPurchaseGacha(GachaLevel level, Action<bool> completed) => completed(false);
}
