using System.Globalization;

namespace Corvalis.Brambleton.Offline;

/// <summary>Answers what is asked of the publisher's web servers.</summary>
sealed class CloudAnswers : IWebTransport
{
    public Task<string?> Send(WebRequest request) => Task.FromResult(AnswerTo(request.Url.Split('?')[0]));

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

    /// <summary>As the system's language tells it, such as en_GB.UTF-8.</summary>
    static string Country
    {
        get
        {
            string language = (Environment.GetEnvironmentVariable("LANG") ?? "").Split('.')[0];
            return language.Split('_') is [_, { Length: 2 } country] ? country : "US";
        }
    }
}
