/*
 * Runs a mine through its cycle of digs, rebuilds and growth. A tap opens a bubble, whose button
 * starts a dig or, once the round's digs are used up, a rebuild; both run as the Job held by
 * Workplace. OnCollectFinish fills the loot and counts the dig, while OnBuildFinish clears that
 * count, counts the round and may swap the mine for its successor. Picture, signs and delay are
 * derived from SizeIndex, LoopIndex, Job and the loot, so these must be changed before ShowPicture
 * or WakeUp. RestoreFrom has to run before MainInitialization, which resumes a saved job.
 */
namespace Corvalis.Brambleton;

/// <summary>A mine of the island. Each dig brings a handful of things. After a round of them a craftsman makes it ready for the next, and after the last round it is another mine.</summary>
public sealed class MineObject : Workplace
{
    /// <summary>Says how it becomes a higher one.</summary>
    public const string Growth = "UI/Mine/Grows";

    const int SecondsOfDigging = 3;
    const string Swap = "Swap";

    /// <summary>
    /// End times from the save, read when the mine initializes. SaveTo fills one at most, and 0
    /// means that no such job was running.
    /// </summary>
    ulong _savedDig, _savedRebuild;
    /// <summary>
    /// A helper can rebuild without a craftsman, so the save must tell whether one has to be looked
    /// up again.
    /// </summary>
    bool _isRebuiltByCraftsman;

    /// <summary>The stars over it.</summary>
    public StarBar? starComponent { get; private set; }

    /// <summary>Rounds that are done.</summary>
    public int LoopIndex { get; private set; }

    /// <summary>Digs of this round that are done.</summary>
    public int SizeIndex { get; private set; }

    /// <summary>
    /// The key must equal PiecesMineDefinition.ID, family plus level. Without a row the mine costs
    /// 0, cannot loop and opens no bubble.
    /// </summary>
    public PiecesMineDefinition? Row => PiecesMineDefinition.TryGetDefinition($"{Definition.Template}{Definition.ItemLevel}");

    /// <summary>Whether the player still has the dig that comes with the first mines.</summary>
    public static bool IsDigFree
    {
        get => LocalDB.GetFlag(Consts.DIM_FreeDig);
        set => LocalDB.SetFlag(Consts.DIM_FreeDig, value);
    }

    /// <summary>Whether it has to be made ready for its next round.</summary>
    public bool CanLoop => Row is { } row && SizeIndex >= row.Size;

    public int MineEnergyCost => Row?.Price?.num ?? 0;

    /// <summary>It becomes a higher one with its last round.</summary>
    public float StarFillAmount => Row is { Loop: > 0 and var rounds } ? (float)LoopIndex / rounds : 0;

    /// <summary>
    /// Stays true while a craftsman rebuilds, so that a helper can still hurry him. It turns false
    /// once she is there, or while loot lies in the mine.
    /// </summary>
    public override bool IsCanBuild => !Dead && !InFog && !Isolated && CanLoop && !HasCustomLoot && !IsHelped;

    protected override string? WordForTwins => IsLargest ? "UI/Mine/Largest" : Growth;

    /// <summary>
    /// The largest mine is known by its successor having a lower level, as when level 5 leads back
    /// to level 1.
    /// </summary>
    bool IsLargest => MatchObjectDefinition.GetDefinition(Definition.DelayFinishTo) is { } next && next.ItemLevel < Definition.ItemLevel;

    /// <summary>
    /// LoopIndex counts finished rounds, hence the + 1: with Loop 3, the rebuild begun at LoopIndex
    /// 2 is the last.
    /// </summary>
    bool IsLastRound => Row is { } row && LoopIndex + 1 >= row.Loop;

    /// <summary>
    /// The last rebuild also takes the definition's own delay: a row delay of 60 and a definition
    /// delay of 300 give 60 twice, then 360 with Loop 3.
    /// </summary>
    int Length => Row is { } row ? row.Delay + (IsLastRound ? (int)Definition.Delay : 0) : 0;

    public override int GetDelay() => Job ? Job.SecondsLeft : Length;

