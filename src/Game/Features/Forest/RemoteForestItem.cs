/*
 * Works out from the server's time and the forest event which state the card shows, which moment
 * it counts down to and which note stands on it.
 */
using static Corvalis.Brambleton.Engine.Tokens;
using static Corvalis.Brambleton.RemoteItemState;

namespace Corvalis.Brambleton;

/// <summary>The card of the forest, which opens for a few days each month.</summary>
public sealed class RemoteForestItem() : RemoteItem("1f333", Green)
{
    protected override void RefreshLevelInfo()
    {
        Title = Terms.Find("UI/Forest/Title");
        SetRemoteKey("Forest", picture: null);
        long now = LocalDB.GetServerSecTimeNow();
        if (!ForestManager.CheckForestOpen()) SetState(eComingsoon);
        else if (ForestManager.CurForestEvent is not { } forest || now < forest.noticeSecTime || now >= forest.endSecTime)
        {
            EndSecTime = ForestManager.NextOpening;
            SetState(eNone);
        }
        else if (!HasUpdate) CheckDownloadSize();
        else
        {
            // With notice at 100, start at 200 and end at 300, a time of 150 counts down to 200 as
            // eNotice, 200 already counts to 300 as eRun, and 300 is closed.
            bool isOpen = now >= forest.startSecTime;
            EndSecTime = isOpen ? forest.endSecTime : forest.startSecTime;
            SetState(isOpen ? eRun : eNotice);
        }
        // Runs after the state is settled. In a state other than these four, such as during a
        // download, Note is left as it was.
        if (RemoteState is eNotice or eRun or eNone or eComingsoon) Note = ForestManager.LacksPluck ? ForestManager.WhatItAsksFor : Terms.Find(RemoteState == eNone ? "UI/Forest/Closed" : "UI/Forest/Note");
    }

    protected override void Click_Enter() => UIManager.Instance.OpenUIPanel(UIPanel_Forest_Enter.Path, UILayer.Normal);

    protected override void Click_ComingSoon() => ForestManager.SayWhatItAsksFor();
}
