namespace Corvalis.Brambleton;

/// <remarks>What was paid before anybody listens is held back, and told again at home.</remarks>
public sealed partial class VantorSdkListener
{
    /// <summary>Billing ids; null until one has to wait.</summary>
    public static List<string>? LastPaySuccessData { get; private set; }

    /// <summary>Billing ids with what was sent along; null until one has to wait.</summary>
    public static List<string>? LastPayWithLoadSuccessData { get; private set; }

    static void Deliver(string callback, string text)
    {
        if (callback == "onPaymentSuccess" && OnPaymentEvent is null) Hold(LastPaySuccessData ??= [], text);
        else if (callback == "onPaymentSuccessWithPayload" && OnPaymentWithPayloadEvent is null) Hold(LastPayWithLoadSuccessData ??= [], text);
        else Receive(callback, text);
    }

    static void Hold(List<string> waiting, string text)
    {
        if (text != "") waiting.Add(text);
    }

    /// <summary>Whoever still finds nobody waits again.</summary>
    static bool CompletedLoadPayData()
    {
        var (plain, withPayload) = (LastPaySuccessData ?? [], LastPayWithLoadSuccessData ?? []);
        LastPaySuccessData = LastPayWithLoadSuccessData = null;
        foreach (string text in plain) Deliver("onPaymentSuccess", text);
        foreach (string text in withPayload) Deliver("onPaymentSuccessWithPayload", text);
        return true;
    }
}
