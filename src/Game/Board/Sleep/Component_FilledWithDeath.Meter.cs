namespace Corvalis.Brambleton;

/// <summary>Shows how much daylight it has had, or why that doesn't help here.</summary>
public sealed partial class Component_FilledWithDeath
{
    const string Bar = "WorldUI_Slider_HealLand";
    /// <summary>The deeper the sleep, the wider it is.</summary>
    const float LeastWidth = 1, WidthOfLevel = .14f;

    const float k_METER_TIMEOUT_HEAL_SEQUENCE = .75f;
    const float k_METER_TIMEOUT_TAPPED_BY_PLAYER = 2;

    Component_ProgressMeter? _meter;
    float? _meterTimeLeft;
    FloatingText? _excuse;

    public void TryShowMeterFromPlayerTouch(Cell cell)
    {
        if (IsIslandDeath())
        {
            if (InputManager.InputJustPressed(KeyInputID.MainAction)) Game.Place.OnSleepersTouched(cell);
            return;
        }
        if (IsImmune())
        {
            ShowImmuneInfo();
            return;
        }
        TryShowMeter();
        if (_meter) _meter.Header = Terms.Find("Script/WantsDaylight");
        StartMeterTimeout(k_METER_TIMEOUT_TAPPED_BY_PLAYER);
        IsOn = true;
    }

    public void TryDestroyMeter()
    {
        if (_meter) _meter.DetachProgressBar();
        (_meter, _meterTimeLeft) = (null, null);
    }

    /// <summary>It stays until a time is set. Whoever is woken after all has nothing to say against it.</summary>
    void TryShowMeter()
    {
        if (IsImmune())
        {
            if (NeedsMoreHealing) ShowImmuneInfo();
            return;
        }
        if (!_meter) _meter = Component_ProgressMeter.Create(SceneObject, Bar, height: 0, LeastWidth + WidthOfLevel * m_startingDeadLevel);
        _meterTimeLeft = null;
        ShowHealing();
    }

    void StartMeterTimeout(float seconds) => _meterTimeLeft = seconds;

    void UpdateMeter()
    {
        if (!_meter) return;
        ShowHealing();
        if (_meterTimeLeft is { } left) _meterTimeLeft = left - Clock.FrameTime;
        if (_meterTimeLeft <= 0) TryDestroyMeter();
    }

    void ShowHealing()
    {
        _meter!.Value = 1 - m_HP / m_maxHP;
        _meter.Text = $"{(int)(m_maxHP - m_HP)}/{(int)m_maxHP}";
    }

    /// <summary>It doesn't say so again while one can still read it.</summary>
    void ShowImmuneInfo()
    {
        if (_excuse) return;
        EffectRenderer.Play("ParticleRoot_Zzz", Place);
        _excuse = FloatingText.Create("Script/ImmuneLand", TextTypeID.LocKey, "FloatingTextPro_InfoNormal_White", Place, .3f, 0, 0, 1);
    }
}
