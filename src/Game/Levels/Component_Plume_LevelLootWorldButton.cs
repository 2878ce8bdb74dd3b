namespace Corvalis.Brambleton;

/// <summary>Tells in a level how many things wait at home.</summary>
public partial class Component_Plume_LevelLootWorldButton : Component
{
    /// <summary>Below 0 as long as nobody knows.</summary>
    public static int CurrentLevelRewardCount { get; set; } = -1;
}
