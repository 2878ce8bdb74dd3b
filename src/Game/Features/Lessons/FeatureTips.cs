using static Corvalis.Brambleton.TutorStep;

namespace Corvalis.Brambleton;

/// <summary>Much of the game opens with the creatures' power. The player is told of it when there is a moment for it.</summary>
static class FeatureTips
{
    /// <summary>Just after his arrival, the power is only being counted up.</summary>
    const double SecondsOfArrival = 5;

    const int EnergyForIsland = 100;

    /// <summary>Called when the power has changed.</summary>
    public static void Offer()
    {
        if (!Game.InAHomeArea || !CommonUISystem.Exists || Clock.Uptime <= CommonUISystem.Instance.EnterLevelTimer + SecondsOfArrival) return;
        if (EventLevelConfig.CheckEventOpened()) TellOf(Tip_Event_Festival);
        if (ForestManager.CheckForestOpen()) TellOf(Tip_Forest);
        CommonUISystem.Instance.mainPanel.UpdateFrienState();
        if (Board.Instance.GetFogArea(FogGroupID.Z3)) TellOfIsland();
    }

    /// <summary>First there is only a fog that creaks, then a ship in need of a wheel, and then one that can sail.</summary>
    /// <returns>Whether that has the player's attention now.</returns>
    public static bool TellOfIsland()
    {
        if (Board.Instance.GetFogArea(FogGroupID.Z3))
        {
            if (DrawnObject.TotalDragonPower < DemonIslandManager.openPowerNeeded || !UI_TutorManager.GetTutorState(Tip_DemonIsland1)) return false;
            Prefs.SetInt(Consts.DIM_CompleteDragonPower, 1);
            TellOf(Tip_DemonIsland1, OpenIsland);
            return true;
        }
        var next = UI_TutorManager.GetTutorState(Tip_DemonIsland2) ? Tip_DemonIsland2 : Tip_DemonIsland3;
        if (next == Tip_DemonIsland2 && Board.Instance.StartLand().Count == 0) return false;
        TellOf(next);
        return UI_TutorManager.GetTutorState(next);
    }

    /// <summary>Called when they may come into play.</summary>
    public static void TellOfFriends()
    {
        if (Game.InAHomeArea) TellOf(Tip_Friend, static () => QVAnalyticsHelper.TrackItems("friends_system", "unlock_friends", 1));
    }

    /// <param name="first">Done right before the lesson begins.</param>
    internal static void TellOf(TutorStep lesson, Action? first = null)
    {
        if (!UI_TutorManager.GetTutorState(lesson)) return;
        Game.WhenNothingShows(() =>
        {
            if (!UI_TutorManager.GetTutorState(lesson) || !Game.InAHomeArea || Game.GameState != GameStateID.InLevel || UI_TutorManager.IsTutoring) return;
            first?.Invoke();
            UI_TutorManager.RunTutorWithTutorStep(lesson);
        });
    }

    /// <summary>Who goes there for the first time begins rested.</summary>
    static void OpenIsland()
    {
        if (Currencies.GetCurrencyCaps(CurrencyID.IslandEnergy) <= 4)
            Currencies.UpdateCurrencyCap(CurrencyID.IslandEnergy, EnergyForIsland, decreaseCurrencyIfCapSinksBelowIt: false);
        Currencies.Fill(CurrencyID.IslandEnergy);
        UIManager.Instance.ClearHomeWaitingAction();
    }
}
