using System.Text.Json;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <summary>A function that runs in the cloud. It is asked one thing at a time, and is given a few seconds for it.</summary>
public sealed class CloudFunction
{
    const float Patience = 5;

    static Dictionary<string, CloudFunction> s_all = [];

    bool _isBusy;

    /// <summary>What was asked last, as long as an answer to it counts.</summary>
    JsonObject? _question;
    Action<JsonObject>? _answered;

    /// <summary>Asks something, unless an earlier answer is still awaited. Then nobody is called back.</summary>
    /// <param name="answered">Gets what came back, whatever it says.</param>
    /// <param name="unanswered">Runs when nothing has come in time.</param>
    /// <param name="takesLateAnswer">Whether it counts even then, unless something else was asked meanwhile.</param>
    /// <returns>Whether it was asked.</returns>
    public static bool Call(
        string name, JsonObject parameters, Action<JsonObject>? answered = null, Action? unanswered = null, float patience = Patience, bool takesLateAnswer = false)
    {
        if (!s_all.TryGetValue(name, out var function)) s_all[name] = function = new();
        if (function._isBusy) return false;
        (function._isBusy, function._question, function._answered) = (true, parameters, answered);
        DelayInvoke.DelayDo(() =>
        {
            if (!function._isBusy || function._question != parameters) return;
            function._isBusy = false;
            if (!takesLateAnswer) function._question = null;
            unanswered?.Invoke();
        }, patience, ignoreTimeScale: true);
        VantorSdk.CloudFunction(name, parameters.ToJsonString());
        return true;
    }

    /// <summary>Whether an answer says that it went well.</summary>
    public static bool IsOk(JsonObject answer) => $"{answer["result"]}" == "ok";

    /// <summary>An answer that comes too late may be that of an earlier question: of another event, say.</summary>
    /// <param name="text">The function's name, a bar, and what it says.</param>
    public static void Take(string text)
    {
        int bar = text.IndexOf('|');
        if (bar < 1 || !s_all.TryGetValue(text[..bar], out var function) || function._question is not { } question) return;
        if (Read(text[(bar + 1)..]) is not { } answer || (answer["event"] is { } of && question["event"] is { } asked && $"{of}" != $"{asked}")) return;
        var answered = function._answered;
        (function._isBusy, function._question, function._answered) = (false, null, null);
        answered?.Invoke(answer);
    }

    static JsonObject? Read(string text)
    {
        try
        {
            return JsonNode.Parse(text) is JsonObject { Count: > 0 } answer ? answer : null; // an empty one is no refusal
        }
        catch (JsonException mistake)
        {
            EngineLog.Error($"An answer from the cloud can't be read: {mistake.Message}");
            return null;
        }
    }
}
