using System.Text.Json;

namespace Corvalis.Brambleton;

/// <remarks>Letters that the game itself writes. They are kept until their day is over.</remarks>
public static partial class LocalDB
{
    internal const string LettersKey = "LocalMailList_SaveKey";

    public static List<MailData> LocalMailList { get; private set; } = [];

    /// <param name="title">A term, like the content.</param>
    /// <param name="parts">See <see cref="MailData.mailParts"/>.</param>
    /// <param name="startTime">As <see cref="MailData.Write"/> writes it.</param>
    public static void AddLocalEmail(string title, string content, List<string> parts, string startTime, string endTime, Globals.MailFromType fromType)
    {
        var letter = new MailData
        {
            mailCategory = MailCategory.Local, mailFrom = $"{fromType}", mailTitle = title, mailContent = content, mailParts = parts, mailStartTime = startTime, mailEndTime = endTime,
        };
        LocalMailList.Add(letter);
        UpdateLocalMailData();
        Globals.mailDataList.Add(letter);
        Globals.ShowMailCount();
    }

    public static void UpdateLocalMailData() => Prefs.SetString(LettersKey, LocalMailList.Count == 0 ? "" : JsonSerializer.Serialize(LocalMailList));

    /// <summary>Reads those whose day isn't over. Letters of the post, which have a number, were once kept here after their gift was taken, and hid the new ones.</summary>
    public static void LoadLocalMailData()
    {
        var saved = Prefs.GetString(LettersKey) is { Length: > 0 } text ? QVJson.Deserialize<List<MailData>>(text) : null;
        LocalMailList = saved?.FindAll(static letter => letter.mailId == "" && MailData.ReadDate(letter.mailEndTime) > Clock.LocalDate) ?? [];
    }
}
