namespace Corvalis.Brambleton;

/// <summary>Called whenever dew of the day may have come or gone. It has no button on the HUD: it waits at the fountain of the home camp.</summary>
public static class HUDButtonSpotManager
{
    public static void UpdateButtonVisibility()
    {
        if (Game.InHomeCampArea) Component_MonthlyCardGems.UpdateMonthlyGemsInCampFountain();
    }
}
