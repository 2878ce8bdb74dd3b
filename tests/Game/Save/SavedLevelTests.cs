namespace Corvalis.Brambleton.Tests;

/// <summary>A level comes back as the player left it.</summary>
public sealed class SavedLevelTests : IDisposable
{
    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Fact]
    public void WhatWasMergedIsStillMergedAfterARestart()
    {
        const string Map = """
            a.a..
            .A:..
            ..x..
            """;
        string played = Play(Map, static game =>
        {
            game.Drag((0, 2), (1, 2));
            game.Drag((2, 2), (4, 0));
        });
        Assert.NotEqual(Map, played);
        Assert.Equal(played, Play(Map, static _ => { }));
    }

    string Play(string map, Action<HeadlessGame> play)
    {
        using var game = new HeadlessGame(map, _folder.Path);
        play(game);
        QVSaveLoad.AutoSaveLevel();
        return game.Board;
    }
}
