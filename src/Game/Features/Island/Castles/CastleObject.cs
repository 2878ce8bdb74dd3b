namespace Corvalis.Brambleton;

/// <summary>A castle of the island. It rests, then gives what has gathered in it, and grows with what it is fed.</summary>
public sealed class CastleObject : Workplace
{
    /// <summary>All castles are of one.</summary>
    public const string Family = "MK_A";

    public const int HighestLevel = 5;

    const int SecondsOfCollecting = 3, LongestNap = 60;

    ulong _savedEnd;
    TimeStamp _rested = TimeStamp.TimeZero;
    Routine? _rest;

    /// <summary>The stars over it.</summary>
    public StarBar? starComponent { get; private set; }

    public int CurentLevel { get; private set; } = 1;

    /// <summary>On the way to the next level.</summary>
    public int Exp { get; private set; }

    /// <summary>What the way to the next level takes: three, four, five and six of its region's last building.</summary>
    public int NextExp => (DiscoveryChain.GetPreNotNullBegin(Definition)?.MKExp ?? 0) * (CurentLevel + 2);

    public override bool IsUpLevel => CurentLevel < HighestLevel;

    public float StarFillAmount => NextExp > 0 && IsUpLevel ? (float)Exp / NextExp : 0;

    /// <summary>What it gives now, and how long it rests then.</summary>
    public PiecesMakingDefinition? Recipe => PiecesMakingDefinition.TryGetDefinition($"{Definition.Template}{CurentLevel}");

    /// <summary>Seconds until it has rested. A device whose clock was set back doesn't make it rest for days.</summary>
    public int SecondsOfRest
    {
        get
        {
            if (Recipe is { } recipe && _rested.SecondsLeft > recipe.Delay) _rested = new(recipe.Delay);
            return Math.Max(0, _rested.SecondsLeft);
        }
    }

    /// <returns>The castle that something can be given to: the first of its region that still grows.</returns>
    public static CastleObject? CanFeedingCastleUp(DrawnObject piece) => CastleUp.Find(it => it && it.IsUpLevel && it.Likes(piece));

    /// <summary>One that is fully grown would take it for nothing. So it says no.</summary>
    /// <returns>Whether there is one.</returns>
    public static bool TryRefuse(DrawnObject piece)
    {
        var full = CastleUp.Find(it => it && !it.IsUpLevel && it.Likes(piece));
        if (!full) return false;
        CameraManager.Instance.SwoopTo(full.Position2D);
        FloatingText.CreateInfoText(Terms.Find("UI/Castle/Max"), InfoTextColorID.Yellow, full,
            parentToObject: true, moveX: false, moveY: false, rotate: false, TextAppearLocationID.OverlapObject);
        return true;
    }

    /// <summary>A castle looks finer with each level, also on a panel.</summary>
    public static void ShowAtLevel(Component_Plume_DrawnObjectIcon icon, string castle, int level)
    {
        icon.Show(castle);
        if (icon.HasDrawnObject && ObjectTemplates.PictureOf(ObjectPicture.NameAtLevel(castle, level)) is { } sprite) icon.DrawnObj!.Renderer.Sprite = sprite;
        icon.ResetIcon();
    }

    public override void MainInitialization()
    {
        if (m_initialized) return;
        base.MainInitialization();
        if (IsIcon || MatchState == MatchStateID.ForSaveData || Game.CurrentLevel is null) return;
        CastleUp.Add(this);
        ShowLevel();
        starComponent = StarBar.Create(this, HighestLevel, CurentLevel + StarFillAmount);
        Resume(JobKind.Collect, _savedEnd, SecondsOfCollecting, OnCollectFinish);
        Rest();
        TellWhenRested();
    }

    public override void DestroyDrawnObject(DeathReasonID deathReason)
    {
        CastleUp.Remove(this);
        base.DestroyDrawnObject(deathReason);
    }

    /// <summary>Somebody brings a building. The castle has it from this moment, wherever it still flies.</summary>
    public void BeFeedingResource(DrawnObject piece)
    {
        const float SecondsUntilGlow = .9f;

        int gain = piece.Definition.MKExp;
        PictureFlight.Send(piece, this, Glow);
        piece.DestroyDrawnObject(DeathReasonID.ReachedTarget);
        gain = AddExp(gain);
        Game.SaveLevelOrCamp();
        if (gain > 0) DelayInvoke.DelayDo(() => { if (this) FloatingText.CreateCastleExpUpAtLocation(Position2D, gain); }, SecondsUntilGlow);

        void Glow()
        {
            if (!this) return;
            Sounds.Play("firefly_fall");
            AttachParticles("ParticleSystem_DemonIsland_CastleGlow");
            if (starComponent) starComponent.Fill(CurentLevel + StarFillAmount);
        }
    }

