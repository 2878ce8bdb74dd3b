/*
 * Fetches the publisher's letters, turns their JSON into MailData and joins them with the letters
 * that the game wrote itself. RequestMailData starts it; the reply goes through ReadLetters and
 * ReadLetter, which fill mailDataList, and the local letters follow. Some letters are orders to
 * the game: one kind acts while it is being read, the other is looked up in the list later. Bad
 * JSON is logged, and the caller's callback runs all the same.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;
using XUtils;

namespace Corvalis.Brambleton;

/// <remarks>What the post brings. The publisher may also write to the game itself.</remarks>
public static partial class Globals
{
    const int PatienceForPost = 10;

    /// <summary>The publisher's numbers have no letters that are written here.</summary>
    const int FirstShiftedCategory = (int)MailCategory.Local;

    /// <summary>The publisher's numbers of the first languages; for all others, he writes in English.</summary>
    static readonly int[] OrrinLanguages = [1, English, English, English, 15, English, 3, 20, English, English, 33, 2];

    const int English = 4;

    /// <summary>
    /// These names are data: MailData.IsControl compares a letter's sender with the text of the
    /// last one, and local letters save the name as their sender. Renaming a member changes what
    /// matches.
    /// </summary>
    public enum MailFromType
    {
        Normal, Rank, OuterSpaceControlMsg,
    }

    /// <summary>
    /// Orders looks for these names inside the letter's text, so they have to stay as the publisher
    /// writes them. Neither name contains the other, so one order can't set off both.
    /// </summary>
    public enum OuterSpaceControlMsgType
    {
        GameDeniedFromOuterSpace, EventRankDeniedFromOuterSpace,
    }

    /// <summary>Letters of the publisher, and then those that were written here.</summary>
    public static List<MailData> mailDataList { get; private set; } = [];

    /// <param name="emailCallBack">Called in any case.</param>
    public static void RequestMailData(Action? emailCallBack)
    {
        mailDataList = [];
        OrrinCloud.Instance.RequestMail(OrrinCloud.GetUUid(), $"{GetOrrinLanguageId()}", reply =>
        {
            // Emptied a second time because AddLocalEmail may have put a letter in both lists
            // during the wait; adding LocalMailList below would then show it twice.
            mailDataList = [];
            try
            {
                if (ReadLetters(reply)) Feature.Tell(static it => it.OnPost());
                mailDataList.AddRange(LocalDB.LocalMailList);
                ShowMailCount();
            }
            catch (Exception e) when (e is JsonException or InvalidOperationException or FormatException or NullReferenceException)
            {
                EngineLog.Error($"Globals, RequestMailData, parse mail data error:::\n{e.Message}\n{e.StackTrace}");
            }
            finally
            {
                emailCallBack?.Invoke();
            }
        }, PatienceForPost);
    }

    /// <summary>Whether this player has no place on the ranks of events.</summary>
    public static bool CheckEventRankDeniedFromOuterSpace() => mailDataList.Exists(static it => Orders(it, OuterSpaceControlMsgType.EventRankDeniedFromOuterSpace));

    /// <summary>
    /// The place of the current language is the number of entries before it: the fifth has four
    /// before it and gets 15. Past the twelve entries ElementAtOrDefault gives 0, which falls back
    /// to English.
    /// </summary>
    public static int GetOrrinLanguageId() =>
        OrrinLanguages.ElementAtOrDefault(LanguageManager.LocalizedLanguageNameToCode.TakeWhile(static it => it.Code != LanguageManager.CurrentLangaugeCode).Count()) is > 0 and var id ? id : English;

    /// <summary>Says on the HUD how many letters wait.</summary>
    public static void ShowMailCount()
    {
        // Letters can arrive while there is no HUD.
        if (CommonUISystem.Exists) CommonUISystem.Instance.mainPanel.UpdateMailPipState(mailDataList.Count(static it => it.IsNews));
    }

    static bool Orders(MailData letter, OuterSpaceControlMsgType order) =>
        letter.IsControl && (letter.mailTitle.Contains($"{order}", StringComparison.Ordinal) || letter.mailContent.Contains($"{order}", StringComparison.Ordinal));

    /// <returns>Whether the post has said what there is.</returns>
    static bool ReadLetters(string? reply)
    {
        // A missing reply, or a text without that word, is turned down before the parser could
        // throw on it.
        if (reply is null || !reply.Contains("status", StringComparison.Ordinal)) return false;
        var answer = JsonNode.Parse(reply)!.AsObject();
        if (answer["status"]?.GetValue<long>() != 1 || answer["data"] is not { } data) return false;
        foreach (var (id, letter) in data.AsObject())
            if (id != "" && letter is not null) ReadLetter(id, letter.AsObject());
        return true;
    }

    /// <summary>
    /// The order counts: the read state is looked up by mailId, IsControl needs mailFrom, and
    /// Orders needs title and content as well. Orders to the game are marked as read at once.
    /// </summary>
    static void ReadLetter(string id, JsonObject it)
    {
        var letter = new MailData { mailId = id, mailFrom = $"{it["efrom"]!}" };
        letter.InitReadState();
        if (letter.IsControl) letter.UpdateReadState(true);
        (letter.mailStartTime, letter.mailEndTime) = (ReadTime(it["start_time"]), ReadTime(it["end_time"]));
        if (it["emails"]?.AsObject() is { } words) (letter.mailTitle, letter.mailContent) = ($"{words["eTitle"]!}", $"{words["eContent"]!}");
        if (Orders(letter, OuterSpaceControlMsgType.GameDeniedFromOuterSpace)) Game.GameInBlackBoard();
        letter.goodsList = ReadGoods(it["goods"]!);
        int category = int.TryParse($"{it["category"]}", CultureInfo.InvariantCulture, out int number) ? number : 0;
        // Local is 5 here and unknown to the publisher, so his numbers from 5 on move up by one: 4
        // stays 4, 5 becomes HyperLink (6), 6 becomes DemonIsland (7). A missing or unreadable
        // category counts as 0, Default.
        letter.mailCategory = (MailCategory)(category >= FirstShiftedCategory ? category + 1 : category);
        if (letter.mailCategory == MailCategory.HyperLink) letter.InitLinkState();
        mailDataList.Add(letter);
    }

    /// <param name="goods">A flag if there are none.</param>
    static List<GoodsData>? ReadGoods(JsonNode goods)
    {
        // Both true and false mean no goods, as does an empty array. Any other kind of value makes
        // AsArray throw, which RequestMailData catches.
        if (goods is JsonValue flag && flag.TryGetValue<bool>(out _) || goods.AsArray() is not { Count: > 0 } list) return null;
        // A count of -3 becomes 3, and an unreadable one becomes 1. If each entry drops out the
        // list is empty, which HasGoods treats like null.
        return [.. list.Where(static it => it is not null).Select(static it => it!.AsObject()).Select(static it =>
            new GoodsData((GoodsType)ReadNumber(it["goods_type"]!, fallback: 0), $"{it["goods_id"]!}", Math.Abs(ReadNumber(it["goods_num"]!, fallback: 1))))
            .Where(static it => it.goodsType != GoodsType.None)];
    }

    /// <summary>The least of all numbers has no positive one.</summary>
    static int ReadNumber(JsonNode text, int fallback) => int.TryParse(text.ToString(), CultureInfo.InvariantCulture, out int number) && number > int.MinValue ? number : fallback;

    /// <summary>
    /// What isn't a whole number becomes an empty text, which MailData.ReadDate answers with null.
    /// </summary>
    static string ReadTime(JsonNode? seconds) => long.TryParse($"{seconds}", CultureInfo.InvariantCulture, out long time)
        ? MailData.Write(Tools.ConvertTimeStampToLocalDateTime(time)) : "";
}
