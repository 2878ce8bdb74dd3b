/*
 * Checks how a request to the game's server is worded, once with plain fields and once with a
 * single enciphered one. A scripted SDK supplies the settings and the cipher text, and Listener
 * takes the network's place and notes address and fields in their order. The SDK has to be set
 * before Init, and both it and the transport before the first request.
 */
namespace Corvalis.Brambleton.Tests;

public class RequestFramingTests
{
    [Fact]
    public void AQuestionAboutDataIsSignedAndCanBeEnciphered()
    {
        FreshStatics.Restore();
        var sdk = new ScriptedSdk { Answers = { ["getConfig"] = "x", ["encodeParams"] = "a+/b==" } };
        VantorSdk.Services = sdk;
        VantorSdk.Init();
        var server = new Listener();
        OrrinHttpHelper.Home = server;

        // The pair without a value is left out of the fields.
        OrrinCloud.Instance.AskForData(new(OrrinCloud.RequestCommand.GetFileUrl, "user", "device", 12), null, 5, new("key", "a"), new("none", null));
        OrrinCloud.Instance.AskForDataAES(new(OrrinCloud.RequestCommand.GetJsonData, "user", null, 12), 2, null, 5, new KeyValuePair<string, string?>("key", "a"));
        Assert.Equal(
            "/Upload/getFile app_id=x user_id=user uuid=device stamp=12 token=a67cd878c90680b782e90d91eaa49657 key=a version=x debug=test", server.Heard[0]);
        // The SDK's a+/b== travels as a-_b: plus and slash give way to signs that a URL can carry,
        // and the padding is dropped.
        Assert.Equal("/Gameappdata/hget app_id=x version=x user_id=user ciphertext=a-_b", server.Heard[1]);
        Assert.Contains("""encodeParams {"user_id":"user","uuid":null,"stamp":"12","token":"cd42be088f95158aefe73918c80e9d8c","key":"a","version":"x","v_api":"2"}""", sdk.Calls);
    }

    sealed class Listener : IWebTransport
    {
        public List<string> Heard { get; } = [];

        public Task<byte[]?> Send(WebRequest request)
        {
            Heard.Add($"{request.Url} {string.Join(' ', request.Fields!.Select(static field => $"{field.Key}={field.Value}"))}");
            return Task.FromResult<byte[]?>([]);
        }
    }
}
