namespace Corvalis.Brambleton;

/// <summary>What it can stand, and what is left when it can't any more.</summary>
public partial class DrawnObject
{
    /// <summary>Seconds after a hit until its meter goes away.</summary>
    public const float k_secondsToTimeoutHPMeter = 6;

    public float HP;

    /// <summary>It had no hit points left.</summary>
    public bool Killed;

    /// <returns>Whether it dies of it.</returns>
    public bool DoDamage(float amount)
    {
        Flasher.FlashWhite(this);
        return UpdateHP(-amount);
    }

    /// <returns>Whether it dies of it.</returns>
    public bool UpdateHP(float delta)
    {
        const float Nothing = .001f, LastBreath = .01f;
        if (Killed || MathF.Abs(delta) < Nothing) return false;
        HP += delta;
        if (HP <= LastBreath)
        {
            HP = 0;
            DieFromNoHP();
            return true;
        }
        TryShowHealthMeter();
        UpdateHealthMeter();
        return false;
    }

    /// <summary>Each hit keeps it there for a while.</summary>
    public void TryShowHealthMeter()
    {
        (m_meterTimeout ??= new()).Set(k_secondsToTimeoutHPMeter);
        if (!m_meter) AttachProgressBar("Prefabs/Plume/InWorld/WorldUI_Slider_HP_Normal").CallOnUpdate(TimeOutHealthMeter);
    }

    public void UpdateHealthMeter()
    {
        if (!m_meter || Definition.StartingHP <= 0) return;
        m_meter.Value = HP / Definition.StartingHP;
        m_meter.Text = $"{Math.Max(1, (int)HP)}/{Definition.StartingHP}";
    }

    public virtual void DieFromNoHP()
    {
        Killed = true;
        GameActionHandler.RegisterAction(GameActionTypeID.DestroyFromNoHP, this);
        LeaveWreckage();
        if (Definition.DieVFXPrefabName != "") Globals.CreateFromPrefabAt(Definition.DieVFXPrefabName, DrawnObjectPosition);
        PlaySound(_ => Definition.SFX_Destroyed);
        if (!TrySetToSetToDying(DeathReasonID.NoHPLeft)) DestroyDrawnObject(DeathReasonID.NoHPLeft);
    }

    /// <summary>What it breaks into, and what it had with it.</summary>
    void LeaveWreckage()
    {
        for (int i = Definition.BreaksInto is null ? 0 : Definition.BreakIntoCountRange.Random(); i > 0; i--)
            if (Definition.BreaksInto!.DropPrefab() is { } piece) CreateAtPointAndSwoopToFreeCell(piece, Position2D);
        Definition.OnDefeated_Loot1?.TryDropWithinRadius(this, -1, useSwoop: true);
        for (int i = Definition.OnDefeated_Loot2 is null ? 0 : Definition.OnDefeated_Loot2CountRange.Random(); i > 0; i--)
            Definition.OnDefeated_Loot2!.TryDropWithinRadius(this, -1, useSwoop: true);
    }

    void TimeOutHealthMeter(Component_ProgressMeter meter)
    {
        if (m_meterTimeout!.IsUpdateDone(Clock.FrameTime)) DetachProgressBar();
    }
}
