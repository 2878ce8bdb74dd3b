using System.Globalization;

namespace Corvalis.Brambleton;

/// <summary>The publisher's cloud.</summary>
public sealed partial class OrrinCloud
{
    public static OrrinCloud Instance { get; private set; } = new();

    /// <summary>Answers with the seconds since 1970.</summary>
    [NotBuilt]
    public void RequestSmartServerTime(Action<string> listener, int timeoutSecond = 10) =>
        listener(new DateTimeOffset(Clock.UtcDate).ToUnixTimeSeconds().ToString(CultureInfo.InvariantCulture));

    /// <summary>Answers with a JSON text about the place of an address, by default the player's own.</summary>
    [NotBuilt]
    public void RequestCountryCode(string? ipStr, Action<string?> listener, int timeoutSecond = 10) { }

    [NotBuilt]
    public void ReloadUUid() { }
}
