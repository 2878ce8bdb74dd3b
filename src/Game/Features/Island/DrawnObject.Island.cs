namespace Corvalis.Brambleton;

/// <summary>What the island adds to its objects: bubbles with what is in them, and craftsmen who set out from there.</summary>
public partial class DrawnObject
{
    /// <summary>So many seconds before its end, a job is finished for nothing.</summary>
    public const int FREE_BUILD_TIME = 30;

    /// <summary>Seconds that a video takes off a job.</summary>
    public const int watchADMinusTimePer = 900;

    public static List<BuildObject> Builds = [];
    public static List<WorkerObject> boostWorkers = [];
    public static List<MineObject> AllMineList = [];
    public static List<CastleObject> CastleUp = [];

    Component_ShowLoot? m_showLoot;

    /// <summary>Whether one sees what it will give.</summary>
    public bool HasShowLoot => m_showLoot;

    internal static void ForgetIslanders()
    {
        Builds.Clear();
        boostWorkers.Clear();
        AllMineList.Clear();
        CastleUp.Clear();
    }

    /// <summary>The kind of thing in the bubble over it; null while there is none to show.</summary>
    protected virtual string? ShownInBubble => IsWorldShowLoot() ? CustomLootBundle.PrefabLoot[0] : null;

    public void DeleteWorldUIShowLoot()
    {
        if (m_showLoot) m_showLoot.SceneObject.Destroy();
        m_showLoot = null;
    }

    /// <summary>Whether it stands where it belongs, and nobody has it in hand.</summary>
    public bool IsRightMetaCell() => Idle && !m_selected && m_targetMetaCell is not null && m_targetMetaCell.Equals(m_metaCell);

    /// <summary>A beaver wakes up, and works from now on. He is only seen flying to the others.</summary>
    public void WorkerFlyToUI()
    {
        if (!Idle) return;
        Deselect();
        Flasher.FlashWhite(this);
        var hud = CommonUISystem.Instance.mainPanel;
        hud.ShowWorkerAndEnergyUIForTutor();
        Deal.Close(() =>
        {
            Worker.AddWorkers();
            TryFlyToUIAtScreenLocation(hud.IslandWorkerUI.SceneObject, hud.IslandWorkerUI.DoWorkerIconChangeAct);
        });
    }

    /// <summary>Something of the island has taken its place.</summary>
    public void CreateDestroyAndRepalceParticle(float scaleMultiple = 1)
    {
        var glow = Globals.CreateFromPrefabAt("ParticleSystem_DemonIsland_MergeGlow", new(Position2D, 0));
        if (glow) glow.Scale = new(scaleMultiple * Definition.WidthInTiles);
    }

    internal void RefreshShowLoot()
    {
        string? shown = UIManager.IsPacking ? null : ShownInBubble;
        if (m_showLoot && m_showLoot.ShowPrefabName != shown) DeleteWorldUIShowLoot();
        if (shown is not null && !m_showLoot) m_showLoot = Component_ShowLoot.Create(this, shown, !HasCustomLoot || CustomLootBundle.Ready);
        if (m_showLoot) m_showLoot.SceneObject.Active = IsRightMetaCell();
    }

    bool IsWorldShowLoot() =>
        Game.InDemonIsland && HasCustomLoot && CustomLootBundle.HasPrefabLoot
        && RequiresCellPlacement && m_metaCell is not null && !Isolated && !HasCategory(CategoryID.Dupe)
        && MatchState is not (MatchStateID.Death or MatchStateID.Icon or MatchStateID.DrawOnly);
}
