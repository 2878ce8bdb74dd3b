/*
 * Groups the player's eggs by prefab name and lights each group that is large enough to merge,
 * looking again from OnUpdate while _hasBeginner holds.
 */
using XUtils;

namespace Corvalis.Brambleton;

/// <remarks>Until a beginner has a few bramblings, eggs that could merge shine.</remarks>
public sealed partial class UI_TutorManager
{
    const int PowerOfBeginners = 3;

    bool _hasBeginner = true;

    void FlashEggs()
    {
        // Set before the loop, so the pass that first finds power 4 still takes the flashes off.
        _hasBeginner = DrawnObject.TotalDragonPower <= PowerOfBeginners;
        foreach (var alike in (Tools.GetDrawnObjectsByCategoryID(CategoryID.Eggs, OwnedOnly: true) ?? []).GroupBy(static egg => egg.GetPrefabName()))
            foreach (var egg in alike)
                if (_hasBeginner && alike.Count() >= (MergeRules.OnlyFives ? 5 : 3)) egg.AddFlashToPotentialMatchObject();
                else egg.RemoveFlashFromPotentialMatchObject();
    }
}
