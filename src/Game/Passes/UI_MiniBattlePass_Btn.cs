namespace Corvalis.Brambleton;

/// <summary>The way into the pass of the week. It opens with the creatures' power.</summary>
public sealed class UI_MiniBattlePass_Btn : HudFeature
{
    [NotBuilt]
    public void CheckStats(bool refreshBar, bool updateNewComerData) { }

    /// <summary>Points itself out to those who haven't been there.</summary>
    [NotBuilt]
    public void UpdateFlash() { }
}
