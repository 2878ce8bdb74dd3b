namespace Corvalis.Brambleton;

/// <summary>What hangs over it: locks, arrows, bars and words.</summary>
public partial class DrawnObject
{
    const string BlueArrow = "BlueUseArrow_Root";

    public SceneObject? m_lock;

    /// <summary>The arrow over it, of whatever kind; there is one at most.</summary>
    public SceneObject? m_tapArrow;

    float _arrowOffset;

    public TapsLeft_Visualizer? m_tapVisualizer;
    public DrawnObjectTapParticle? TapParticle;
    public Component_ObjectLabel? ObjectLabel;
    public Component_ProgressMeter? m_meter;

    /// <summary>Takes the meter away after a while.</summary>
    public Timer? m_meterTimeout;

    public bool m_UseOwnerPos;
    public float WorldUIPosYOffset;

    public bool HasLabel => ObjectLabel;

    public bool HasProgressMeter => m_meter;

    /// <summary>How far its picture reaches up over its place.</summary>
    public float TopOverRoot => -Renderer.Sprite.Box.Top;

    /// <summary>Nothing points at what can't be reached.</summary>
    bool CanHaveArrow =>
        !Dead && !InFog && Game.GameState != GameStateID.InFriendCamp && MatchState is not (MatchStateID.DroppingFromShip or MatchStateID.BeingCarried);

    public void TryAddLock()
    {
        bool isUnpaid = Game.InAHomeArea && !m_onTapCostPaid && Definition.TapBehavior is { OnTapGemCost: > 0 };
        if (m_lock || !(isUnpaid || IsLockedStarterBundleObject() || IsLockedTimedBundleChest())) return;
        m_lock = Templates.Find("Lock")?.Copy(SceneObject);
        if (m_lock) m_lock.LocalPosition = new(0, TopOverRoot / 2, -.1f);
    }

    public void TryRemoveLock(bool playUnlockVFXandAudio)
    {
        if (!m_lock) return;
        if (playUnlockVFXandAudio)
        {
            PlaySound(static audio => audio.SFX_Unlock);
            EffectRenderer.Play("ParticleRoot_ChestUnlock", DrawnObjectPosition2D);
        }
        m_lock.Destroy();
        m_lock = null;
    }

    public bool IsLockedStarterBundleObject() => HasCategory(CategoryID.StarterBundle_1) && !ShopSaveManager.DidPurchaseStarterPack;

    public bool IsLockedTimedBundleChest() =>
        GetPrefabName() is { } name && name.StartsWith("TimedBundleChest_", StringComparison.Ordinal)
        && !ShopSaveManager.HasPurchasedTimedBundleChest(name.ToLowerInvariant());

    /// <summary>Shows that a tap on it does something, once for each kind.</summary>
    public void TryAddTapArrow(bool showEvenIfItemTypeHadArrowBefore = false)
    {
        if (!IsWorthATap(showEvenIfItemTypeHadArrowBefore) || m_tapArrow) return;
        AddArrow("TapArrow_Root");
        UpdateEverTapped();
    }

    /// <summary>Points at it even where a lesson of the island will.</summary>
    public void TryAddBigTapArrow(bool showEvenIfItemTypeHadArrowBefore, float scale)
    {
        if (!IsWorthATap(showEvenIfItemTypeHadArrowBefore, isIslandLessonWaitedFor: false)) return;
        AddArrow("TapArrow_Root");
        if (m_tapArrow) m_tapArrow.Scale = new(scale);
    }

    /// <summary>Points at it for a while, whether a tap does something or not.</summary>
    /// <param name="liveTime">In seconds; -1 for ever.</param>
    public void AddTapArrowObstacle(float liveTime, float arrowOffset)
    {
        if (m_tapArrow) return;
        AddArrow("TapArrow_Root", arrowOffset);
        if (liveTime > 0) RemoveArrowAfter(liveTime);
    }

    /// <summary>Shows the player what a goal is about.</summary>
    public void TryAddGoalFindArrow(bool noThoughDead)
    {
        const float Seconds = 3;
        if (!CanHaveArrow && !(noThoughDead && Dead)) return;
        if (m_tapArrow && m_tapArrow.Name == BlueArrow) return;
        AddArrow(BlueArrow);
        RemoveArrowAfter(Seconds);
    }

    public void TryAddTapArrowForEvilFogTutor() => AddArrow("SceneWorldUI_Tap_Finger");

