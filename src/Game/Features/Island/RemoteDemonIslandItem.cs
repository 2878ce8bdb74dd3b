/*
 * Shows the island in the hub and takes the player there. A refresh loads the island's data, then
 * either checks the download, shows the card as running with its news, or names the power that is
 * still needed. A tap on the running card goes through Enter, which stays at the wreck while that
 * lesson is pending and otherwise leaves for the island level.
 */
using static Corvalis.Brambleton.Engine.Tokens;
using static Corvalis.Brambleton.RemoteItemState;

namespace Corvalis.Brambleton;

/// <summary>The island's card in the hub. It stays: first it says what the island asks for, then how it is getting on there.</summary>
public sealed class RemoteDemonIslandItem() : RemoteItem("1f3dd-fe0f", Blue)
{
    protected override void RefreshLevelInfo()
    {
        Title = Terms.Find("UI/Event/Island");
        SetRemoteKey("DemonIsland", picture: null);
        DemonIslandManager.LoadData();
        // Without the update neither state below is set, and whether the island is open is not
        // asked.
        if (!HasUpdate) CheckDownloadSize();
        else if (DemonIslandManager.IsOpen)
        {
            SetState(eRun);
            (Note, Way.IsFocused) = (News, DemonIslandManager.IsNew);
        }
        else
        {
            SetState(eComingsoon);
            Note = Terms.Say("UI/Event/Island/Closed", UIPanel_MainPanel.HomePower, DemonIslandManager.openPowerNeeded);
        }
    }

    protected override void Click_Enter() => Enter();

    protected override void Click_ComingSoon() => ShowWhatOpensIt();

    /// <summary>Goes there, or to its ship as long as that wants mending.</summary>
    public static void Enter()
    {
        // Nothing below this block runs while the step is pending, so the player can't reach the
        // island before the wreck's lesson is done.
        if (UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland2))
        {
            if (Game.InHomeCampArea) UIManager.Instance.CloseAllUI();
            // Where the wreck can't be shown, a floating hint takes its place.
            if (!DemonIslandManager.TryShowWreck()) UIManager.ShowUIFloatingText(Terms.Find("UI/DemonIsland/ShipTeachTips"));
            return;
        }
        UI_TutorManager.MarkDone(TutorStep.Tip_DemonIsland3);
        QVAnalyticsHelper.StartInIslandTime();
        LocalDB.RememberHome();
        UIManager.Instance.CloseAllUI();
        LevelManager.EnterIslandLevel();
    }

    public static void ShowWhatOpensIt() => UIManager.Instance.OpenUIPanel(UIPanel_DemonIslandUnlock.Path, UILayer.Normal);

    /// <summary>
    /// The word is compared letter for letter: "fialed" is tracked as "download_failed", while
    /// "start" would become "download_start".
    /// </summary>
    protected override void TrackDownload(string what) =>
        QVAnalyticsHelper.TrackItems("demonisland_download_data", what == "fialed" ? "download_failed" : $"download_{what}", 1);

    /// <summary>What waits there comes first. Otherwise it is the next mist.</summary>
    static string News
    {
        get
        {
            if (DemonIslandManager.HaveIslandRewardTip) return Terms.Find("UI/Event/Island/Prize");
            if (DemonIslandManager.FullIslandEnergy) return Terms.Find("UI/Event/Island/Tea");
            int power = Currencies.GetCurrencyAmount(CurrencyID.IslandPower);
            if (DemonIslandManager.NextMist is not { } mist) return Terms.Find("UI/Event/Island/Clear");
            if (mist.MissingPiece is { } piece) return Terms.Say("UI/DemonIsland/FogUnlockTip", piece.Name);
            // Reaching the count is enough: 30 of 50 shows both numbers, 50 of 50 says that it
            // will do.
            return power < mist.reachCount ? Terms.Say("UI/Event/Island/Mist", power, mist.reachCount) : Terms.Find("UI/Event/Island/Enough");
        }
    }
}

public sealed partial class UIPanel_EventEntrance
{
    /// <summary>The way there, for its lesson.</summary>
    public Widget Island => _cards.OfType<RemoteDemonIslandItem>().First().Way;
}
