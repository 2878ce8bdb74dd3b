using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The way to the store for dew from the hill with all levels. Whoever is new there isn't shown it.</summary>
public sealed class Component_Plume_WorldPremiumShortcut : UIAssembly
{
    const int k_LEVEL_STARS_TO_UNLOCK = 30;

    public Component_Plume_WorldPremiumShortcut() => Whole = Round(Paper, Icon("1f4a7", 56, 3), PremiumShopSystem.ShowPanel);

    public void CheckStats() => SceneObject.Active = PremiumShopSystem.IsPremiumShopActive && LevelDataManager.TotalLevelStarsEarned >= k_LEVEL_STARS_TO_UNLOCK;
}
