/*
 * Fills the card of an event or festival from its Feast. RefreshLevelInfo chooses between the
 * ranks of the last one, the current one and a plain card for what is to come. For the ranks,
 * RefreshRankState requests them once and comes back through ShowRank or ShowNothing, also after a
 * prize was claimed. The two classes at the end only supply the feast, the look and the panel to
 * enter.
 */
using static Corvalis.Brambleton.Engine.Tokens;
using static Corvalis.Brambleton.RemoteItemState;

namespace Corvalis.Brambleton;

/// <summary>The card of an event or a festival. For a day after its end, it shows the player's place and what it brings.</summary>
public abstract class FeastCard(Feast feast, string term, string picture, Tone tone) : RemoteItem(picture, tone)
{
    /// <summary>
    /// Set once the ranks have arrived, so that later refreshes show them without another request.
    /// </summary>
    bool _hasRanks;

    protected abstract string EnterPath { get; }

    protected override void RefreshLevelInfo()
    {
        feast.Check();
        Title = Terms.Find(term);
        if (feast.ShowsRanks)
        {
            Tell(feast.Last, feast.LastEnd);
            RefreshRankState();
        }
        else if (feast is { IsHis: true, Info: { } info })
        {
            Tell(info.EventId, info.EndSecTime);
            // Before the start the card counts down to the beginning, afterwards to the end.
            EndSecTime = feast.State == EventState.Notice ? info.StartSecTime : info.EndSecTime;
            if (feast.State == EventState.Notice) SetState(eNotice);
            else if (HasUpdate || feast.IsAtHand(info.EventId)) SetState(eRun);
            else CheckDownloadSize();
        }
        else ShowNothing();
    }

    protected override void Click_Enter() => UIManager.Instance.OpenUIPanel(EnterPath, UILayer.Normal);

    /// <summary>Whoever has his prize looks at the ranks.</summary>
    protected override void Click_GetReward()
    {
        // The refresh is passed along, so the card shows the prize as claimed once PrizeOfPlace
        // has become null.
        if (feast.PrizeOfPlace is { } owed) feast.ClaimRankReward(owed, RefreshRankState);
        else UIPanel_Common_EventLevelRank.OpenLast(feast);
    }

    void Tell(EventLevelID level, long end)
    {
        // A level without a theme gives null here, and the card gets neither sign nor tone from
        // it.
        var theme = EventTheme.All.GetValueOrDefault(level);
        SetRemoteKey($"{level}", theme?.Sign, theme?.Tone);
        Title = feast.TitleOf(level);
        feast.OnTold(level, end);
    }

    void RefreshRankState()
    {
        // This also runs as a callback, when the card may already be destroyed. ShowRank and
        // ShowNothing check the same.
        if (!this) return;
        if (_hasRanks) ShowRank();
        else if (feast.LastBoard == "") ShowNothing();
        else
        {
            StartWaitTiming();
            feast.RequestRanks(feast.Last, EventLevelInfo.KeyOf(feast.Last, feast.LastEnd), feast.LastBoard, ShowRank, ShowNothing);
        }
    }

    void ShowRank()
    {
        if (!this) return;
        _hasRanks = true;
        // A place for which there is no reward leaves the card as if nothing were on.
        if (feast.RewardOf(feast.Place) is not { } reward)
        {
            ShowNothing();
            return;
        }
        SetState(eRank);
        Note = Terms.Say("UI/Event/Card/Place", feast.Place);
        ShowPrizes(reward.goodsList, isClaimed: feast.PrizeOfPlace is null);
    }

    void ShowNothing()
    {
        if (!this) return;
        // Undoes what Tell has set, or the card would keep the key and the title of the feast it
        // showed before.
        ClearRemoteKey();
        Title = Terms.Find(term);
        SetState(eComingsoon);
    }
}

public sealed class RemoteEventItem() : FeastCard(Feast.Event, "UI/Event/TitleName1", "1f38a", Yellow)
{
    protected override string EnterPath => UIPanel_Common_EnterPanel.Path;
}

public sealed class RemoteFestivalItem() : FeastCard(Feast.Festival, "UI/Event/TitleName2", "1f389", Red)
{
    protected override string EnterPath => UIPanel_Common_EnterPanel.FestivalPath;
}
