/*
 * Plays the game several times on one temporary folder and checks when a copy of another town
 * brings up UIPanelCloudDataMismatch, and what his answer does. Runs share the folder, so whatever
 * one has saved or sent is there for the next. SharedGardenTests starts the runs, logs in, uploads
 * and answers. Each test first sends a copy, then changes the town here or replaces the copy in
 * the folder, and looks at whether the question comes. The list documents.json, read before and
 * after, tells whether anything was sent.
 */
using Corvalis.Brambleton.Offline;

namespace Corvalis.Brambleton.Tests;

/// <summary>The copy belongs to one town. Another one doesn't take its place unasked, whoever the player is logged in with.</summary>
public sealed class TwoTownsTests : IDisposable
{
    /// <summary>
    /// Emblems of the town in the copy and of the one on this machine. They differ, so the amount
    /// alone tells which town goes on.
    /// </summary>
    const int Old = 77, New = 5;

    readonly TemporaryFolder _folder = new();

    /// <summary>
    /// Single throws where there is no list or more than one, so this is only for after an upload,
    /// while one account has a folder.
    /// </summary>
    string List => Directory.GetFiles(_folder.Path, "documents.json", SearchOption.AllDirectories).Single();

    public void Dispose() => _folder.Dispose();

    /// <summary>He has begun anew where he had lived before.</summary>
    [Theory]
    [InlineData(true, true)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    [InlineData(false, false)]
    public void ThePlayerChoosesBetweenThem(bool hasName, bool isCloud)
    {
        using (var run = SharedGardenTests.Start(_folder.Path, now: null))
        {
            if (hasName) SharedGardenTests.LogIn(run);
            run.Until(static () => QVSaveLoad.HasAccount && !QVSaveLoad.firestoreDataUploading);
            Currencies.SetCurrencyAmount(CurrencyID.Emblems, Old, allowOverflowOfCap: true);
            foreach (string lesson in TapGuide.Memories) LocalDB.SetFlag(lesson, true);
            SharedGardenTests.Upload(run);
            // The lessons were known only while the copy was sent. It holds 77 emblems and all
            // lessons, the town here 5 and none.
            foreach (string lesson in TapGuide.Memories) LocalDB.SetFlag(lesson, false);
            Currencies.SetCurrencyAmount(CurrencyID.Emblems, New, allowOverflowOfCap: true);
            Prefs.SetString("Town", "new");
        }
        string before = File.ReadAllText(List);
        using (var run = SharedGardenTests.Start(_folder.Path, now: null))
        {
            run.Until(static () => UIManager.GetLastShowingUI() is UIPanelCloudDataMismatch { isShowUI: true });
            // While the question stands open, even a save that is asked for mustn't touch the
            // list.
            QVSaveLoad.AutoSaveLevel();
            run.Step(600);
            Assert.Equal(before, File.ReadAllText(List));
            // A task that only the town here has: with the copy, (77, false) is expected, without
            // it (5, true).
            UI_TutorManager.HasFirstTasks = true;
            NewTutorTaskSystem.AddNewTaskFromCoding("ElfHarvest");
            SharedGardenTests.Choose(run, isCloud);
            Assert.Equal((isCloud ? Old : New, !isCloud), (Currencies.Emblems, NewTutorTaskSystem.HasAnyTask));
            Assert.All(TapGuide.Memories, lesson => Assert.Equal(isCloud, LocalDB.GetFlag(lesson)));
            NewTutorTaskSystem.FinishAllNewTutorTask();
            // Now the copy is the town he has chosen, so the third run has nothing to ask.
            SharedGardenTests.Upload(run);
        }
        using var later = SharedGardenTests.Start(_folder.Path, now: null);
        later.Step(600);
        Assert.False(UIManager.GetLastShowingUI() is UIPanelCloudDataMismatch);
        Assert.Equal(isCloud ? Old : New, Currencies.Emblems);
    }

    /// <summary>On the other machine, he has said that the town there goes on.</summary>
    [Fact]
    public void OneThatHasComeMeanwhileStays()
    {
        using var run = SharedGardenTests.Start(_folder.Path, now: null);
        SharedGardenTests.LogIn(run);
        run.Until(static () => QVSaveLoad.HasAccount && !QVSaveLoad.firestoreDataUploading);
        SharedGardenTests.Upload(run);
        var other = SaveData_PlayerMetaData.GetSaveDataObject();
        // Only the town is changed; uuid and date stay as they are, so nothing else can be the
        // reason for the question.
        other.town = "another";
        SharedGardenTests.ReplaceDocument(Path.GetDirectoryName(List)!, QVSaveLoad.PlayerMetaDataFileName, $"{QVSyncObject.Of(other)}");
        string before = File.ReadAllText(List);

        QVSaveLoad.UploadAll();
        run.Until(static () => UIManager.GetLastShowingUI() is UIPanelCloudDataMismatch { isShowUI: true });
        Assert.Equal(before, File.ReadAllText(List));
        Assert.Null(QVSaveLoad.LatestCopy);
    }

    /// <summary>He closes the drawer, and opens it again. Only what he doesn't know yet is another town.</summary>
    [Theory]
    [InlineData("plays on", false)]
    [InlineData("keeps a copy in the other drawer", false)]
    [InlineData("takes a town out of the other drawer", true)]
    [InlineData("plays elsewhere", true)]
    public void TheDrawerStillHoldsHisTown(string meanwhile, bool isAsked)
    {
        using var run = SharedGardenTests.Start(_folder.Path, now: null);
        SharedGardenTests.LogIn(run);
        run.Until(static () => QVSaveLoad.HasAccount && !QVSaveLoad.firestoreDataUploading);
        SharedGardenTests.Upload(run);
        if (meanwhile == "plays elsewhere") SendFromElsewhere("google");
        SharedGardenTests.PressDrawer(run, "googleBtn", UserLoginState.Anonymous);
        SharedGardenTests.Upload(run);
        if (meanwhile.EndsWith("other drawer", StringComparison.Ordinal))
        {
            SharedGardenTests.PressDrawer(run, "fbBtn", UserLoginState.FB);
            run.Until(static () => QVSaveLoad.HasAccount && !QVSaveLoad.firestoreDataUploading);
            SharedGardenTests.Upload(run);
            // Both cases with the other drawer come here. In this one he takes a newer town from
            // it, and that isn't the one he left in the first.
            if (isAsked)
            {
                SendFromElsewhere("facebook");
                QVSaveLoad.UploadAll();
                SharedGardenTests.Choose(run, isCloud: true);
            }
            SharedGardenTests.PressDrawer(run, "fbBtn", UserLoginState.Anonymous);
        }
        SharedGardenTests.PressDrawer(run, "googleBtn", UserLoginState.Google);
        // That no question comes can't be waited for, so it gets a fixed time.
        run.Step(900);
        Assert.Equal(isAsked, UIManager.GetLastShowingUI() is UIPanelCloudDataMismatch);
        if (!isAsked) SharedGardenTests.Upload(run);
    }

    /// <summary>
    /// Puts a copy into the account's folder as another machine would: a foreign uuid, an hour
    /// later, with 77 coins.
    /// </summary>
    void SendFromElsewhere(string account)
    {
        var there = SaveData_PlayerMetaData.GetSaveDataObject();
        (there.uuid, there.utcDate, there.coinNum) = ("there", there.utcDate.AddHours(1), Old);
        SharedGardenTests.ReplaceDocument(_folder.File($"cloud/{account}"), QVSaveLoad.PlayerMetaDataFileName, $"{QVSyncObject.Of(there)}");
    }
}
