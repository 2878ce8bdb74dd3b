namespace Corvalis.Brambleton;

/// <summary>At home, each piece of work makes it a little more tired, until it has to sleep.</summary>
public partial class Monster
{
    const int SecondsOfHoneydew = 30;

    /// <summary>So long after the very beginning, somebody is always awake.</summary>
    const int SecondsOfBeginning = 15 * 60;

    /// <summary>Actions until it has to sleep.</summary>
    public int m_workCapacityLeft;

    public int m_workCapacityInitial;

    /// <summary>Seconds for which nothing tires it.</summary>
    public int m_LimitlessEnergyLeftSecs;

    float UpdateLimitlessEnergyTimestamp;
    SceneObject? particle;
    SceneObject? limitLessEnergyParticle;

    int WorkCapacity => MonsterDef?.WorkCapacity ?? 0;

    bool IsGettingTired => DoesWorkTire && !IsLimitLessEnergy() && !IsLastAwakeInTheBeginning;

    /// <summary>Only at home, and only whoever could go to bed.</summary>
    static bool DoesWorkTire => Game.InAHomeArea && !LocalDB.isELF_LimitlessWork && ExistHome();

    bool IsLastAwakeInTheBeginning => LocalDB.GetUserPlayTime() < SecondsOfBeginning && !Monsters.Exists(it => it != this && it.IsActive && it.m_workCapacityLeft > 0);

    public static int GetTotalWorkCapacity() => Monsters.Sum(static it => it.m_workCapacityInitial);

    public static int GetTotalRemainingWorkCapacity() => Monsters.Sum(static it => it.m_workCapacityLeft);

    public bool HasWorkCapacityAvailable() => m_workCapacityLeft >= 1 || !Game.InAHomeArea || !ExistHome();

    public bool IsLimitLessEnergy() => m_LimitlessEnergyLeftSecs > 0;

    /// <summary>Whether there is a house; one that is still wrapped up counts.</summary>
    public static bool ExistHome()
    {
        if (CategoryObjects.TryGetValue(CategoryID.MonsterHouse, out var houses) && houses.Count > 0)
            return houses.Exists(static house => house.m_homeComponent);
        return CategoryObjects.TryGetValue(CategoryID.LootOrbs, out var parcels) && parcels.Exists(static parcel => HoldsHome(parcel.SceneObject.Get<LootOrb>()));

        static bool HoldsHome(LootOrb? parcel) => parcel && parcel.GetAllTreasures().Exists(static name =>
            MatchObjectDefinition.GetDefinition(name) is { } kind && kind.HasCategory(CategoryID.MonsterHouse));
    }

    public void TryUseAWorkCapacity()
    {
        if (IsGettingTired)
        {
            m_workCapacityLeft = Math.Max(0, m_workCapacityLeft - 1);
            if (m_workCapacityLeft == 0) AddSleepZZParticle();
        }
        if (m_actionTarget && m_actionTarget.Site) ActivateHarvestVFX();
    }

    /// <summary>It has slept.</summary>
    public void RefreshWorkCapacity(int bonusEnergy)
    {
        m_workCapacityLeft = m_workCapacityInitial = WorkCapacity + bonusEnergy;
        RemoveSleepZZParticle();
    }

    /// <summary>The first ones to hatch have to do everything alone.</summary>
    public void TryAddExtraActionsOnBeingHatched()
    {
        if (!Game.InAHomeArea || Definition.ItemLevel != 1) return;
        int extra = TotalDragonPower switch { <= 1 => 8, 2 => 7, < 10 => 6, _ => 5 };
        m_workCapacityLeft += extra;
        m_workCapacityInitial += extra;
    }

    /// <summary>Everybody sees that it can't any more; and if nobody else can, the player is told.</summary>
    public void AddSleepZZParticle()
    {
        if (particle) return;
        particle = Globals.CreateFromPrefab("ParticleRoot_Zzz_Monster");
        if (particle)
        {
            particle.Parent = m_localPositionAnimTarget;
            particle.LocalPosition = new(0, TopOverRoot, 0);
        }
        MonsterAnim.PlayTired(this);
        if (Currencies.Energy > 0 && !Monsters.Exists(static it => it.IsAvailable(evenAtWork: true)))
            UIPanel_MainPanel.ShowAllMonsterSleepTips();
    }

    public void RemoveSleepZZParticle()
    {
        if (particle) particle.Destroy();
        particle = null;
    }

    /// <summary>For a while, nothing tires it.</summary>
    public void SetMonsterLimitlessEnergy()
    {
        m_workCapacityLeft = Math.Max(m_workCapacityLeft, WorkCapacity);
        UpdateLimitlessEnergyTimestamp = 0;
        m_LimitlessEnergyLeftSecs += SecondsOfHoneydew;
        RemoveSleepZZParticle();
    }

    public void UpdateLimitlessEnergy()
    {
        if (!IsLimitLessEnergy())
        {
            if (limitLessEnergyParticle) limitLessEnergyParticle.Destroy();
            limitLessEnergyParticle = null;
            return;
        }
        if (!limitLessEnergyParticle) AddGlow();
        if (!DoesWorkTire) return; // then it is of no use, so it waits
        UpdateLimitlessEnergyTimestamp += Clock.FrameTime;
        if (UpdateLimitlessEnergyTimestamp <= 1) return;
        UpdateLimitlessEnergyTimestamp = 0;
        m_LimitlessEnergyLeftSecs--;
    }

    /// <summary>Honeydew may have given it more than it had in the morning.</summary>
    public override string GetDescriptionForInfoBar()
    {
        string actions = IsGettingTired
            ? Terms.Say("Script/Dragon_ActionsLeft_Counted", m_workCapacityLeft, Math.Max(m_workCapacityLeft, Math.Max(m_workCapacityInitial, WorkCapacity)))
            : ScriptLocalization.Get("Script/Dragon_ActionsLeft_Unlimited");
        return $"{actions} {Definition.DescriptionShort_Base}";
    }

    void AddGlow()
    {
        limitLessEnergyParticle = Globals.CreateFromPrefab("Particle/Prefabs/FX_infinite_glow");
        if (!limitLessEnergyParticle) return;
        limitLessEnergyParticle.Parent = m_localPositionAnimTarget;
        limitLessEnergyParticle.LocalPosition = default;
        limitLessEnergyParticle.Scale = new(1.8f);
    }

    /// <summary>The smaller drops give some actions, a large one gives half a minute without end. Where nobody gets tired, it keeps them for later.</summary>
    public void Lick(DrawnObject honeydew)
    {
        int energy = honeydew.Definition.ItemLevel switch { 1 => 1, 2 => 4, _ => 0 };
        if (energy > 0)
        {
            m_workCapacityLeft += energy;
            RemoveSleepZZParticle();
            FloatingText.CreateDragonEnergyUpAtLocation(DrawnObjectPosition2D, energy);
        }
        else
        {
            SetMonsterLimitlessEnergy();
            FloatingText.CreateDragonEnergyLimitLessAtLocation(DrawnObjectPosition2D, SecondsOfHoneydew);
        }
        EffectRenderer.Play("Particle/Prefabs/FX_eliminate_glow", honeydew.DrawnObjectPosition2D);
    }
}

public static partial class LocalDB
{
    /// <summary>Nobody gets tired for a while, or stays in bed. Not saved.</summary>
    public static bool isELF_LimitlessWork { get; set; }
}
