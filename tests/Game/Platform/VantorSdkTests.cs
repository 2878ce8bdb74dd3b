/*
 * Checks the bridge between the game and the publisher's SDK in both directions. Calls go through
 * VantorSdk to whatever Services holds, here nothing, a recorder or an SDK that throws. Answers
 * come in by name and text through VantorSdkListener.Post, wait for the frame loop and are then
 * raised as events. Services has to be set before Init, and listeners before the frames that
 * deliver.
 */
using static Corvalis.Brambleton.VantorSdk;

namespace Corvalis.Brambleton.Tests;

public sealed class VantorSdkTests : IDisposable
{
    readonly ScriptedSdk _sdk = new();
    readonly LoggedErrors _errors;

    public VantorSdkTests()
    {
        FreshStatics.Restore();
        _errors = [];
    }

    public void Dispose() => _errors.Dispose();

    [Fact]
    public void WithoutServicesAnswersAreEmpty()
    {
        // No Services are set here, so each question is met with a value the game can go on with,
        // and no error is logged.
        Init();
        Assert.Equal(("", "{}", 0, false), (GetConfig(9), GetPaymentDatas(), GetRemoteConfigInt("x"), HasRewardAd()));
        ShowProgressBar();
        HideProgressBar();
        Assert.Empty(_errors);
    }

    [Fact]
    public void ServicesThatFailToStartAreLeftAlone()
    {
        Services = new BrokenSdk();
        Init();
        // The exception is caught within Init and logged once. The question below then gets the
        // same answer as without any services.
        Assert.Single(_errors);
        Assert.Equal("", GetConfig(9));
    }

    /// <summary>Seconds between an advert, the pause and the return.</summary>
    [Theory]
    [InlineData(.5, 61, "")]
    [InlineData(5, 61, "showFullAd default")]
    [InlineData(5, 59, "")]
    public void WhoWasAwayForLongIsGreetedOnce(double beforePause, double pause, string expected)
    {
        Services = _sdk;
        Init();
        BACK_HOME_AD_ENABLE = true;
        InitBackHomeAd("default", 60_000);
        ShowRewardAd("Energy", 1);
        Clock.Step(beforePause);
        OnPause();
        Clock.Step(pause);
        OnResume();
        // A second return without a pause in between must not bring a second advert.
        OnResume();
        Assert.Equal(expected, string.Join(", ", _sdk.Calls.Where(call => call.StartsWith("showFullAd"))));
    }

    /// <summary>
    /// The text is split at bars, and the order differs by callback: onReceiveReward has result, id
    /// and tag, onAdShow kind and tag, adLoaded tag and kind. A payload is cut off at the first bar
    /// only, so it may hold bars itself. In onReceiveReward 0 is success and 1 is failure. Missing
    /// parts are filled in, as with -1 and Default, but a payment whose id is no number is an error
    /// and reaches no listener.
    /// </summary>
    [Theory]
    [InlineData("onPaymentSuccess", "12", "pay Success 12")]
    [InlineData("onPaymentSuccessWithPayload", """1041|{"a":"b|c"}""", """payload Success 1041 {"a":"b|c"}""")]
    [InlineData("onPaymentSuccessWithPayload", "x|{}", "error")]
    [InlineData("onPaymentFail", "12", "pay Failed 12, payload Failed 12 ")]
    [InlineData("onPaymentCanceled", "many", "error")]
    [InlineData("onReceiveReward", "0|1|Energy", "ad RewardAdShowFinished 1 Energy 2")]
    [InlineData("onReceiveReward", "1|1|Energy", "ad RewardAdShowFailed 1 Energy 2")]
    [InlineData("onReceiveReward", "", "ad RewardAdShowFailed -1 Default 2")]
    [InlineData("onAdShow", "2|Energy", "ad RewardAdShown -1 Energy 2")]
    [InlineData("onAdShow", "9|Energy", "ad FullAdShown -1 Energy 9")]
    [InlineData("onAdShow", "", "ad FullAdShown -1 Default 1")]
    [InlineData("adLoaded", "Energy|4", "ad AdLoadCompleted -1 Energy 4")]
    [InlineData("onLoginGoogleFailure", "", "google LoginFailed ")]
    [InlineData("onUpdateLeaderBoard", "b|0", "board UpdateLeaderBoardSuccess b")]
    [InlineData("onUpdateLeaderBoard", "b", "board UpdateLeaderBoardFailed -1")]
    [InlineData("onReceiveLoginResult", "1", "sns LoginFailed 0")]
    [InlineData("onReceiveChallengeResult", "3", "sns ChallengeSuccess 3")]
    [InlineData("onCloudFunctionResult", "f|{}", "function f|{}")]
    [InlineData("onNothing", "", "error")]
    public void EachAnswerFindsItsListeners(string callback, string text, string expected)
    {
        var heard = new List<string>();
        VantorSdkListener.OnPaymentEvent += (result, id) => heard.Add($"pay {result} {id}");
        VantorSdkListener.OnPaymentWithPayloadEvent += (result, id, payload) => heard.Add($"payload {result} {id} {payload}");
        VantorSdkListener.OnAdEvent += (type, id, tag, kind) => heard.Add($"ad {type} {id} {tag} {kind}");
        VantorSdkListener.OnLoginGoogleEvent += (type, id) => heard.Add($"google {type} {id}");
        VantorSdkListener.OnUpdateLeaderBoardEvent += (type, id) => heard.Add($"board {type} {id}");
        VantorSdkListener.OnSNSEvent += (type, value) => heard.Add($"sns {type} {value}");
        VantorSdkListener.OnCloudFunctionResult += answer => heard.Add($"function {answer}");
        Services = _sdk;
        Init();
        VantorSdkListener.Post(callback, text);
        // Post only puts the answer in a queue; listeners are called from the frame loop, never
        // within Post.
        Assert.Empty(heard);
        FrameLoop.Step();
        FrameLoop.Step();
        // Logged errors join the list, so a case also fails when an event comes with an error it
        // doesn't expect.
        heard.AddRange(_errors.Select(_ => "error"));
        Assert.Equal(expected, string.Join(", ", heard));
    }

    [Fact]
    public void APaymentWaitsUntilSomebodyListens()
    {
        var heard = new List<string>();
        Services = _sdk;
        Init();
        VantorSdkListener.Post("onPaymentSuccess", "12");
        VantorSdkListener.Post("onPaymentSuccessWithPayload", "1041|{}");
        // Nobody listens yet, so this round must not use up either payment. Each later round hands
        // out just the one whose event has found a listener.
        Ask();
        VantorSdkListener.OnPaymentEvent += (_, id) => heard.Add($"{id}");
        Ask();
        VantorSdkListener.OnPaymentWithPayloadEvent += (_, id, payload) => heard.Add($"{id} {payload}");
        Ask();
        // Asked once more to show that a delivered payment doesn't come twice.
        Ask();
        Assert.Equal(["12", "1041 {}"], heard);

        static void Ask()
        {
            // The answer doesn't matter here; the call is made for the waiting payments, which
            // then need frames to arrive.
            HasPaid(-1);
            FrameLoop.Step();
            FrameLoop.Step();
        }
    }

    sealed class BrokenSdk : IPublisherSdk
    {
        public object? Call(string method, params object?[] arguments) => throw new NotSupportedException();
    }
}
