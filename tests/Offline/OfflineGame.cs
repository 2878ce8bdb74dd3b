using Corvalis.Brambleton.Offline;

namespace Corvalis.Brambleton.Tests;

/// <summary>A small board in the offline world. An error that nobody expected fails the test.</summary>
sealed class OfflineGame : IDisposable
{
    readonly HeadlessGame _game;

    /// <param name="folder">Where an earlier run may have left something.</param>
    public OfflineGame(string folder, bool isHome = true)
    {
        _game = new("...", folder, isHome);
        Clock.Set(new(2026, 3, 4, 5, 6, 7, TimeSpan.Zero));
        ScriptLocalization.Load("en");
        OfflineWorld.Open(folder, _ => { });
        VantorSdk.Init();
        Step();
    }

    public void Step(int frames = 60) => _game.Step(frames);

    public void Tap(string button)
    {
        var place = Interface.Find(button)!.PlaceOnScreen;
        Input.Press(place);
        Input.Release(place);
        Step();
    }

    public int TakeErrors() => _game.TakeErrors();

    public void Dispose() => _game.Dispose();
}
