using System.Globalization;
using System.Text;

namespace Corvalis.Brambleton.Offline;

/// <summary>Answers what is asked of the publisher's web servers.</summary>
sealed class CloudAnswers : IWebTransport
{
    public Task<byte[]?> Send(WebRequest request)
    {
        string path = request.Url.Split('?')[0];
        if (path.StartsWith(Postcards.Pictures, StringComparison.Ordinal)) return Task.FromResult(Postcards.Paint(path));
        string? text = path == Postcards.Address ? Postcards.For(request.Fields ?? []) : AnswerTo(path);
        return Task.FromResult(text is null ? null : Encoding.UTF8.GetBytes(text));
    }

    static string? AnswerTo(string path) => path switch
    {
        "/api/timezone/etc/utc" or "/api/Time/current/zone" or "/api/index/gettime" or "/api/index/requestTime" =>
            new DateTimeOffset(Clock.UtcDate).ToUnixTimeSeconds().ToString(CultureInfo.InvariantCulture),
        "/json/" => $$"""{"country":"{{Country}}"}""",
        "/api/email/getEmailInfo" => """{"status":1,"data":{}}""",
        "/api/email/delEmailInfo" => """{"status":1}""",
        "/api/redcode/authRedCodeReward" => """{"status":201}""",
        "/api/MergeDot/LevelCountUseLevelInfo" or "/api/MergeDot/ChallengeLevelCountUseLevelInfo" => "",
        _ => null,
    };

    /// <summary>As the system's languages tell it: "de-AT", say.</summary>
    static string Country =>
        LanguageManager.SystemLanguages.Select(static language => language.Split('-')).FirstOrDefault(static parts => parts.Length > 1)?[^1] ?? "US";
}
