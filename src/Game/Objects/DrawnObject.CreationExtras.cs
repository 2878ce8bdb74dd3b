namespace Corvalis.Brambleton;

/// <summary>What happens around an object when it has come to the board: goals, points, and rewards for long chains.</summary>
public partial class DrawnObject
{
    bool IsWinObject => Game.CurrentLevel is { } level && level.Data.HasWinCondition && level.Data.LevelCompletion_PrefabName == Definition.PrefabName;

    /// <summary>What is new counts for goals and for the collection book. So does an old wonder at home.</summary>
    public void Init_TrySatisfyGoals()
    {
        if (IsIcon || MatchState is MatchStateID.Keyhole or MatchStateID.ForSaveData) return;

        bool isWonderAtHome = Game.InAHomeArea && HasCategory(CategoryID.Wonders);
        if (isWonderAtHome || !LoadedFromSave || DroppedFromInstanceLoot)
        {
            if (!CreatedDuringFreshMapLoad && !IsLeftoverFromMatch) GameActionHandler.RegisterAction(GameActionTypeID.Create, this);
            GoalManager.HaveObjects(this);
        }
        if (IsWinObject) GoalManager.CheckForLevelCompletion(Definition);
    }

    /// <summary>Points of the level for what a merge has made; each step of a chain is worth more.</summary>
    public void TryGiveCreationPoints()
    {
        const float MoreForEachStep = .8f;
        if (!CreatedByMatch || Definition.CreationScore < 1 || Game.CurrentLevel is not { Data.IsEventLevel: false } level) return;

        level.UpdatePointsCount(Definition.CreationScore + (int)((ChainReactionDepth - 1) * MoreForEachStep * Definition.CreationScore));
        if (Globals.Chance(ChainReactionDepth * .25f + .05f)) DropBonusPoints();
    }

    [NotBuilt]
    public void DropBonusPoints() { }

    /// <summary>A chain of merges brings daylight for land that still sleeps.</summary>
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
        parcel.SetLabel(ScriptLocalization.Get("Script/ComboBonus"));
        Globals.SwoopDropToFreeMetaCell(parcel);
    }

    /// <summary>What wins the level is celebrated.</summary>
    public void TryAddWinObjectParticles()
    {
        if (!IsWinObject || HasCategory(CategoryID.AlreadyHasWinParticles)) return;
        EffectRenderer.Play("ParticleRoot_WinObject", DrawnObjectPosition2D);
        PlaySound(static audio => audio.SFX_MakeWinMatch);
    }

    [NotBuilt]
    public void TryShowCreationDialog() { }

    [NotBuilt]
    public void TryAddMapleConversion() { }
}
