namespace Corvalis.Brambleton;

/// <summary>Lets the bar over a thing run out. Whoever it belongs to says how much time is left.</summary>
public sealed class ProgressMeter_TimeDown : Component
{
    const string Asleep = "1f4a4";

    Component_ProgressMeter m_meter = null!;
    float _shown = -1;

    public TimeDownEndStateID m_endState { get; set; } = TimeDownEndStateID.ShowExpired;

    public bool m_expired { get; private set; }

    /// <summary>In seconds, as what is left of it.</summary>
    public float m_duration { get; set; }

    public float m_secondsLeft { get; set; }

    /// <returns>1 for something that lasts for ever.</returns>
    public static float ProgressValue(float secondsLeft, float duration) => duration == 0 ? 1 : secondsLeft / duration;

    /// <summary>Takes the time from an offer's timer.</summary>
    public void Follow(TimerData? timer)
    {
        if (timer is null) return;
        (m_duration, m_secondsLeft) = ((float)timer.Duration, timer.Status == EnumTimerStatus.EXPIRED ? -1 : (float)timer.RemainingTime);
    }

    /// <summary>Says that it is too late: the clock has gone to sleep.</summary>
    public void SetExpiredState()
    {
        m_meter.Icon = Asleep;
        m_meter.Header = Terms.Find("Dialogs/ProgressionDupe_TimerLabel");
        m_meter.Text = Terms.Find("Script/ContentsPerished");
    }

    protected override void OnCreated() => m_meter = SceneObject.Get<Component_ProgressMeter>()!;

    protected override void OnUpdate()
    {
        if (m_expired) return;
        bool isVisit = Game.GameState == GameStateID.InFriendCamp;
        if (isVisit || m_secondsLeft < 0) Expire(isKilled: isVisit || m_endState == TimeDownEndStateID.KillMeter);
        else Show();
    }

    void Expire(bool isKilled)
    {
        m_expired = true;
        m_meter.Value = 0;
        if (isKilled) SceneObject.Destroy();
        else SetExpiredState();
    }

    void Show()
    {
        float seconds = MathF.Floor(m_secondsLeft);
        m_meter.Value = ProgressValue(m_secondsLeft, m_duration);
        if (seconds == _shown) return;
        _shown = seconds;
        m_meter.Text = m_secondsLeft > 0 ? UIGlobal.GetFormatTime((long)seconds) : "";
    }
}

/// <summary>What becomes of the bar when the time is over.</summary>
public enum TimeDownEndStateID
{
    KillMeter,
    ShowExpired,
}
