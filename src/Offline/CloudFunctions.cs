using System.Text.Json.Nodes;

namespace Corvalis.Brambleton.Offline;

/// <summary>Friends and ranks, as far as there is somebody: so far the player is alone.</summary>
static class CloudFunctions
{
    const string Alone = """{"result":"ok","data":{}}""";

    public static void Call(string name, string? parameters)
    {
        string answer = AnswerTo(name, parameters is null ? null : JsonNode.Parse(parameters));
        VantorSdkListener.Post("onCloudFunctionResult", $"{name}|{answer.Replace("|", "\\u007c")}");
    }

    static string AnswerTo(string name, JsonNode? parameters) => name switch
    {
        "social-init" =>
            """
            {"result":"ok","data":{"tag":"ME","invite_num":0,"likes":0,"friendcount":0,"gift_process":0,"gift_send_left":10,
            "gift_rec_left":10,"task_assist":0,"target_send":"","messages":{},"recentlikecount":0,"recentlikeusers":[]}}
            """,
        "social-search_friend_by_tag" => """{"result":"ok","message":"Not Found"}""",
        "social-check_gift_process" => """{"result":"ok","gift_process":0,"full_times":0}""",
        "rank-init" or "festivalrank-init" =>
            new JsonObject { ["result"] = "ok", ["event"] = TextOf(parameters, "event"), ["leaderboard"] = "alone", ["rank"] = 0, ["justEntered"] = 0 }.ToJsonString(),
        "rank-update" or "festivalrank-update" =>
            new JsonObject { ["result"] = "ok", ["event"] = TextOf(parameters, "event"), ["rank"] = 0 }.ToJsonString(),
        "rank-update_profile" or "festivalrank-update_profile" =>
            new JsonObject { ["result"] = "ok", ["event"] = TextOf(parameters, "event") }.ToJsonString(),
        "rank-get_ranks" or "festivalrank-get_ranks" or "rank-claim_rewards" or "festivalrank-claim_rewards" =>
            """{"result":"none"}""",
        _ => Alone,
    };

    static string TextOf(JsonNode? parameters, string name) => parameters?[name]?.ToString() ?? "";
}
