namespace Corvalis.Brambleton;

/// <remarks>What stands over a house in which somebody sleeps: how long it takes, and a way to shorten it.</remarks>
public sealed partial class Component_MonsterHome
{
    const float m_speedUpCostPerMinute = .5f;

    /// <summary>Set by a lesson: the first wake-up is free.</summary>
    const string FirstWakeUp = "FirstWakeUpElf";

    static readonly string[] k_ellipses = ["", ".", "..", "..."];

    readonly Timer m_ellipsisTimer = new(1.4f);

    int m_ellispisCount;
    int m_agreedUponSpeedUpCost = 1;
    int _shownSeconds;
    Component_ProgressMeter? m_progressMeter;
    Component_SleepingBar? sleepingBar;
    EffectRenderer? m_zzzParticles;
    EffectRenderer? m_chimneySmoke;
    SceneObject? m_sleepControl;

    public Component_ProgressMeter? ProgressMeter => m_progressMeter;

    public void SetFocused() => FocusedHome = this;

    /// <summary>It is about this house that the player is asked.</summary>
    public void UpdateRewardBtn() => currentWaveSleeperHome = this;

    /// <summary>The bar is there as long as somebody sleeps.</summary>
    public void UpdateProgressMeterPresence()
    {
        if (Game.GameState == GameStateID.InFriendCamp || (bool)m_progressMeter == (currentSleeper && HasSleeper)) return;
        if (m_progressMeter)
        {
            m_drawnObject.DetachProgressBar();
            m_progressMeter = null;
            return;
        }
        m_progressMeter = m_drawnObject.AttachProgressBar("Prefabs/Plume/InWorld/WorldUI_Slider_Sleep");
        m_progressMeter.TryInitSpeedUpButton(Event_SpeedUpClicked);
        sleepingBar = m_progressMeter.SceneObject.Add<Component_SleepingBar>();
        sleepingBar.ShowRewardBtn(this);
        _shownSeconds = -1;
    }

    /// <summary>Half a gem for each minute that the first one has still to sleep, and one for each minute of the others.</summary>
    public int GetSpeedUpCost()
    {
        if (!HasSleeper || Prefs.GetInt(FirstWakeUp) != 0) return 0;
        const int SecondsInMinute = 60;
        int minutesLeft = Math.Max(0, sleepAppointmentFinishTime?.SecondsLeft ?? 0) / SecondsInMinute;
        return Math.Max(1, (int)(m_speedUpCostPerMinute * minutesLeft + SleepSeconds / SecondsInMinute * (Sleepers.Count - 1)));
    }

    public void Event_SpeedUpClicked()
    {
        if (UI_TutorManager.currentTutorStep == TutorStep.Tip_AwakeElf) UI_TutorManager.GoNextTutor();
        UI_TutorManager.MarkDone(TutorStep.Tip_AwakeElf);
        m_agreedUponSpeedUpCost = GetSpeedUpCost();
        UpdateRewardBtn();
        UIManager.Instance.OpenUIPanel(ModalDialogDefinition.Presets.PurchaseConfirmation(
            ScriptLocalization.Get("Script/Dialog_WakeAll_Title"), ScriptLocalization.Get("Script/Dialog_WakeAll_Body"),
            CurrencyID.Premium, m_agreedUponSpeedUpCost, obscureScreen: true, focalObject: null, showSpinningRaysForFocalObject: false,
            Event_SpeedUpConfirmed, eventCancelled: null, showAdButton: true, ADRewardType.SleeperTime));
    }

    /// <summary>Whoever woke up while the player was asked costs nothing, and neither does the time that has passed.</summary>
    public void Event_SpeedUpConfirmed()
    {
        if (!this || !HasSleeper) return;
        m_agreedUponSpeedUpCost = Math.Min(m_agreedUponSpeedUpCost, GetSpeedUpCost());
        bool isPaid = Deal.Buy(CurrencyID.Premium, m_agreedUponSpeedUpCost, EnumEconSpendType.WAKE_UP, WakeForDew, m_drawnObject.Definition);
        if (!isPaid) Currencies.ShowNotEnoughPremiumCurrency();
    }

