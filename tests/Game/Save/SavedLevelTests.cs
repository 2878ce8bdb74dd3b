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

    [Fact]
    public void ThePurseComesBackAndIsFilledOnlyOnce()
    {
        using (new HeadlessGame(".", _folder.Path))
        {
            Currencies.SetBaseCurrencyCaps(CurrencyID.Emblems, 300);
            Currencies.Credit(CurrencyID.Emblems, 250);
            Currencies.Charge(CurrencyID.Stone, 12);
            Currencies.s_nextEnergyTime = new(1234UL);
            QVSaveLoad.AutoSaveLevel();
        }
        using var later = new HeadlessGame(".", _folder.Path);
        Assert.Equal((250, 300, 18), (Currencies.Emblems, Currencies.GetBaseCurrencyCaps(CurrencyID.Emblems), Currencies.Stone));
        Assert.Equal(250, Currencies.currentShowCountDict[CurrencyID.Emblems]);
        Assert.Equal(1234UL, Currencies.s_nextEnergyTime!.GetSaveDataObject().m_timestamp);
    }

    [Fact]
    public void AGameThatIsGivenUpLeavesNothingToTheNextOne()
    {
        using var game = new HeadlessGame(".", _folder.Path);
        Currencies.SetBaseCurrencyCaps(CurrencyID.Emblems, 300);
        Currencies.Credit(CurrencyID.Emblems, 250);
        PermaCostIncManager.ItemPurchasedWithIncrementTag("house", 5);
        QVSaveLoad.AutoSaveLevel();

        SaveLoad.DELETE_ALL_SAVES_CONFIRMED();
        Assert.Equal((0, 30), (Currencies.Emblems, Currencies.Stone));
        Assert.Equal(0, PermaCostIncManager.GetIncrementValue("house"));
        Assert.False(QVSaveLoad.HasGameData("Test"));
    }

    string Play(string map, Action<HeadlessGame> play)
    {
        using var game = new HeadlessGame(map, _folder.Path);
        play(game);
        QVSaveLoad.AutoSaveLevel();
        return game.Board;
    }
}
