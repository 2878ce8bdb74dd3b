/*
 * Makes two gift hints and pins them, together with a third, at the same spot of the HUD.
 */
using System.Diagnostics.CodeAnalysis;

namespace Corvalis.Brambleton;

/// <remarks>Pointers to gifts that wait outside the view.</remarks>
public sealed partial class UIPanel_MainPanel
{
    public Homeland_GiftHint Hint_DailyChest { get; private set; }
    public Homeland_GiftHint Hint_Leaf { get; private set; }

    [MemberNotNull(nameof(Hint_DailyChest), nameof(Hint_Leaf))]
    void BuildGiftHints()
    {
        // The condition is passed as a function, so it can be asked later than at building time.
        Pin(.5f, .5f, Hint_DailyChest = new("1f381", static () => QVDailyChestsManager.IsDailyChestUnlocked));
        // Only pinned here, so it has to exist before this method runs.
        Pin(.5f, .5f, Hint_Ballon);
        Pin(.5f, .5f, Hint_Leaf = new("1f341", static () => LeafTreeKeeper.HasBall));
    }
}