    /// <summary>The player needn't wait any longer.</summary>
    public void EndRest()
    {
        _rested = TimeStamp.Current;
        Rest();
        TellWhenRested();
        Game.SaveLevelOrCamp();
    }

    /// <summary>Tells home when there is something to be had again.</summary>
    public void TellWhenRested() =>
        DemonIslandManager.UpdateCastleTime(Definition.PrefabName, Clock.LocalDate.AddSeconds(HasCustomLoot ? 0 : SecondsOfRest));

    /// <summary>It has just been built. What the first of its kind pays is booked in the same moment; the feast only shows it.</summary>
    public void Celebrate()
    {
        if (DemonIslandManager.GetCastleUnlockReward(Definition.PrefabName) is { } reward)
            RewardItemSystem.GiveReward(reward.groupData, RewardFromType.IslandReward, showTip: false);
        UIManager.Show(new UIPanelData_CastleUpgrade(Definition.PrefabName));
    }

    public override void SaveTo(SaveData_DrawnObject record) =>
        (record.m_object_type, record.m_castleData) = (DrawnObjectTypeID.Castle, new()
        {
            m_curentLevel = CurentLevel,
            m_exp = Exp,
            m_delayToCollectTime = _rested,
            m_collectTime = EndOfJob,
        });

    public override void RestoreFrom(SaveData_DrawnObject record)
    {
        if (record.m_castleData is not { } saved) return;
        (CurentLevel, Exp) = (Math.Clamp(saved.m_curentLevel, 1, HighestLevel), saved.m_exp);
        (_rested, _savedEnd) = (new(saved.m_delayToCollectTime), saved.m_collectTime);
    }

    /// <summary>When it has rested, one sees which egg it has for the player.</summary>
    protected override string? ShownInBubble => base.ShownInBubble
        ?? (IsAtRest && !Job && SecondsOfRest == 0 ? PiecesMakingDefinition.GetEggPrefabName(Definition, CategoryID.DIEgg1) : null);

    protected override void OpenBubble()
    {
        if (SecondsOfRest > 0)
        {
            if (m_selected) Deselect();
            UIPanel_Castle.Open(this);
        }
        else if (Recipe is { Price: { } price }) WorldBubble.ShowPrice(this, price, ClickToCollect);
    }

    protected override void RefreshSigns()
    {
        base.RefreshSigns();
        if (starComponent) starComponent.SceneObject.Active = IsAtRest;
        ShowLasting(!IsAtRest ? null : SecondsOfRest > 0 ? "ParticleSystem_DemonIsland_CastleStand" : "ParticleSystem_DemonIsland_CastleClaim");
    }

    /// <summary>What was built in its own street.</summary>
    bool Likes(DrawnObject piece) => piece is not CastleObject && piece.Definition.HasChain && piece.Definition.EnglishChainName == Definition.EnglishChainName;

    void ClickToCollect()
    {
        if (SecondsOfRest == 0 && Recipe is { } recipe) TryBegin(JobKind.Collect, SecondsOfCollecting, OnCollectFinish, recipe.Price, IslandEnergySpendTo.Castle);
    }

    void OnCollectFinish()
    {
        if (Recipe is not { } recipe) return;
        CustomLootBundle.Clear();
        CustomLootBundle.AddPrefabLoots(recipe.CollectDrop(Definition));
        _rested = new(recipe.Delay);
        Rest();
        TellWhenRested();
        EffectRenderer.Play("ParticleSystem_DemonIsland_MiningCollect", DrawnCenter);
        GameActionHandler.RegisterAction(GameActionTypeID.IslandUseMonument, this);
    }

    /// <returns>What it could use of it.</returns>
    int AddExp(int amount)
    {
        if (amount < 1 || !IsUpLevel) return 0;
        int before = CurentLevel;
        Exp += amount;
        while (IsUpLevel && NextExp > 0 && Exp >= NextExp)
        {
            Exp -= NextExp;
            CurentLevel++;
        }
        if (!IsUpLevel) (amount, Exp) = (amount - Exp, 0);
        if (CurentLevel == before) return amount;
        ShowLevel();
        UIManager.Show(new UIPanelData_CastleNewLevel(Definition.PrefabName, CurentLevel));
        return amount;
    }

    void ShowLevel()
    {
        if (ObjectTemplates.PictureOf(ObjectPicture.NameAtLevel(Definition.PrefabName, CurentLevel)) is { } sprite) Renderer.Sprite = sprite;
    }

    /// <summary>It wakes when it has rested, so that its sign comes.</summary>
    void Rest()
    {
        StopRoutine(_rest);
        _rest = StartRoutine(WakeWhenRested());
        WakeUp();
    }

    IEnumerator<Wait?> WakeWhenRested()
    {
        while (SecondsOfRest is > 0 and var left) yield return Wait.Seconds(Math.Min(left, LongestNap));
        WakeUp();
    }
}
