using Corvalis.Brambleton.Offline;

namespace Corvalis.Brambleton.Tests;

/// <summary>A small board in the offline world. An error that nobody expected fails the test.</summary>
sealed class OfflineGame : IDisposable
{
    readonly HeadlessGame _game;

    /// <param name="folder">Where an earlier run may have left something.</param>
    /// <param name="isNew">Then the player has only just begun to save his pocket money.</param>
    /// <param name="around">Stands between the game and its world.</param>
    public OfflineGame(string folder, bool isHome = true, bool isNew = false, Func<IPublisherSdk, IPublisherSdk>? around = null)
    {
        _game = new("...", folder, isHome);
        Clock.Set(new(2026, 3, 4, 5, 6, 7, TimeSpan.Zero));
        ScriptLocalization.Load("en");
        if (!isNew) Savings.Inherit();
        OfflineWorld.Open(folder, _ => { });
        if (around is not null) VantorSdk.Services = around(VantorSdk.Services!);
        VantorSdk.Init();
        Step();
    }

    /// <summary>What the last window says.</summary>
    public string Words => string.Join('\n', UIManager.GetLastShowingUI()!.SceneObject.GetAll<UILabel>().Select(static label => label.Text));

    public void Step(int frames = 60) => _game.Step(frames);

    public void Until(Func<bool> isThere) => _game.Until(isThere);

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
