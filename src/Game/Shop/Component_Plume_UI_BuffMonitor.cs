namespace Corvalis.Brambleton;

/// <summary>The magic that works just now, and how long it lasts.</summary>
public sealed class Component_Plume_UI_BuffMonitor() : HudFeature(HudGroup.Tallies, order: 50)
{
    public override void OnPlaceReady() => CheckStatus();

    [NotBuilt]
    public void CheckStatus() { }

    /// <summary>Whether today's celebration goes on just now, at home, and brings this.</summary>
    [NotBuilt]
    public static bool IsCelebrating(CelebrationBuff buff) => false;
}

/// <summary>What a day of celebration brings.</summary>
public enum CelebrationBuff
{
    None,
    CrazyMerge,
    FastHarvest,
    ElfSleep,
}

public sealed partial class UIPanel_MainPanel
{
    public Component_Plume_UI_BuffMonitor BuffMonitor { get; } = new();
}
