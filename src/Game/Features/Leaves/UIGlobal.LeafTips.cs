/*
 * Floats a red line of text just above a point in the world to say why leaves can't be had; the
 * public methods only choose the term.
 */
namespace Corvalis.Brambleton;

/// <remarks>What the leaves answer while they can't be had.</remarks>
public static partial class UIGlobal
{
    const float OverThePoint = 1.5f;

    /// <summary>
    /// A 1 or a 2 picks its own unlock text, and any other answer falls to the general one.
    /// </summary>
    public static void ShowLeafActivityNoOpenTip(Vector2 tipWorldPos) => ShowLeafTip(tipWorldPos, LeafActivityManager.isOnlyDragonPowerInsufficient() switch
    {
        1 => "ScreenUI/MapleForest/UnlockTips",
        2 => "ScreenUI/MapleForest/UnlockTips_Level",
        _ => "UI/NotOpenTips",
    });

    public static void ShowLeafActivityFinishTip(Vector2 tipWorldPos) => ShowLeafTip(tipWorldPos, "Dialogs/Maple_FullyUnlocked");

    static void ShowLeafTip(Vector2 place, string term) => FloatingText.Create(
        term, TextTypeID.LocKey, $"FloatingTextPro_InfoNormal_{InfoTextColorID.Red}", place + new Vector2(0, OverThePoint), 1, 0, 0, 1);
}
