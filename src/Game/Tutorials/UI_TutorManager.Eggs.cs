/*
 * Looks over the owned eggs on the board every half second and makes those flash that have enough
 * of their kind to merge. Nothing is touched during lessons, outside home areas or outside a
 * level.
 */
using XUtils;

namespace Corvalis.Brambleton;

/// <remarks>Until a beginner has a few bramblings, eggs that could merge shine.</remarks>
public sealed partial class UI_TutorManager
{
    const int PowerOfBeginners = 3;
    const double SecondsBetweenLooks = .5;

    static IEnumerator<Wait?> FlashEggs()
    {
        while (true)
        {
            yield return Wait.Seconds(SecondsBetweenLooks);
            if (!Game.IsLoaded || IsTutoring || !Game.InAHomeArea || Game.GameState != GameStateID.InLevel) continue;
            var eggs = Tools.GetDrawnObjectsByCategoryID(CategoryID.Eggs, OwnedOnly: true) ?? [];
            bool isBeginner = DrawnObject.TotalDragonPower <= PowerOfBeginners;
            foreach (var alike in eggs.GroupBy(static egg => egg.GetPrefabName()))
                foreach (var egg in alike)
                    if (isBeginner && alike.Count() >= (MergeRules.OnlyFives ? 5 : 3)) egg.AddFlashToPotentialMatchObject();
                    else egg.RemoveFlashFromPotentialMatchObject();
            // The last pass has just taken the flash from the eggs it found, so they don't go on
            // shining.
            if (!isBeginner) yield break;
        }
    }
}
