using static Corvalis.Brambleton.AutonomyLevelID;

namespace Corvalis.Brambleton;

/// <summary>What the player sends it to do: by a drop, by a double tap, or by a tap on somebody to chase.</summary>
public partial class Monster
{
    const float ChanceOfAnswer = .05f;
    const float ChanceOfBattleCry = .15f;

    /// <summary>What the player has sent it to last.</summary>
    readonly DragonIntent m_userCampIntent = new();

    /// <summary>It rests for a moment yet, and whoever was sent there waits beside it.</summary>
    DrawnObject? _awaited;

    /// <summary>Once it isn't sent any more, it goes on with the like.</summary>
    public override void DroppedOnPotentialActionObject(DrawnObject? potentialTarget, bool showFeedbackTextIfAvailable = true)
    {
        if (MonsterState != MonsterStateID.Idle || !potentialTarget) return;
        _awaited = null;
        if (potentialTarget.Definition.DragonBreakable && potentialTarget.AvailableForGeneralUse())
        {
            GameActionHandler.RegisterAction(GameActionTypeID.DropDragonOn, potentialTarget);
            InitiatePlayerDirectedAttackOn(potentialTarget);
        }
        else if (HasWorkCapacityAvailable() || potentialTarget.HasCategory(CategoryID.Honeydew)) // it is there for the tired
        {
            if (TryWorkOn(potentialTarget)) PlayUserDirectedFeedback();
            else if (potentialTarget.m_harvestTimeoutTimer is { Going: true })
            {
                _awaited = potentialTarget;
                if (Game.Place.ShowsHarvestTips) TellResting(potentialTarget);
            }
        }
        else if (showFeedbackTextIfAvailable) TellTired();
    }

    public void PlayUserDirectedFeedback()
    {
        PlaySound(static audio => audio.SFX_MonsterUserDirectedActionDrop);
        if (Globals.Chance(ChanceOfAnswer)) Shouts.Shout(ShoutCategoryID.UserDirect, ShoutPrefabID.FloatingTextPro_ShoutYelloPurple, this);
    }

    public void InitiatePlayerDirectedAttackOn(DrawnObject target)
    {
        InitiateAttackOn(target);
        (AutonomyLevel, _awaited) = (UserDirected, null);
        if (Globals.Chance(ChanceOfBattleCry)) Shouts.Shout(ShoutCategoryID.BattleCry, ShoutPrefabID.FloatingTextPro_ShoutYelloPurple, this);
        var mark = Globals.CreateFromPrefab(PrefabDB.kPrefabName_GameObject_RedTarget);
        if (mark)
        {
            mark.Parent = target.m_localPositionAnimTarget;
            mark.LocalPosition = new(0, target.TopOverRoot / 2, -1);
        }
        target.PlaySound(static audio => audio.SFX_TargetEnemy);
        m_userCampIntent.Set(target, MonsterStateID.Attack);
    }

    /// <summary>Whoever is free comes first; then whoever was about something of his own. He has left off when he is found.</summary>
    public static Monster? FindAvailableDragon()
    {
        var found = Monsters.Find(static it => it.IsAvailable(evenAtWork: false) && it.SetToIdleIfInterruptible(allowForceDropOfItem: true));
        if (!found) found = Monsters.Find(static it => it.IsAvailable(evenAtWork: true) && it.SetToIdleIfInterruptible(allowForceDropOfItem: true));
        if (found || !BrambletonAppConfig.MANUAL_WAKE_SLEEP_ENABLED) return found;
        foreach (var sleeper in Monsters)
            if (sleeper.HomeCurrentlyInside && sleeper.HomeCurrentlyInside.Wake_N_Sleepers(1, 0) is [var woken, ..]) return woken;
        return null;
    }

    public static Monster? FindAvailableMonster(string prefabName) => Monsters.Find(it => it.GetPrefabName() == prefabName && !it.InAHome);

    public static void TrySendDragonToInteractWithTarget_FromDoubleTap(DrawnObject target)
    {
        if (target.HasActionsAvailable(UserDirected))
        {
            var found = FindAvailableDragon();
            if (found) found.SendTo(target);
            else TellNobodyIsFree(target);
        }
        else if (!target.Harvest_IsAvailable(UserDirected) && target is not Being && Game.Place.ShowsHarvestTips && !target.Definition.IsLeafActivityBuild)
            TellResting(target);
    }

