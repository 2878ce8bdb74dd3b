namespace Corvalis.Brambleton;

/// <remarks>What players write to those who make the game. Without an address, there is nobody to write to.</remarks>
public static partial class Globals
{
    public static void SendFeedbackEmail_General(string subject) => Write(subject, "Hi! I have some feedback about Brambleton:     ");

    public static void SendFeedbackEmail_Negative() => Write("Feedback for Brambleton", "Brambleton could be better. I wish that...    ");

    static void Write(string subject, string body)
    {
        if (PublisherSettings.FeedbackAddress is { Length: > 0 } address)
            Links.Open($"mailto:{address}?subject={Uri.EscapeDataString(subject)}&body={Uri.EscapeDataString(body)}");
    }
}
