using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <summary>Looks again and again whether those who help have answered somebody.</summary>
public sealed class SDKHelper : Singleton<SDKHelper>
{
    const int ShortestInterval = 10, SecondsToFirstLook = 3, Patience = 10;

    static Routine? checkHelpEngagementCoroutine;

    /// <summary>Makes one when there is none yet.</summary>
    public static new SDKHelper Instance => Exists ? Singleton<SDKHelper>.Instance : new SceneObject(nameof(SDKHelper)) { Keep = true }.Add<SDKHelper>();

    /// <param name="projectId">Who helps.</param>
    /// <param name="callBack">Gets each answer: whether there was one, whether it has news, and what it says.</param>
    public static void HelpEngagement(string projectId, string uid, string userInfoJson, int checkReplyInterval, Action<bool, bool, string?>? callBack)
    {
        if (projectId == "" || uid == "" || userInfoJson == "") return;
        StopCheckHelpEngagementCoroutine();
        VantorSdk.HelpEngagement(uid, userInfoJson);
        checkHelpEngagementCoroutine = Instance.StartRoutine(Check(projectId, uid, Math.Max(ShortestInterval, checkReplyInterval), callBack));
    }

    public static void StopCheckHelpEngagementCoroutine()
    {
        checkHelpEngagementCoroutine?.Stop();
        checkHelpEngagementCoroutine = null;
    }

    static IEnumerator<Wait?> Check(string projectId, string uid, int interval, Action<bool, bool, string?>? callBack)
    {
        yield return Wait.RealSeconds(SecondsToFirstLook);
        while (true)
        {
            OrrinHttpHelper.Instance.MakeRequest(PublisherSettings.EngagementServer, answer => Read(answer, callBack),
                [new("projectId", projectId), new("customerId", uid)], timeoutSecond: Patience);
            yield return Wait.RealSeconds(interval);
        }
    }

    /// <summary>Each member counts only if all those before it said yes.</summary>
    static void Read(string? answer, Action<bool, bool, string?>? callBack)
    {
        bool hasWorked = false, hasNews = false;
        string? content = null;
        if (answer is not null && QVJson.TryRead<JsonObject>(answer) is { } reply && $"{reply["result"]}" == "ok" && reply["response"] is JsonObject response
            && bool.TryParse($"{response["success"]}", out hasWorked) && hasWorked
            && bool.TryParse($"{response["hasnew"]}", out hasNews) && hasNews)
            content = response["content"]?.ToString();
        callBack?.Invoke(hasWorked, hasNews, content);
    }
}
