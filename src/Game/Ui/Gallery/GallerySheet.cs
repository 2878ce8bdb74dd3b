/*
 * Shows a sheet with three tabs that ignore being picked and seven sample cards to scroll through,
 * whose buttons just close the panel in front.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;
using static Corvalis.Brambleton.Shells;

namespace Corvalis.Brambleton;

/// <summary>A shop without a till, to see how a page with tabs looks.</summary>
[Panel(Path)]
sealed class GallerySheet : PopupUIBase
{
    public const string Path = "Gallery/Sheet";

    public GallerySheet() => Sheet(
        Tabs(static _ => { }, new("23f0", "UI/Gallery/Today"), new("1f95a~190", "UI/Gallery/Eggs"), new("1f3e1", "UI/Gallery/Houses")),
        Scroll(length: float.PositiveInfinity, across: true, content: Row(Gap, [Space(Gap), .. Enumerable.Range(0, 7).Select(Ware), Space(Gap)])),
        CloseFront);

    /// <summary>
    /// Index 3 is odd, so it gives a yellow card with the picture "1f95a~150".
    /// </summary>
    static Widget Ware(int index) => index % 2 == 0
        ? Card("UI/Gallery/Egg", "UI/Gallery/EggNote", $"1f95a~{index * 50}", Violet, Button(Yellow, "12", CloseFront, icon: "1f4a7"))
        : Card("UI/Gallery/Egg", "UI/Gallery/EggNote", $"1f95a~{index * 50}", Yellow, Button(Green, "70", CloseFront, icon: "1fa99"));

    /// <summary>
    /// Ware is static and has no panel at hand, so this asks for the one shown last.
    /// </summary>
    static void CloseFront() => UIManager.Instance.CloseUIPanel(UIManager.GetLastShowingUI());
}
