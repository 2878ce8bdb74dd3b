namespace Corvalis.Brambleton;

/// <summary>What happens around an object when it has come to the board: goals, points, and rewards for long chains.</summary>
public partial class DrawnObject
{
    const string ChainLabel = "Script/ComboBonus";
    const float SecondsOfPraise = 4;

    bool IsWinObject => Game.CurrentLevel is { } level && level.Data.HasWinCondition && level.Data.LevelCompletion_PrefabName == Definition.PrefabName;

    /// <summary>What is new counts for goals and for the collection book. So does an old wonder at home.</summary>
    public void Init_TrySatisfyGoals()
    {
        if (IsIcon || MatchState is MatchStateID.Keyhole or MatchStateID.ForSaveData) return;

        bool isWonderAtHome = Game.InAHomeArea && HasCategory(CategoryID.Wonders);
        if (isWonderAtHome || !LoadedFromSave || DroppedFromInstanceLoot || this is Monster { Summoned: true })
        {
            if (!CreatedDuringFreshMapLoad) TellOfCreation();
            else if (!Dead && Game.Place.Lasts) GameActionHandler.RegisterAction(GameActionTypeID.Find, this);
            GoalManager.HaveObjects(this);
        }
        if (IsWinObject) GoalManager.CheckForLevelCompletion(Definition);
    }

    /// <summary>It may be news to goals, passes and the book.</summary>
    void TellOfCreation()
    {
        if (!IsLeftoverFromMatch) GameActionHandler.RegisterAction(GameActionTypeID.Create, this);
        if (CreatedByMatch) GameActionHandler.RegisterGain(GameActionTypeID.Match, this);
        GameActionHandler.RegisterAction(GameActionTypeID.Find, this);
    }

    /// <summary>Points of the level for what a merge has made; each step of a chain is worth more.</summary>
    public void TryGiveCreationPoints()
    {
        const float MoreForEachStep = .8f;
        if (!CreatedByMatch || Definition.CreationScore < 1 || Game.CurrentLevel is not { Data.Place.GivesPoints: true } level) return;

        level.UpdatePointsCount(Definition.CreationScore + (int)((ChainReactionDepth - 1) * MoreForEachStep * Definition.CreationScore));
        if (Globals.Chance(ChainReactionDepth * .25f + .05f)) DropBonusPoints();
    }

    /// <summary>Who has earned enough stars may get something on top.</summary>
    public void DropBonusPoints()
    {
        bool isAllowed = Game.InAHomeArea ? Globals.DropBonusPoints_InHomeLevels : Globals.DropBonusPoints_InAwayLevels;
        if (!isAllowed || !Game.Place.GivesPoints || LevelDataManager.TotalStarsEarned < Globals.DropBonusPoints_MinStars) return;
        if (Definition.ChainBonusLootTable?.DropPrefab() is { } bonus) CreateAtPointAndSwoopToFreeCell(bonus, DrawnObjectPosition2D);
    }

    /// <summary>A chain of merges brings daylight for land that still sleeps. Its parcel may lie about for long, but soon says nothing more.</summary>
    public void TryCreateChainBonusEssence()
    {
        if (!WasTheMasterMatchOutput || ChainReactionDepth <= 1 || !Board.Instance.HasDeadCells || Game.InAnEventArea_Type2_ScorePuzzle) return;

        var (prefabName, count) = ChainReactionDepth switch
        {
            2 => ("Life_Particle_1_Root", Globals.RandomInt(2, 5)),
            3 => ("Life_Particle_1_Root", Globals.RandomInt(6, 9)),
            4 => ("Life_Particle_2_Root", 1),
            _ => ("Life_Particle_2_Root", Globals.RandomInt(2, 3)),
        };
        var parcel = LootOrb.Create(prefabName);
        if (!parcel) return;
        for (int i = 1; i < count; i++) parcel.SceneObject.Get<LootOrb>()!.AddTreasure(prefabName);
        parcel.SetRootPosition(Position2D);
        parcel.SetLabel(ChainLabel);
        DelayInvoke.DelayDo(() =>
        {
            if (parcel) parcel.ClearLabel();
        }, SecondsOfPraise);
        Globals.SwoopDropToFreeMetaCell(parcel);
    }

    /// <summary>What wins the level is celebrated.</summary>
    public void TryAddWinObjectParticles()
    {
        if (!IsWinObject || HasCategory(CategoryID.AlreadyHasWinParticles)) return;
        AttachParticles("ParticleRoot_WinObject");
        PlaySound(static audio => audio.SFX_MakeWinMatch);
    }

    /// <summary>Some things tell about themselves, when nobody else is speaking. Whoever has used one by then has found out.</summary>
    public void TryShowCreationDialog()
    {
        if (Definition.OnCreatedDialogID != "" && Game.GameState != GameStateID.InFriendCamp && !Dead && !InFog && !UI_TutorManager.IsTutoring && !Game.IsFlyDragonToUnFog)
            StartRoutine(ShowCreationDialog());
    }

    IEnumerator<Wait?> ShowCreationDialog()
    {
        yield return Wait.Seconds(1.5);
        if (Game.GameState != GameStateID.InLevel || !UIManager.Exists) yield break;
        Turns.Ask(new(LoadedFromSave ? Moment.Word : Moment.Seen, () => // a day begins with its greeting
        {
            LookAtSoulEgg();
            TomeTip.ShowDialog(Definition.OnCreatedDialogID, showNow: true);
        }) { IsDue = () => this && TomeTip.GetTip(Definition.OnCreatedDialogID) is { IsTold: true, IsCanShow: true }, TakesView = true });
    }

    /// <summary>The first one is shown from near.</summary>
    void LookAtSoulEgg()
    {
        if (Definition.OnCreatedDialogID != $"{GameTipTypeID.Tip_SoulEgg3}") return;
        CameraManager.Instance.SetFollowTarget(this, useGlide: true);
        CameraManager.Instance.SetCameraCenterOffset(0, 0, 0, 0);
    }
}
