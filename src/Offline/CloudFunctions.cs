/*
 * Picks by the name of a call whether friends or ranks answer, and posts the JSON to the listener
 * instead of returning it.
 */
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton.Offline;

/// <summary>Friends, who are the neighbours, and ranks.</summary>
sealed class CloudFunctions(SocialFunctions friends, Leaderboards ranks)
{
    const string Nothing = """{"result":"ok","data":{}}""";

    public void Call(string name, string? parameters)
    {
        var asked = parameters is null ? null : JsonNode.Parse(parameters);
        bool isAboutFriends = name.StartsWith("social-", StringComparison.Ordinal) || name.StartsWith("migration-", StringComparison.Ordinal);
        string answer = isAboutFriends ? friends.Answer(name, asked).ToJsonString()
            : name.EndsWith("-get_rank_user_info", StringComparison.Ordinal) ? friends.DescribeRival($"{asked?["firebaseId"]}").ToJsonString()
            : ranks.AnswerTo(name, asked) ?? Nothing;
        // A bar parts name from answer, so one inside the JSON becomes an escape that parses back
        // to it.
        VantorSdkListener.Post("onCloudFunctionResult", $"{name}|{answer.Replace("|", "\\u007c")}");
    }
}
