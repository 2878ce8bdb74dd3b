namespace Corvalis.Brambleton.Tests;

public sealed class CloudFunctionTests : IDisposable
{
    readonly HeadlessGame _game = new("...");

    public void Dispose() => _game.Dispose();

    /// <summary>Only an answer that says something ends the waiting; taken for a refusal, it would cost the player what he is owed.</summary>
    [Theory]
    [InlineData("gift|{ }", 0)]
    [InlineData("gift", 0)]
    [InlineData("Gift|{\"result\":\"ok\"}", 0)]
    [InlineData("gift|{\"result\":\"a|b\"}", 1)]
    public void AnEmptyAnswerIsNone(string answer, int count)
    {
        int heard = 0;
        CloudFunction.Call("gift", [], _ => heard++);
        CloudFunction.Take(answer);
        Assert.Equal(count, heard);
        CloudFunction.Take("gift|{\"result\":\"ok\"}");
        Assert.Equal(1, heard);
    }
}
