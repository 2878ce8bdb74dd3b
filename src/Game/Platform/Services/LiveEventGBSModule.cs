using Corvalis.Module.Services.GameBackend.LiveEvent;

namespace Corvalis.Brambleton;

/// <summary>Asks which event of the old kind is on. The last one ended years ago, so nobody has anything to tell.</summary>
public sealed class LiveEventGBSModule : AbstractGameBackendServiceModule
{
    /// <param name="told">Called with the event, if there is one.</param>
    /// <param name="failed">Called with the reason.</param>
    public void GetActiveLiveEvent(Action<LiveEventRO> told, Action<string> failed)
    {
        if (Published is { } current) told(current);
        else failed("There is no event.");
    }

    /// <summary>What there is to tell. Developers begin one from the console.</summary>
    public static LiveEventRO? Published { get; set; }
}
