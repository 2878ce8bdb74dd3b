/*
 * Opens the hub of events without a network and follows the player through two retries and out
 * again.
 */
namespace Corvalis.Brambleton.Tests;

public sealed class HubTests : IDisposable
{
    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    /// <summary>The player hears of it after some seconds, may ask again, and gets away.</summary>
    [Fact]
    public void WithoutANetworkTheHubSaysSo()
    {
        const int Patience = 6 * 60;

        using var run = new GameRun(_folder.Path);
        run.Enter();
        var hub = UIManager.Instance.OpenUIPanel(UIPanel_EventEntrance.Path, UILayer.Normal);
        // Two rounds show that asking again leads back to the same hub, and that a further failure
        // is told in the same way.
        for (int i = 0; i < 2; i++)
        {
            run.Step(Patience);
            Assert.IsType<UIPanel_NoNet_Event>(UIManager.GetLastShowingUI());
            Assert.True(Interface.FindText("Nobody answers. Try again later. (1)"));
            Finger.Press("Again");
            run.Step(60);
            Assert.Same(hub, UIManager.GetLastShowingUI());
        }
        run.Step(Patience);
        UIManager.GetLastShowingUI()!.GoBack();
        run.Step(60);
        // Going back from the notice closes the hub beneath it, too.
        Assert.False(UIManager.HasUI);
    }
}
