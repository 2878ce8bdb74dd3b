using System.Globalization;
using System.Text;

namespace Corvalis.Brambleton.Offline;

/// <summary>Answers what is asked of the publisher's web servers.</summary>
sealed class CloudAnswers(GiftCodes codes) : IWebTransport
{
    public Task<byte[]?> Send(WebRequest request)
    {
        string path = request.Url.Split('?')[0];
        if (path.StartsWith(Postcards.Pictures, StringComparison.Ordinal)) return Task.FromResult(Postcards.Paint(path));
        string? text = path switch
        {
            Postcards.Address => Postcards.For(request.Fields ?? []),
            "/api/redcode/authRedCodeReward" => codes.Look(CodeIn(request)),
            "/api/redcode/confirmRedCodeReward" => codes.Use(CodeIn(request)),
            _ => AnswerTo(path),
        };
        return Task.FromResult(text is null ? null : Encoding.UTF8.GetBytes(text));
    }

    static string CodeIn(WebRequest request) => request.Fields?.FirstOrDefault(static field => field.Key == "redcode").Value ?? "";

    static string? AnswerTo(string path) => path switch
    {
        "/api/timezone/etc/utc" or "/api/Time/current/zone" or "/api/index/gettime" or "/api/index/requestTime" =>
            new DateTimeOffset(Clock.UtcDate).ToUnixTimeSeconds().ToString(CultureInfo.InvariantCulture),
        "/json/" => $$"""{"country":"{{Country}}"}""",
        "/api/email/getEmailInfo" => """{"status":1,"data":{}}""",
        "/api/email/delEmailInfo" => """{"status":1}""",
        "/api/MergeDot/LevelCountUseLevelInfo" or "/api/MergeDot/ChallengeLevelCountUseLevelInfo" => "",
        _ => null,
    };

    /// <summary>As the system's languages tell it: "de-AT", say.</summary>
    static string Country =>
        LanguageManager.SystemLanguages.Select(static language => language.Split('-')).FirstOrDefault(static parts => parts.Length > 1)?[^1] ?? "US";
}
