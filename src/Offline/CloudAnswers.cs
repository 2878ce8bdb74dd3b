/*
 * Serves web requests from objects in this program. Send picks the answer by path: postcard
 * pictures come as bytes, the rest as text in UTF-8. Codes, mail and level notes go to the objects
 * handed in at construction, while AnswerTo tells the time and the country. The task is already
 * finished when Send returns, and a path that nobody knows gives null.
 */
using System.Globalization;
using System.Text;

namespace Corvalis.Brambleton.Offline;

/// <summary>Answers what is asked of the publisher's web servers.</summary>
sealed class CloudAnswers(GiftCodes codes, SortingOffice post, EventDiary diary) : IWebTransport
{
    public Task<byte[]?> Send(WebRequest request)
    {
        // Without its query, "/json/?a=1" is matched as "/json/".
        string path = request.Url.Split('?')[0];
        if (path.StartsWith(Postcards.Pictures, StringComparison.Ordinal)) return Task.FromResult(Postcards.Paint(path));
        string? text = path switch
        {
            Postcards.Address => Postcards.For(request.Fields ?? []),
            "/api/redcode/authRedCodeReward" => codes.Look(FieldOf(request, "redcode")),
            "/api/redcode/confirmRedCodeReward" => codes.Use(FieldOf(request, "redcode")),
            "/api/email/getEmailInfo" => post.Deliver(),
            "/api/email/delEmailInfo" => post.Throw(FieldOf(request, "id")),
            "/api/MergeDot/LevelCountUseLevelInfo" or "/api/MergeDot/ChallengeLevelCountUseLevelInfo" => Note(FieldOf(request, "userInfo")),
            _ => AnswerTo(path),
        };
        return Task.FromResult(text is null ? null : Encoding.UTF8.GetBytes(text));
    }

    /// <summary>
    /// A missing field, or a request without fields, reads as empty text; of two with the same name
    /// the first counts.
    /// </summary>
    static string FieldOf(WebRequest request, string name) => request.Fields?.FirstOrDefault(field => field.Key == name).Value ?? "";

    string Note(string level)
    {
        diary.Write("level", level);
        // Becomes an empty array, so the sender can tell it from the null of an unknown path.
        return "";
    }

    static string? AnswerTo(string path) => path switch
    {
        "/api/timezone/etc/utc" or "/api/Time/current/zone" or "/api/index/gettime" or "/api/index/requestTime" =>
            new DateTimeOffset(Clock.UtcDate).ToUnixTimeSeconds().ToString(CultureInfo.InvariantCulture),
        "/json/" => $$"""{"country":"{{Country}}"}""",
        _ => null,
    };

    /// <summary>As the system's languages tell it: "de-AT", say.</summary>
    static string Country =>
        LanguageManager.SystemLanguages.Select(static language => language.Split('-')).FirstOrDefault(static parts => parts.Length > 1)?[^1] ?? "US";
}