    public override void MainInitialization()
    {
        if (m_initialized) return;
        base.MainInitialization();
        if (IsIcon || MatchState == MatchStateID.ForSaveData || Game.CurrentLevel is null) return;
        AllMineList.Add(this);
        // Whole stars are the level and the fraction is the rounds done: level 2 with 1 of 4
        // rounds shows 2.25.
        starComponent = StarBar.Create(this, Math.Max(StarBar.OfMines, Definition.ItemLevel + 1), Definition.ItemLevel + StarFillAmount);
        Renderer.Sprite = PictureNow;
        // A rebuild does not go through Resume, because that would look for a craftsman even if a
        // helper worked alone. Length depends on the restored LoopIndex.
        if (_savedRebuild != 0) BeginBuilding(new(_savedRebuild), Length, _isRebuiltByCraftsman ? Worker.GetWorkerByTagret(this) : null);
        else Resume(JobKind.Dig, _savedDig, SecondsOfDigging, OnCollectFinish);
    }

    public override void DestroyDrawnObject(DeathReasonID deathReason)
    {
        AllMineList.Remove(this);
        base.DestroyDrawnObject(deathReason);
    }

    /// <summary>What it has given is taken.</summary>
    public void StartToEffectSpawn() => ShowPicture();

    public override string GetDescriptionForInfoBar() =>
        MatchObjectDefinition.GetDefinition(LookNow) is { DescriptionShort_Base: not "" and var words } ? words : base.GetDescriptionForInfoBar();

    public override void SaveTo(SaveData_DrawnObject record)
    {
        ulong end = EndOfJob;
        // The kind of job decides which of the two fields gets the end time; the other stays 0,
        // and loading tells the kind by that.
        bool isRebuilt = Job && Job.Kind == JobKind.Rebuild;
        (record.m_object_type, record.m_mineData) = (DrawnObjectTypeID.Mine, new()
        {
            m_loopIndex = LoopIndex,
            m_sizeIndex = SizeIndex,
            m_delayToUpdateTimer = isRebuilt ? end : 0,
            m_collectTime = isRebuilt ? 0 : end,
            m_isUseWorker = IsCraftsmansJob,
        });
    }

    public override void RestoreFrom(SaveData_DrawnObject record)
    {
        if (record.m_mineData is not { } saved) return;
        (LoopIndex, SizeIndex) = (saved.m_loopIndex, saved.m_sizeIndex);
        (_savedRebuild, _savedDig, _isRebuiltByCraftsman) = (saved.m_delayToUpdateTimer, saved.m_collectTime, saved.m_isUseWorker);
    }

    protected override void OpenBubble()
    {
        if (Row is not { } row) return;
        // A finished round offers the rebuild, but not before its loot is gone; until then a tap
        // opens nothing.
        if (CanLoop)
        {
            if (!HasCustomLoot) WorldBubble.ShowBuilding(this, () => TryBegin(JobKind.Rebuild, Length, OnBuildFinish));
            return;
        }
        bool isLesson = UI_TutorManager.currentTutorStep == TutorStep.Tip_DemonIsland_Mine;
        // The same price is shown and later charged, since the click captures it. Null makes the
        // dig free.
        var price = IsDigFree ? null : row.Price;
        var bubble = WorldBubble.ShowSteps(this, row.Size, row.Size - SizeIndex, price, () => ClickToCollect(price));
        if (!isLesson) return;
        UI_TutorManager.GoNextTutor();
        PointAt(bubble);
    }

    /// <summary>
    /// Reached from a restored save and from a helper who finds no job. Unlike TryBegin it charges
    /// nothing and accepts a null craftsman.
    /// </summary>
    protected override void BeginBuilding(TimeStamp end, int length, Worker? craftsman) =>
        Job = IslandJob.Begin(this, JobKind.Rebuild, end, length, craftsman, OnBuildFinish);

