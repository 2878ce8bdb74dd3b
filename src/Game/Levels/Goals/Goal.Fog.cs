namespace Corvalis.Brambleton;

/// <remarks>The island's fog is paid with island power; some of its land is bought.</remarks>
public sealed partial class Goal
{
    public bool IsIslandLandForSale => GoalType is GameActionTypeID.IslandPremiumLand1 or GameActionTypeID.IslandPremiumLand2
        or GameActionTypeID.IslandGemLand1 or GameActionTypeID.IslandGemLand2;

    public bool HasAnyIslandFogToUnLock
    {
        get
        {
            var area = FogArea;
            return area && area.ShouldBeUnlockable();
        }
    }

    /// <summary>Counts the power that the player has. Land that is bought asks for none.</summary>
    public void UpdateIslandFogsCount(bool isForSale)
    {
        bool wasEnough = TimesDoneEnough;
        TimesDoneSoFar = isForSale ? TimesToComplete : Math.Min(TimesToComplete, Currencies.IslandPower);
        if (isForSale) return;
        UpdateCountText();
        var area = FogArea;
        if (!TimesDoneEnough || wasEnough || !area) return;
        area.GoalComplete();
        Game.Place.OnGoalDone(this);
    }

    public void CheckIslandFogUnLock()
    {
        var area = FogArea;
        if (area) area.SetVisibilityFogAreaUpdate();
    }

    /// <param name="check">Whether land that is bought is left as it is.</param>
    public void UpdateIslandFogLockIcon(bool check)
    {
        var area = FogArea;
        if (area && !(check && area.IsAnyIslandPremiumType)) area.UpdateIconAndTextColor();
    }
}