    public bool TryAddDoubleTapArrow()
    {
        if (CanHaveArrow) AddArrow("DoubleTapArrow_Root");
        return CanHaveArrow;
    }

    public void TryRemoveTapArrow()
    {
        if (m_tapArrow) m_tapArrow.Destroy();
        m_tapArrow = null;
    }

    /// <summary>This kind needs no arrow any more.</summary>
    public void UpdateEverTapped()
    {
        if (Definition.ShowTapArrowBeforeFirstTap) Definition.EverTapped = true;
    }

    public void TryInitTapVisualizer()
    {
        if (m_tapVisualizer || Definition.TapBehavior is null) return;
        m_tapVisualizer = SceneObject.GetAll<TapsLeft_Visualizer>().FirstOrDefault();
        if (m_tapVisualizer) m_tapVisualizer.TapAmountChanged();
    }

    public void TryAddTapParticle()
    {
        if (TapParticle && m_tapsLeft > 0) TapParticle.Show();
    }

    public void TryRemoveTapParticle()
    {
        if (TapParticle && m_tapsLeft <= 0) TapParticle.Hide();
    }

    /// <param name="newLabel">An empty one takes it away.</param>
    public void SetLabel(string newLabel)
    {
        if (newLabel == "") ClearLabel();
        else if (ObjectLabel) ObjectLabel.SetLabel(newLabel);
        else ObjectLabel = Component_ObjectLabel.Create(this, newLabel);
        PlaceArrow();
    }

    public void ClearLabel()
    {
        if (ObjectLabel) ObjectLabel.SceneObject.Destroy();
        ObjectLabel = null;
        PlaceArrow();
    }

    /// <summary>A bar over its head; there is one at most.</summary>
    public Component_ProgressMeter AttachProgressBar(string barPrefabName, float verticalOffset = 0)
    {
        if (m_meter)
        {
            EngineLog.Error($"Trying to attach a new progress meter in DrawnObject {Name} but there already is one!");
            return m_meter;
        }
        return m_meter = Component_ProgressMeter.Create(m_root, barPrefabName, TopOverRoot + verticalOffset);
    }

    public void DetachProgressBar()
    {
        if (m_meter) m_meter.DetachProgressBar();
        m_meter = null;
    }

    public Component_ProgressMeter? GetProgressBar() => m_meter;

    bool IsWorthATap(bool evenIfKnown, bool isIslandLessonWaitedFor = true) =>
        CanHaveArrow && HasTapsAvailable && Definition.TapBehavior is not null
        && (!UI_TutorManager.IsAbout(GetPrefabName()) || (!isIslandLessonWaitedFor && GetPrefabName() == "DI_Item_Horn_1"))
        && (evenIfKnown || Definition is { ShowTapArrowBeforeFirstTap: true, EverTapped: false });

    /// <summary>Right over its head, in place of any other, and it goes along.</summary>
    void AddArrow(string prefabName, float offset = 0)
    {
        TryRemoveTapArrow();
        (m_tapArrow, _arrowOffset) = (Templates.Find(prefabName)?.Copy(m_localPositionAnimTarget), offset);
        PlaceArrow();
    }

    /// <summary>Words stand between them.</summary>
    void PlaceArrow()
    {
        const float Gap = .35f;
        if (m_tapArrow) m_tapArrow.LocalPosition = new(0, TopOverRoot + Gap + _arrowOffset + (ObjectLabel ? ObjectLabel!.Words.Size.Y : 0), 0);
    }

    void RemoveArrowAfter(float seconds)
    {
        var arrow = m_tapArrow;
        DelayInvoke.DelayDo(() => { if (arrow && arrow == m_tapArrow) TryRemoveTapArrow(); }, seconds);
    }

    /// <summary>How many would merge; a new number takes the place of the old one.</summary>
    void AddMergeTip(int inputs)
    {
        RemoveMergeTip();
        MergeTipNumObj = new("SceneWorldUITitle_MergeTipNum", m_localPositionAnimTarget) { LocalPosition = new(0, TopOverRoot + .35f, 0) };
        MergeTipNumObj.Add<WorldUI_MergeTipNum>(it => it.mergeCount = inputs);
    }

    static void RemoveMergeTip()
    {
        if (MergeTipNumObj) MergeTipNumObj.Destroy();
        MergeTipNumObj = null;
    }
}
