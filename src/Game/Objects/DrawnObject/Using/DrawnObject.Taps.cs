namespace Corvalis.Brambleton;

/// <summary>What a tap on it does.</summary>
public partial class DrawnObject
{
    /// <summary>So soon after a tap that did something, a double tap calls no creature.</summary>
    const float k_secondsTimeoutAfterTapToActivateBeforeDoubleTapSendsDragon = 2.5f;

    public int m_tapsLeft;
    public int m_startingTaps;

    /// <summary>What it costs to open it has been paid. Saved.</summary>
    public bool m_onTapCostPaid;

    /// <summary>The player has watched what opens a timed chest.</summary>
    public bool m_ConfirmVideoChestTapped;

    public Timer? m_autoTapTimer;
    public Timer? m_tapRechargeTimer;

    /// <summary>The last tap that did something.</summary>
    public TimeStamp? m_tapToSendDragonTimeStamp;

    /// <summary>The sound of a tap, if it has its own.</summary>
    public string? OnTapAudioOverride;

    /// <summary>Called when a lesson has seen enough taps.</summary>
    public Action? tutorTapAction;

    public int tutorNeedTapCount = 1;
    public Action? tutorDoubleTapAction;

    /// <summary>A tap only opens its bubble, so a double tap is for the creatures.</summary>
    bool IsWorkedOnAfterTap => Definition.IsLeafActivityBuild || HasCategory(CategoryID.Honeydew);

    public bool HasTapsAvailable => m_tapsLeft > 0 || Definition.InfiniteTaps;

    public virtual void Tapped()
    {
        bool isStuckInPuzzle = Game.InAnEventArea_Type2_ScorePuzzle && GetPrefabName() != "ScorePuzzle_Generator" && m_metaCell is { Anchor.IsSticky: true };
        if (!Idle || isStuckInPuzzle || UIManager.IsPacking || Game.Place.SavesFromTap(this)) return;
        if (Definition.ConfirmOnTap && Game.TapConfirmSettingOn) ShowConfirmationPopup();
        else ConfirmedTap();
    }

    /// <summary>The tap, when the player has said yes if he was asked.</summary>
    public void ConfirmedTap()
    {
        TriggerTapBehavior();
        if (Definition.DragonBreakable && AvailableForGeneralUse()) Monster.TrySendAttackerToTarget(this);
        if (Definition.TapBehavior is null) Monster.TellIfResting(this);
        TryRemoveTapArrow();
        UpdateEverTapped();
    }

    /// <summary>Comes after the tap that it began with: what that has opened gives once more, anything else gets a creature to work on it.</summary>
    public virtual void DoubleTapped()
    {
        if (UIManager.IsPacking) return;
        if (!Definition.ConfirmOnTap)
        {
            TriggerTapBehavior();
            if (Definition.IsLeafActivityObject && FogMap.IsLeafFogGone) return;
            bool hasJustActed = m_tapToSendDragonTimeStamp is { } last
                && TimeStamp.GetElapsedSecondsSince(last) <= k_secondsTimeoutAfterTapToActivateBeforeDoubleTapSendsDragon;
            if (!hasJustActed) Monster.TrySendDragonToInteractWithTarget_FromDoubleTap(this);
        }
        if (Game.InAHomeArea && !TryRun(ref tutorDoubleTapAction)) TellLessonOfTap();
    }

    /// <summary>Does once what a tap on this kind does. Since the player was asked, or since his first tap, a merge or his purse may have taken it: there it counts already.</summary>
    public void TriggerTapBehavior()
    {
        if (Idle && !Game.Place.TryEmpty(this)) DoWhatTapsDo();
        if (!Game.InAHomeArea) return;
        tutorNeedTapCount--;
        if (tutorNeedTapCount > 0 || !TryRun(ref tutorTapAction)) TellLessonOfTap();
    }

    void DoWhatTapsDo()
    {
        if (Definition.TapBehavior is not { } behavior)
        {
            TappedObjectAction();
            return;
        }
        bool acts = HasTapsAvailable;
        behavior.ActivateTapBehavior(this);
        if (acts && !IsWorkedOnAfterTap) m_tapToSendDragonTimeStamp = TimeStamp.Current;
    }

    public void TryReplenishTap()
    {
        if (m_tapsLeft >= m_startingTaps) return;
        m_tapsLeft++;
        if (m_tapVisualizer) m_tapVisualizer.TapAmountChanged();
        TryAddTapParticle();
        TryAddTapArrow();
        RefreshShrinkScaleFromTapOrHarvest();
    }

    /// <summary>At home, treasure has to be paid for, and timed chests ask for something, too.</summary>
    public bool OnTapRequiresPayment() =>
        Game.InAHomeArea
        && ((HasCategory(CategoryID.TreasureChests) && !m_onTapCostPaid) || (HasCategory(CategoryID.TimedChests) && !m_ConfirmVideoChestTapped));

    /// <summary>Some things are gone once they are tapped, so they ask first. One that is caught in the air flies to its place, and would leave the question behind.</summary>
    public void ShowConfirmationPopup()
    {
        if (m_metaCell is not null || !RequiresCellPlacement) Component_ConfirmButton.ShowOver(this);
    }

    internal void EndTutorTaps() => TryRun(ref tutorTapAction);

    public void SetTutorTapAction(Action? action, int tapsNeeded = 1) => (tutorTapAction, tutorNeedTapCount) = (action, tapsNeeded);

    public void SetTutorDoubleTapAction(Action? action) => tutorDoubleTapAction = action;

    /// <summary>Places what a tap on its owner has just brought out: beside others of its chain, if it can.</summary>
    /// <param name="place">Where it has to go, if that matters.</param>
    public void PositionTapSpawn(DrawnObject owner, float delay = 0, Action? callback = null, MetaCell? place = null)
    {
        SetRootPosition(Definition.SpawnAtSpawnersRoot ? owner.Position2D : owner.DrawnObjectPosition2D);
        place ??= FindPlaceForSpawn(owner);
        if (place is null)
        {
            Globals.SwoopDropToFreeMetaCell(this);
            return;
        }
        OccupyMetaCell(place);
        TrySwitchToJumping(delay, callback);
        CameraManager.Instance.GlanceAfter(place.Center);
    }

    /// <summary>New things join their kin, as far as one sees them there. In a lesson they stay where there is light.</summary>
    MetaCell? FindPlaceForSpawn(DrawnObject owner)
    {
        if (UI_TutorManager.IsTutoring && owner.m_metaCell is { } source) return FindRoomNear(source);
        return GetPrefabName() == BirthdayCandle
            ? Board.Instance.GetFarmTownEmptyMetaCellWithSameDef(Definition, Position2D)
            : Board.Instance.GetFarmTownEmptyMetaCellByMatchDefinitionInScreen(Definition, Position2D, cellRadius: -1);
    }

    public virtual string GetDescriptionForInfoBar() => Definition.DescriptionShort_Base;

    /// <summary>A tap on what has no tap behaviour; buildings of the island have one of their own.</summary>
    public virtual void TappedObjectAction() { }

    /// <summary>Runs an action once.</summary>
    static bool TryRun(ref Action? action)
    {
        if (action is not { } once) return false;
        action = null;
        once();
        return true;
    }

    void TellLessonOfTap()
    {
        bool isWaitedFor = (UI_TutorManager.currentTutorStep, GetPrefabName()) is
            (TutorStep.SD_TapBall, "Life_Orb_1_Root") or (TutorStep.Tip_TapCoin, "Magic_Coin_1_Root");
        if (isWaitedFor) UI_TutorManager.GoNextTutor();
    }
}
