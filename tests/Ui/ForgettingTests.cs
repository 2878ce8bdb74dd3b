/*
 * Plays the deletion of an account through the settings window, with Account in the place of the
 * publisher's cloud. Account notes which copies it is asked to delete and answers through
 * VantorSdkListener, or stays silent. The tests then compare those requests with the local saves
 * and the window in front, since local data may go only after the copies in the account. One test
 * leaves out the windows and calls ForgetEverything itself.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>How a player has everything deleted that the game knows of him.</summary>
public class ForgettingTests
{
    /// <param name="failures">How often the first copy can't be deleted.</param>
    /// <param name="isForgotten">Whether it works in the end.</param>
    [Theory]
    [InlineData(0, true)]
    [InlineData(2, true)]
    [InlineData(3, false)]
    public void NothingIsDeletedHereBeforeAllCopiesInTheAccountAreGone(int failures, bool isForgotten)
    {
        using var player = new Player();
        using var folder = new TemporaryFolder();
        // Usings end in reverse order, so the database is closed before its folder is deleted.
        using var saves = QVSyncManagerSQLite.Open(folder.Path);
        // Without something saved first, IsEmpty would be true at the end even if nothing had been
        // deleted.
        saves.ApplyActionToGameState(SyncType.Synchronous, new SyncAction_ReplaceFile(QVSaveLoad.SETTINGS, new SaveData_Settings()));
        var account = new Account { Failures = failures };
        VantorSdk.Services = account;
        VantorSdk.Init();

        AskToBeForgotten(player);
        player.Step(120);

        var copies = QVSaveLoad.GetAllSyncDataKeys(syncPlayerMetaData: true);
        // With two failures the first copy is asked for three times and then the others follow;
        // with three failures it is asked for three times and nothing else is touched.
        Assert.Equal(Enumerable.Repeat(copies[0], failures).Concat(isForgotten ? copies : []), account.Deleted);
        Assert.Equal((isForgotten, isForgotten, false), (saves.IsEmpty, account.IsForgotten, UIMostTopInteractiveMask.Instance.IsShowing));
        Assert.Equal(isForgotten ? "UIPanel_DeleteAccount_Notification" : "UIPanel_GenericPopup1", Player.Front);
        if (isForgotten) return;
        player.Tap("okButton");
        Assert.Equal("UIPanel_Setting", Player.Front); // the next try begins with the question that says what would stay
    }

    /// <summary>The player gets his game back, and hears of it.</summary>
    [Fact]
    public void ACloudThatSaysNothingHasFailed()
    {
        using var player = new Player();
        var account = new Account { IsSilent = true };
        VantorSdk.Services = account;
        VantorSdk.Init();
        AskToBeForgotten(player);
        Assert.True(UIMostTopInteractiveMask.Instance.IsShowing);
        // That is 31 seconds at 60 frames a second, long enough for three unanswered requests to
        // be given up.
        player.Step(31 * 60);
        Assert.Equal((3, false, "UIPanel_GenericPopup1"), (account.Deleted.Count, UIMostTopInteractiveMask.Instance.IsShowing, Player.Front));
    }

    [Fact]
    public void WhatTheGameWouldStillSaveIsNotWrittenAnyMore()
    {
        using var player = new Player();
        using var folder = new TemporaryFolder();
        using (var saves = QVSyncManagerSQLite.Open(folder.Path))
        {
            Prefs.SetInt("Cups", 3);
            saves.ForgetEverything();
            Prefs.SetInt("Cups", 4);
            QVSaveLoad.SaveSettings(new());
        }
        // Checked after the database is closed, so neither the late writes nor the closing itself
        // may leave a file behind.
        Assert.Empty(Directory.GetFileSystemEntries(folder.Path));
    }

    static void AskToBeForgotten(Player player)
    {
        ScriptLocalization.Load("en"); // the text has the number that is to be copied
        UIManager.Show(Modal_Settings.Path);
        player.Step();
        UIManager.GetLastShowingUI()!.SceneObject.GetAll<UIScroll>().First().Offset = 2000;
        player.Step();
        player.Tap("DeleteAccountBtn");
        player.Tap("RedBtn");
        player.Tap("inputTxt");
        // Joins the digits of the tip, so "Type 1234" would give "1234"; a further number in that
        // text would spoil the input.
        Input.Type(string.Concat(((UILabel)Player.Find("tipTxt")).Text.Where(char.IsDigit)));
        player.Step();
        // The place is taken once, before the first press, so the second press lands there even if
        // the button has gone by then. It must not start a second round of deletions.
        var button = Player.Find("normalConfirmBtn").PlaceOnScreen;
        for (int i = 0; i < 2; i++) // out of habit
        {
            Input.Press(button);
            Input.Release(button);
            player.Step(10);
        }
    }

    /// <summary>Keeps the copies, and answers like the publisher's cloud.</summary>
    sealed class Account : IPublisherSdk
    {
        public int Failures { get; set; }
        public bool IsSilent { get; init; }
        /// <summary>
        /// Holds requests, not successes: a copy whose deletion fails or gets no answer is listed
        /// too, once per attempt.
        /// </summary>
        public List<string> Deleted { get; } = [];
        public bool IsForgotten { get; private set; }

        public object? Call(string method, params object?[] arguments)
        {
            IsForgotten |= method == "forgetPlayer";
            if (method != "deleteFirestore") return method.StartsWith("get") ? "" : null;
            string name = (string)arguments[0]!;
            Deleted.Add(name);
            // Failures falls with each answer: from 2 it gives two failures, then successes, as it
            // goes on below zero. When silent, it isn't lowered.
            if (!IsSilent) VantorSdkListener.Post(Failures-- > 0 ? "onFirestoreDeleteFail" : "onFirestoreDeleteSuccess", name);
            return null;
        }
    }
}
