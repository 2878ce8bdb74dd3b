using System.Globalization;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <remarks>How the cloud is asked. Of each kind, one question is under way at a time; a second one is dropped, and nobody hears of it.</remarks>
public static partial class FirestoreSocialDataManager
{
    const float UsualPatience = 5;

    enum Outcome
    {
        Taken,
        Silence,
        Refusal,
    }

    /// <summary>What holds for an answer that comes when nobody waits any more.</summary>
    enum LateAnswer
    {
        /// <summary>Whoever has asked was told that it failed, and so it stays.</summary>
        Ignored,

        /// <summary>He was told that it failed, but what has happened is taken over.</summary>
        Booked,

        /// <summary>He hears nothing until it comes.</summary>
        Awaited,
    }

    /// <param name="take">Takes the answer over. False, or a mistake, is a failure.</param>
    /// <param name="tell">Hears once how it went.</param>
    /// <returns>Whether it was asked.</returns>
    static bool Ask(
        string function, JsonObject question, Func<JsonObject, bool> take, Action<Outcome> tell, LateAnswer late = LateAnswer.Ignored, float patience = UsualPatience)
    {
        bool wasTold = false;
        return CloudFunction.Call(function, question, answer => Tell(TryTake(answer) ? Outcome.Taken : Outcome.Refusal),
            late == LateAnswer.Awaited ? null : () => Tell(Outcome.Silence), patience, takesLateAnswer: late != LateAnswer.Ignored);

        void Tell(Outcome outcome)
        {
            if (wasTold) return;
            wasTold = true;
            tell(outcome);
        }

        bool TryTake(JsonObject answer)
        {
            try
            {
                return take(answer);
            }
            catch (Exception e)
            {
                EngineLog.Error($"The answer of {function} can't be taken over: {e}");
                return false;
            }
        }
    }

    /// <summary>The object that most answers bring; null if it went wrong, or there is none.</summary>
    static JsonObject? DataOf(JsonObject answer) => CloudFunction.IsOk(answer) ? answer["data"] as JsonObject : null;

    static bool Says(JsonObject answer, string message) => TextOf(answer["message"]) == message;

    static string TextOf(JsonNode? it) => it?.ToString() ?? "";

    static long LongOf(JsonNode? it) => long.TryParse(TextOf(it), CultureInfo.InvariantCulture, out long number) ? number : 0;

    static int IntOf(JsonNode? it) => int.TryParse(TextOf(it), CultureInfo.InvariantCulture, out int number) ? number : 0;

    static bool FlagOf(JsonNode? it) => bool.TryParse(TextOf(it), out bool flag) && flag;

    static FriendData ReadPlayer(JsonNode it, long onlineTime = 0) => new(
        TextOf(it["uid"]), TextOf(it["name"]), TextOf(it["image"]), IntOf(it["gender"]), IntOf(it["power"]), IntOf(it["star"]), LongOf(it["time"]), IntOf(it["likes"]), onlineTime);

    static TaskHelpData ReadHelp(JsonNode it) => new(TextOf(it["QuestID"]), LongOf(it["EndTime"]), HelpCompleted: false)
    {
        NeedCount = IntOf(it["NeedCount"]),
        TotalCount = IntOf(it["TotalCount"]),
        RewardGroupIndex = IntOf(it["RewardGroupIndex"]),
        FinishedRewardCount = IntOf(it["FinishedRewardCount"]),
        IsBuyVip = FlagOf(it["IsBuyVip"]),
    };
}
