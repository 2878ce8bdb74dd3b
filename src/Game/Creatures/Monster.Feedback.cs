/*
 * Picks what an idle creature would do to the thing it is dragged over, and shows it by a
 * highlight, a harvest tip or both. Breaking is tried before building, and building before
 * harvesting. The tip and its target are kept between calls, so that staying over one thing
 * doesn't create the tip anew.
 */
using static Corvalis.Brambleton.AutonomyLevelID;

namespace Corvalis.Brambleton;

/// <summary>What the player is shown before he lets go: what it would do there, and how often.</summary>
public partial class Monster
{
    /// <summary>Over the thing that it is about to harvest.</summary>
    FloatingTips? _floatingTips;

    DrawnObject? _targetOfTips;

    public override bool UpdateDragTargetFeedback(DrawnObject? dropTarget)
    {
        if (MonsterState != MonsterStateID.Idle || !dropTarget || dropTarget.Definition is null) return HideFeedback(isHandled: false);
        if (dropTarget.Definition.DragonBreakable && dropTarget.AvailableForGeneralUse()) return ShowFeedback(dropTarget, "Script/ActionText_Destroy");
        if (dropTarget.Build_IsAvailable() || dropTarget.LeafBuildNeedActivate()) return ShowFeedback(dropTarget, "Script/ActionText_Build");

        // Full counts only while harvesting isn't possible; then the highlight goes and the tip
        // stays, yet the target counts as handled.
        bool isFull = dropTarget.HarvestAvailableButFull(UserDirected) && !dropTarget.Harvest_IsAvailable(UserDirected);
        if (!isFull && !dropTarget.Harvest_IsAvailable(UserDirected)) return HideFeedback(isHandled: false);
        // Where tips aren't allowed, the remembered target stays null, so the next call tries
        // again.
        if (_targetOfTips != dropTarget) ShowHarvestTip(dropTarget, isFull);
        return isFull
            ? HideFeedback(isHandled: true, keepTips: true)
            : ShowFeedback(dropTarget, "Script/ActionText_Harvest", hideText: _floatingTips, keepTips: true);
    }

    /// <summary>Over the target, unless a lesson talks.</summary>
    void ShowHarvestTip(DrawnObject target, bool isFull = false)
    {
        // Comes before the checks, so that an old tip goes even where no new one may follow.
        HideFloatingTips();
        if (PausedByGuide || !Game.Place.ShowsHarvestTips) return;
        _targetOfTips = target;
        _floatingTips = CreateHarvestTip(target, isEnabled: !isFull && target.Definition.HarvestSeconds > 0, isFull);
    }

    void HideFloatingTips()
    {
        if (_floatingTips) _floatingTips.SceneObject.Destroy();
        (_floatingTips, _targetOfTips) = (null, null);
    }

    /// <summary>
    /// The number is the charges left if enabled; else the seconds of rest, rounded up, so 2.3
    /// gives 3; without a running timer, -1.
    /// </summary>
    static FloatingTips? CreateHarvestTip(DrawnObject target, bool isEnabled, bool isFull) => FloatingTips.CreateInfoTips(
        "Prefabs/Plume/InWorld/WorldUI_ItemCollect_Popup", target.PositionTopCenter, isEnabled,
        isEnabled ? target.m_harvestChargesLeft : target.m_harvestTimeoutTimer is { Going: true } rest ? (int)MathF.Ceiling(rest.TimeLeft) : -1, isFull, target.ReasonToWait);

    bool ShowFeedback(DrawnObject target, string term, bool hideText = false, bool keepTips = false)
    {
        if (!keepTips) HideFloatingTips();
        ClearLabel();
        ShowDropTargetHighlight(target, ScriptLocalization.Get(term), hideText);
        return true;
    }

    /// <param name="isHandled">Whether something else is shown in its place.</param>
    bool HideFeedback(bool isHandled, bool keepTips = false)
    {
        if (!keepTips) HideFloatingTips();
        HideDropTargetHighlightAndInfo();
        return isHandled;
    }
}
