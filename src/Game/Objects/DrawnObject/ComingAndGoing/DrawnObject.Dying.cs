namespace Corvalis.Brambleton;

public partial class DrawnObject
{
    /// <summary>Seconds that a dying object takes to shrink.</summary>
    public const float k_timeToShrinkAndDie = .5f;

    /// <summary>How long it has to live; while it dies, how long it shrinks.</summary>
    public Timer? m_deathTimer;

    /// <summary>Gone at once, without shrinking.</summary>
    public bool m_instakillOverride;

    /// <summary>What it leaves behind. That is drawn when it begins to die, and saved in its place.</summary>
    string? m_legacy;

    bool DiesAtOnce => m_instakillOverride || Definition.InstaDeathOnDie;

    /// <returns>Whether it dies now; one that is dying already keeps its reason.</returns>
    public bool TrySetToSetToDying(DeathReasonID deathReason, bool instakillOverride = false, float timeToShrinkAndDie = k_timeToShrinkAndDie)
    {
        if (!CanDieFromTimeoutRightNow()) return false;
        SetMatchState(MatchStateID.Dying);
        m_deathReason = deathReason;
        bool leavesLoot = deathReason is DeathReasonID.LifeTimedOut or DeathReasonID.HarvestedAway or DeathReasonID.Tapped;
        m_legacy = leavesLoot ? Definition.DeathLootTable?.DropPrefab() : null;
        if (s_dropTargetMostRecentTarget == this) HideDropTargetHighlightAndInfo();
        m_instakillOverride |= instakillOverride;
        if (DiesAtOnce) return true;

        m_deathTimer ??= new();
        m_deathTimer.Set(timeToShrinkAndDie);
        ObjectAnim.PlayDieFromTimeout(this);
        return true;
    }

    /// <summary>Only what rests on waking land grows older.</summary>
    public bool CanLoseLifetimeRightNow() =>
        Idle && !Dead && !InFog && (Definition.IsUIKindOfObject || !Game.InAnEventArea_Type2_ScorePuzzle);

    public bool CanDieFromTimeoutRightNow() => !IsTakenUp;

    /// <summary>It goes, and may leave something behind. In a friend's camp nothing dies.</summary>
    public void TriggerDeathLootTableAndKillMe()
    {
        if (Game.GameState == GameStateID.InFriendCamp) return;
        if (m_deathReason == DeathReasonID.LifeTimedOut) GameActionHandler.RegisterAction(GameActionTypeID.DieFromTimeout, this);

        var place = Position2D;
        DestroyDrawnObject(m_deathReason);
        if (string.IsNullOrEmpty(m_legacy)) return;
        CreateAtPointAndSwoopToFreeCell(m_legacy, place);
        PlaySound(static audio => audio.SFX_ObjectGrowsOrMiscAppears);
    }

    SaveData_DrawnObject? GetLegacyToSave()
    {
        if (MatchObjectDefinition.GetDefinition(m_legacy ?? "") is not { } kind || Create_SaveData(kind) is not { } record) return null;
        (record.m_exists_position, record.m_position) = (true, GetPositionToSave());
        return record;
    }

    void UpdateDying()
    {
        if (DiesAtOnce || m_deathTimer is null || m_deathTimer.IsUpdateDone(Clock.FrameTime)) TriggerDeathLootTableAndKillMe();
    }
}
