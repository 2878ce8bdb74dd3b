namespace Corvalis.Brambleton;

/// <summary>The way into the pass of the week. It opens with the creatures' power.</summary>
public static partial class UI_MiniBattlePass_Btn
{
    [NotBuilt]
    public static void CheckStats(bool refresh) { }

    /// <summary>Points itself out to those who haven't been there.</summary>
    [NotBuilt]
    public static void UpdateFlash() { }
}