    protected override void RefreshSigns()
    {
        base.RefreshSigns();
        // Stars and hammer exclude each other: a mine that waits for its rebuild hides the stars.
        // The hammer goes as soon as a job runs.
        bool isWaiting = CanLoop && !HasCustomLoot;
        if (starComponent) starComponent.SceneObject.Active = IsAtRest && !isWaiting && UI_TutorManager.currentTutorStep != TutorStep.Tip_DemonIsland_Mine;
        Component_BuildDelayIcon.Show(this, IsAtRest && isWaiting && !Job);
        ShowLasting(IsAtRest && Job && Job.Kind == JobKind.Rebuild ? "ParticleSystem_DemonIsland_MiningStand" : null);
    }

    /// <param name="price">None the first time: that is a present.</param>
    void ClickToCollect(PrefabItem? price)
    {
        // The free dig and the lesson are used up after this succeeds, so a click without tea or
        // craftsman costs neither.
        if (!TryBegin(JobKind.Dig, SecondsOfDigging, OnCollectFinish, price, IslandEnergySpendTo.Mine)) return;
        IsDigFree = false;
        if (UI_TutorManager.currentTutorStep != TutorStep.Tip_DemonIsland_Mine) return;
        QVAnalyticsHelper.FirebaseTrackEvent("demonisland_step11_collect_mine");
        UI_TutorManager.EndCurrentTutor();
    }

    void OnCollectFinish()
    {
        CustomLootBundle.Clear();
        CustomLootBundle.AddPrefabLoots(Row?.CollectStepPiecesRewards(Definition));
        // Must come before ShowPicture, which asks CanLoop. With Size 5, the fifth dig takes it
        // from 4 to 5 and the rebuild is due.
        SizeIndex++;
        EffectRenderer.Play("ParticleSystem_DemonIsland_MiningCollect", DrawnCenter);
        GameActionHandler.RegisterAction(GameActionTypeID.IslandUseMine, this);
        IslandBattlePassSystem.Instance.OnDug(this, MineEnergyCost);
        // With loot inside, the picture waits for StartToEffectSpawn. An empty dig has nothing to
        // take, so it changes here.
        if (!HasCustomLoot) ShowPicture();
    }

    void OnBuildFinish()
    {
        SizeIndex = 0;
        // A row with Loop 0 counts no rounds and is not replaced; its digs just start again.
        if (Row is { Loop: > 0 })
        {
            LoopIndex++;
            if (starComponent) starComponent.Fill(Definition.ItemLevel + StarFillAmount);
        }
        DrawnObject? built = this;
        if (Row is { Loop: > 0 } row && LoopIndex >= row.Loop && MatchObjectDefinition.ContainsKey(Definition.DelayFinishTo))
        {
            built = DestroyAndReplaceWith(Definition.DelayFinishTo);
            // If no successor could be made, the round is taken back so that the last one can be
            // repeated: with Loop 3, from 3 to 2.
            if (!built) LoopIndex--;
        }
        if (!built || built == this) ShowPicture();
        else built.CreateDestroyAndRepalceParticle();
        // The level is that of the mine that was rebuilt, even if a successor now stands there.
        IslandBattlePassSystem.Instance.OnMineBuilt(built ? built : this, Definition.ItemLevel);
    }

    /// <summary>Between two rounds, boards and a ladder lean on it.</summary>
    string LookNow => CanLoop && !HasCustomLoot ? $"{Definition.PrefabName[..^1]}Build" : Definition.PrefabName;

    /// <summary>
    /// LookNow swaps the last character of the prefab name for "Build", so a name ending in A3 ends
    /// in ABuild. If no picture has that name, the present one stays.
    /// </summary>
    Sprite PictureNow => ObjectTemplates.PictureOf(LookNow) ?? Renderer.Sprite;

    /// <summary>It goes down small, and comes up as what it is now.</summary>
    void ShowPicture()
    {
        // A call while the mine shrinks can be dropped, because the picture is chosen at the
        // bottom, from the state at that moment.
        if (Tween.IsRunning(SceneObject, Swap)) return;
        CreateDestroyAndRepalceParticle(1.3f);
        Tween.Scale(SceneObject, Swap, .3f, new(.01f), Ease.InQuad).Done = () =>
        {
            Renderer.Sprite = PictureNow;
            Tween.Scale(SceneObject, Swap, .4f, Vector2.One, Ease.OutBack);
            WakeUp();
        };
    }
}