    void WakeForDew()
    {
        LocalDB.UpdateGemSpendInOneDay(GemSpendTo.WakeElf, m_agreedUponSpeedUpCost);
        if (Prefs.GetInt(FirstWakeUp) != 0) Prefs.SetInt(FirstWakeUp, 0);
        EffectRenderer.Play("ParticleRoot_SpeedUp", m_drawnObject.DrawnObjectPosition2D);
        m_drawnObject.PlaySound(static audio => audio.SFX_WakeDragons);
        SpedUp_WakeAllDragons();
    }

    void UpdateLook()
    {
        SetSteaming(ref m_zzzParticles, HasSleeper, "ParticleRoot_Zzz", Door);
        SetSteaming(ref m_chimneySmoke, Relaxers.Count > 0, "ParticleRoot_ChimneySmoke", Chimney);
        if (m_progressMeter && sleepAppointmentFinishTime is { } appointment) UpdateBar(appointment.SecondsLeft);
        if (BrambletonAppConfig.MANUAL_WAKE_SLEEP_ENABLED) UpdateSleepControl();
    }

    /// <summary>Only one house has it.</summary>
    void UpdateSleepControl()
    {
        if (!FocusedHome) Monster.SetHomeFocus();
        if (!m_sleepControl)
        {
            if (FocusedHome != this) return;
            m_sleepControl = new SceneObject("Sleep control", m_drawnObject.m_root);
            m_sleepControl.Add<Component_DragonSleepControl>(it => it.AttachTo(this));
        }
        m_sleepControl.Active = FocusedHome == this;
    }

    /// <summary>Once a second, or when a dot is added.</summary>
    void UpdateBar(int secondsLeft)
    {
        bool isNextDot = m_ellipsisTimer.IsUpdateDone(Clock.FrameTime);
        if (isNextDot)
        {
            m_ellispisCount = (m_ellispisCount + 1) % k_ellipses.Length;
            m_ellipsisTimer.Reset();
        }
        if (!isNextDot && secondsLeft == _shownSeconds) return;
        _shownSeconds = secondsLeft;
        float length = SleepSeconds;
        m_progressMeter!.Value = length > 0 ? (length - secondsLeft) / length : 1;
        m_progressMeter.Text = Timer.GetDisplayString(Math.Max(0, secondsLeft), addLeadingZeros: false, numberOfSignificantSections: 1);
        string count = Sleepers.Count > 1 ? $"({Sleepers.Count}) " : "";
        m_progressMeter.Header = $"{count}{ScriptLocalization.Get("Script/Sleeping")}{k_ellipses[m_ellispisCount]}";
    }

    /// <summary>Made when it is needed first, and kept.</summary>
    void SetSteaming(ref EffectRenderer? steam, bool on, string template, Vector2 place)
    {
        if (!steam)
        {
            if (!on) return;
            var made = Globals.CreateFromPrefab(template);
            if (!made) return;
            made.Parent = m_drawnObject.m_localPositionAnimTarget;
            made.LocalPosition = new(place, -.1f);
            steam = made.Get<EffectRenderer>();
        }
        else if (on != steam.IsPlaying)
        {
            if (on) steam.Play();
            else steam.Stop();
        }
    }

    /// <summary>Somebody has gone to bed: if it was the last one, it gets quiet, and the player is told what to do now.</summary>
    public void ShowSleepGameTips()
    {
        const int Many = 5;
        const float SecondsToSilence = 5;
        if (Monster.ActiveMonsters.Count > 0) return;
        Game.CurrentLevel?.Data.WindLootData?.AllCampMonstersAsleep();

        if (UI_TutorManager.Teach("asleep")) return;
        if (Sleepers.Count >= Many && BrambletonAppConfig.MANUAL_WAKE_SLEEP_ENABLED && TomeTip.ShowGameTip(GameTipTypeID.Tip_WakeTest_AllAsleep)) return;
        if (Sleepers.Count >= Many && !BrambletonAppConfig.MANUAL_WAKE_SLEEP_ENABLED && TomeTip.ShowGameTip(GameTipTypeID.Tip_ManySleep, () => Sleepers.Count >= Many && IsInSight))
            UIPanel_MainPanel.ShowAllMonsterSleepTips();
        else if (AudioManager.Exists) MusicManager.AudioPlayer.FadeOut(SecondsToSilence, 0, pauseAfterFade: true);
    }
}
