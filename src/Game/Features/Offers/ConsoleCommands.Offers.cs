namespace Corvalis.Brambleton;

/// <remarks>Offers wait for the right day, and for a player who has seen something of the world.</remarks>
public static partial class ConsoleCommands
{
    /// <summary>As if he had just merged three of them.</summary>
    public static void OfferMoreOf(string creature) => UIPanel_ResourcePack.Open(creature, hasMergedFive: false);

    /// <summary>Wakes the offers that rest: coffee without end, and the basket to begin with.</summary>
    public static void WakeOffers()
    {
        var hud = CommonUISystem.Instance.mainPanel;
        LevelDataManager.LevelData[Consts.LEVEL_START_1]!.TimesWon = 1;
        hud.EnergyGiftBtn.ActivePopupCheck();
        hud.NewbieGiftBtn.ActivePopupCheck();
    }

    /// <summary>The player has lived through all that offers wait for.</summary>
    public static void MeetOffers()
    {
        UI_TutorManager.MarkDone(TutorStep.Tip_AllAsleep);
        LocalDB.isNewDay = false;
        LocalDB.SetFlag(Consts.ThreeDaysNewbie_CheckNewPlayerShouldShow, true);
        LevelDataManager.LevelData[Consts.LEVEL_START_1]!.TimesWon = 1;
        foreach (var offer in CommonUISystem.Instance.mainPanel.Features.OfType<OfferButton>().Where(static it => (it.Places & HudPlace.Home) != 0)) offer.OnPlaceReady();
    }
}
