namespace Corvalis.Brambleton;

/// <summary>The chain of treasures, some of them free.</summary>
public sealed class UI_EndlessTreasure_Btn : HudFeature
{
    [NotBuilt]
    public void CheckStats() { }
}