    /// <summary>Whoever taps too slowly for a double tap wants to know it, too.</summary>
    public static void TellIfResting(DrawnObject target)
    {
        if (target.m_harvestTimeoutTimer is not { Going: true } || target.HasHarvester || !Game.Place.ShowsHarvestTips || UI_TutorManager.IsTutoring) return;
        CreateHarvestTip(target, isEnabled: false, isFull: false);
    }

    public static void SendAllAvailableToWorkOn(DrawnObject target)
    {
        if (!target.WorkOnIsAvailable()) return;
        bool isAnybodySent = false;
        foreach (var creature in Monsters)
        {
            if (!creature.IsAvailable(evenAtWork: true) || creature.MonsterState is MonsterStateID.Build or MonsterStateID.WorkOn) continue;
            if (!creature.SetToIdleIfInterruptible(allowForceDropOfItem: true)) continue;
            creature.SendTo(target);
            isAnybodySent = true;
        }
        if (!isAnybodySent) TellNobodyIsFree(target);
    }

    /// <summary>Sends whoever can break it. Where all of them are after something else, one turns away from that.</summary>
    public static void TrySendAttackerToTarget(DrawnObject target)
    {
        if (!Monsters.Exists(it => it.MonsterState != MonsterStateID.Attack && it.TryLeaveAllToAttack(target))) Monsters.Exists(it => it.TryLeaveAllToAttack(target));
    }

    public static void TrySendAllAttackersToTarget(DrawnObject enemy)
    {
        foreach (var creature in Monsters) creature.TryLeaveAllToAttack(enemy);
    }

    /// <param name="evenAtWork">Whether he may have something of his own in hand.</param>
    bool IsAvailable(bool evenAtWork) =>
        AutonomyLevel == Autonomous && MatchState == MatchStateID.Idle && HasWorkCapacityAvailable() && !InAHome
        && (evenAtWork ? MonsterState != MonsterStateID.Attack : MonsterState is MonsterStateID.Idle or MonsterStateID.Wander);

    /// <summary>What the player has sent it to comes before all that it finds by itself.</summary>
    /// <returns>Whether it waits, or has begun.</returns>
    bool TryBeginAwaited()
    {
        const float MostPatience = 10;

        if (!_awaited) return false;
        if (_awaited.m_harvestTimeoutTimer is { Going: true, TimeLeft: <= MostPatience } && _awaited.AvailableForGeneralUse()) return true;
        var target = _awaited;
        _awaited = null;
        return HasWorkCapacityAvailable() && TryWorkOn(target);
    }

    bool TryWorkOn(DrawnObject target)
    {
        if (target.TryReserveForBuild(this)) InitiateBuildOnReservedObject(target, UserDirected);
        else if (target.TryReserveForHarvest(this, UserDirected)) InitiateHarvestOnReservedObject(target, UserDirected);
        else if (target.WorkOnIsAvailable()) InitiateWorkOnObject(target, UserDirected);
        else if (target.TryReserveForLeafBuild(this)) InitiateLeafBuildOnReservedObject(target, UserDirected);
        else return false;
        GameActionHandler.RegisterAction(GameActionTypeID.DropDragonOn, target);
        return true;
    }

    void SendTo(DrawnObject target)
    {
        DroppedOnPotentialActionObject(target, showFeedbackTextIfAvailable: true);
        target.Deselect();
        LevelUtils.levelStats.orderCount++;
    }

    bool TryLeaveAllToAttack(DrawnObject target)
    {
        bool isAfterIt = MonsterState == MonsterStateID.Attack && m_actionTarget == target;
        if (MatchState != MatchStateID.Idle || isAfterIt || !SetToIdleIfInterruptible(allowForceDropOfItem: true)) return false;
        InitiatePlayerDirectedAttackOn(target);
        return true;
    }

    void TellTired()
    {
        MonsterAnim.PlayTired(this);
        FloatingText.CreateInfoText(ScriptLocalization.Get("Script/Info_TooTired"), InfoTextColorID.Red, this);
    }

    static void TellResting(DrawnObject target)
    {
        ObjectAnim.PlayRefused(target);
        if (!target.HasHarvester) CreateHarvestTip(target, isEnabled: false, isFull: false);
    }

    /// <summary>Where somebody works already, shaking its head is enough.</summary>
    static void TellNobodyIsFree(DrawnObject target)
    {
        ObjectAnim.PlayRefused(target);
        if (target.HasUsers || Monsters.Exists(it => it.ActionTarget == target)) return;
        FloatingText.CreateInfoText(ScriptLocalization.Get("Script/Info_NoDragonsAvailable"), InfoTextColorID.Red, target);
        UIPanel_MainPanel.ShowAllMonsterSleepTips();
    }
}
