using System.Globalization;
using System.Text.Json.Serialization;

namespace Corvalis.Brambleton;

/// <summary>What a letter is about.</summary>
public enum MailCategory
{
    Default, Home, CommonEvent, FestivalEvent, Special_ElfRetrieve, Local, HyperLink, DemonIsland,
}

/// <summary>A letter. What is read and opened is remembered under its number; letters that were written on this machine have none, and remember it themselves.</summary>
public sealed class MailData
{
    const string DateLayout = "yyyy-MM-dd HH:mm";

    public string mailId { get; set; } = "";
    public string mailTitle { get; set; } = "";
    public string mailContent { get; set; } = "";

    /// <summary>Of letters that the game writes, title and content are terms, and this stands in their gaps: a number, and then names. Null for all others.</summary>
    public List<string>? mailParts { get; set; }

    /// <summary>What lies in it.</summary>
    public List<GoodsData>? goodsList { get; set; }

    /// <summary>Who has written it; or the address that it leads to.</summary>
    public string mailFrom { get; set; } = "";

    // By the player's clock.
    public string mailStartTime { get; set; } = "";
    public string mailEndTime { get; set; } = "";

    /// <summary>If something lay in it, it was taken.</summary>
    public bool hasRead { get; set; }

    public MailCategory mailCategory { get; set; }

    /// <summary>The player has followed its link.</summary>
    public bool hasLink { get; set; }

    /// <summary>Not for the player: it tells the game what to do.</summary>
    [JsonIgnore]
    public bool IsControl => mailFrom == nameof(Globals.MailFromType.OuterSpaceControlMsg);

    [JsonIgnore]
    public string Title => mailParts is null ? mailTitle : Terms.Find(mailTitle);

    [JsonIgnore]
    public string Content => mailParts is not [var count, .. var names] ? mailContent : Terms.Say(mailContent, count, string.Join(", ", names.Select(Terms.Find)));

    [JsonIgnore]
    public bool HasGoods => goodsList is { Count: > 0 };

    /// <summary>Whether it waits for the player.</summary>
    [JsonIgnore]
    public bool IsNews => !IsControl && (!hasRead || HasGoods);

    string ReadKey => $"MailID.{mailId}";

    string LinkKey => $"MailID.Link{mailId}";

    public static string Write(DateTime date) => date.ToString(DateLayout, CultureInfo.InvariantCulture);

    /// <returns>Null for what is no date.</returns>
    public static DateTime? ReadDate(string text) => DateTime.TryParseExact(text, DateLayout, CultureInfo.InvariantCulture, DateTimeStyles.None, out var date) ? date : null;

    public void InitReadState()
    {
        if (mailId != "") hasRead = Prefs.GetInt(ReadKey) > 0;
    }

    public void UpdateReadState(bool state)
    {
        hasRead = state;
        if (mailId != "") Prefs.SetInt(ReadKey, state ? 1 : 0);
        else if (mailCategory == MailCategory.Local) LocalDB.UpdateLocalMailData();
    }

    public void InitLinkState()
    {
        if (mailId != "") hasLink = Prefs.GetInt(LinkKey) > 0;
    }

    public void UpdateLinkState()
    {
        hasLink = true;
        if (mailId != "") Prefs.SetInt(LinkKey, 1);
    }
}
