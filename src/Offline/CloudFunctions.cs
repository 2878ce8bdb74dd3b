using System.Text.Json.Nodes;

namespace Corvalis.Brambleton.Offline;

/// <summary>Ranks, and friends as far as there is somebody: so far the player is alone.</summary>
static class CloudFunctions
{
    const string Alone = """{"result":"ok","data":{}}""";

    public static void Call(string name, string? parameters, Leaderboards ranks)
    {
        string answer = ranks.AnswerTo(name, parameters is null ? null : JsonNode.Parse(parameters)) ?? AnswerTo(name);
        VantorSdkListener.Post("onCloudFunctionResult", $"{name}|{answer.Replace("|", "\\u007c")}");
    }

    static string AnswerTo(string name) => name switch
    {
        "social-init" =>
            """
            {"result":"ok","data":{"tag":"ME","invite_num":0,"likes":0,"friendcount":0,"gift_process":0,"gift_send_left":10,
            "gift_rec_left":10,"task_assist":0,"target_send":"","messages":{},"recentlikecount":0,"recentlikeusers":[]}}
            """,
        "social-search_friend_by_tag" => """{"result":"ok","message":"Not Found"}""",
        "social-check_gift_process" => """{"result":"ok","gift_process":0,"full_times":0}""",
        _ => Alone,
    };
}
