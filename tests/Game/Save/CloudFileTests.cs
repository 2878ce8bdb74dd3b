/*
 * Checks what happens to data that comes back from the cloud: another player's card, and a full
 * set of save files. The card arrives through the SDK listener and is filed by its owner's id. The
 * save files are taken from a running game, which is then changed, so the amount of Emblems shows
 * which state is in force.
 */
using System.Text.Json;

namespace Corvalis.Brambleton.Tests;

public class CloudFileTests
{
    /// <summary>Another player's card is kept by his id, and changes nothing here.</summary>
    [Fact]
    public void SomebodyElsesCardIsHis()
    {
        FreshStatics.Restore();
        using LoggedErrors errors = [];
        var sdk = new ScriptedSdk();
        VantorSdk.Services = sdk;
        VantorSdk.Init();
        // The second request finds the first one still open and sends nothing.
        for (int i = 0; i < 2; i++) QVSaveLoad.RequestFirestoreSingleGameData("RankUserBaseData", "ada");
        Assert.Single(sdk.Calls, static call => call == "readFirestore RankUserBaseData ada");

        QVSaveLoad.InitFireStoreListener();
        VantorSdkListener.Receive("onFirestoreReadData", $"RankUserBaseData|{QVSyncObject.Of(new SaveData_EventRankUserBaseData { firebaseId = "ada" })}");
        Assert.Equal(["ada"], QVSaveLoad.RequestedSingleGameDataDic["RankUserBaseData"].Keys);
        // The answer closes the request, so the card could be asked for again.
        Assert.False(QVSaveLoad.CheckHasRequestingSingleGameData("RankUserBaseData", "ada"));
        Assert.Empty(errors);
    }

    /// <summary>A garden without its creatures is none. A whole one goes on at once.</summary>
    [Fact]
    public void OnlyAWholeGardenTakesOver()
    {
        using var game = new GameRun();
        game.Enter();
        Currencies.SetCurrencyAmount(CurrencyID.Emblems, 77, allowOverflowOfCap: true);
        // The files must be read after this save, and before the amount changes to 5, or they
        // wouldn't hold the 77.
        Game.SaveCurrentSceneAndPlayerData();
        Dictionary<string, string> files = QVSyncManager.ProtectedFiles.ToDictionary(static file => file,
            static file => QVSaveLoad.Compress(System.Text.Encoding.UTF8.GetString(QVSyncManager.Instance!.ReadTexts([file])[file])));
        Currencies.SetCurrencyAmount(CurrencyID.Emblems, 5, allowOverflowOfCap: true);

        // One file is missing, so the whole set is refused and the running game keeps its 5.
        Assert.False(QVSaveLoad.ReplaceLocalBinarySaveFilesWithCloudData(JsonSerializer.Serialize(files.Skip(1).ToDictionary())));
        Assert.Equal(5, Currencies.Emblems);
        Assert.True(QVSaveLoad.ReplaceLocalBinarySaveFilesWithCloudData(JsonSerializer.Serialize(files)));
        // The replaced files only show once the game has loaded again, which takes some frames.
        game.Until(static () => Game.IsPlayable);
        Assert.Equal(77, Currencies.Emblems);
    }
}
