/*
 * Ties an object on the board to one clock offer, counts its time down on a meter and destroys the
 * object when the time is up. OnCreated finds the object, RestoreFrom may bring back a saved
 * offer, and OnStarted otherwise takes the next free one from QVAlarmClockManager. The time is
 * reckoned from a saved start, not counted in frames, so it runs on while the game is closed.
 */
namespace Corvalis.Brambleton;

/// <summary>An alarm clock on the board: it can be had cheaper as long as it stands there.</summary>
public sealed class Component_AlarmBonus : Component, ISavedPart
{
    DrawnObject drawnObject = null!;
    Component_ProgressMeter? _meter;
    float _previousTimeRemaining = -1;
    /// <summary>
    /// Kept beside the clock, so that an id which no longer finds one is still written back by
    /// SaveTo.
    /// </summary>
    string? _savedAlarmId;

    /// <summary>Ticks of UTC.</summary>
    public long startingTime { get; private set; }

    /// <summary>The offer that it stands for.</summary>
    public QVAlarmClock? alarmClock { get; private set; }

    public bool isOnCell => drawnObject.OnAnyCell();

    public void Init(QVAlarmClock alarm)
    {
        alarmClock = alarm;
        alarm.attachedDrawnObjectGuid = drawnObject.GUID_String;
        startingTime = Clock.UtcDate.Ticks;
    }

    /// <summary>
    /// A clock with a timeout of 1800 that started 600 seconds ago has 1200 left; it never goes
    /// below 0, which is also the answer without a clock.
    /// </summary>
    public float GetTimeRemaining() => alarmClock is null
        ? 0
        : MathF.Max(0, (float)(alarmClock.timeout - (Clock.UtcDate - new DateTime(startingTime)).TotalSeconds));

    public void UpdateMeterProgress(float seconds)
    {
        _previousTimeRemaining = seconds;
        if (!_meter || alarmClock is null) return;
        _meter.Value = seconds / alarmClock.timeout;
        _meter.Text = Timer.GetDisplayString(seconds, addLeadingZeros: false, numberOfSignificantSections: 1);
    }

    /// <summary>The time has gone on while nobody played.</summary>
    public void RestoreFrom(SaveData_DrawnObject record)
    {
        _savedAlarmId = record.m_alarmBonusId;
        if (_savedAlarmId is null) return;
        startingTime = record.m_alarmBonusStartingTime;
        alarmClock = QVAlarmClockManager.GetAlarmClockWithId(_savedAlarmId);
        if (alarmClock is not null) alarmClock.attachedDrawnObjectGuid = $"{record.m_guid}";
    }

    public void SaveTo(SaveData_DrawnObject record) =>
        (record.m_alarmBonusId, record.m_alarmBonusStartingTime) = (alarmClock?.id ?? _savedAlarmId, startingTime);

    protected override void OnCreated() => drawnObject = SceneObject.Get<DrawnObject>()!;

    protected override void OnStarted()
    {
        // Only an object that stands on a cell and has no offer yet takes one; a restored offer
        // keeps its old start.
        if (alarmClock is null && isOnCell && QVAlarmClockManager.GetNextAlarmClock() is { } next) Init(next);
        if (alarmClock is null) return;
        _meter = drawnObject.AttachProgressBar("Prefabs/Plume/InWorld/WorldUI_Slider_AlarmBonus");
        UpdateMeterProgress(GetTimeRemaining());
    }

    protected override void OnUpdate()
    {
        if (alarmClock is null || !_meter) return;
        float left = GetTimeRemaining();
        // The meter is written again only after more than a second has gone by, not in each frame.
        if (left <= 0) drawnObject.DestroyDrawnObject(DeathReasonID.LifeTimedOut);
        else if (MathF.Abs(left - _previousTimeRemaining) > 1) UpdateMeterProgress(left);
    }
}

/// <summary>Stands for several alarm clocks at once.</summary>
public sealed class Component_AlarmBonus_Merged : Component
{
    protected override void OnStarted()
    {
        // An icon is only a picture of the object, and must not change the sleep reduction or
        // cause a save.
        if (!SceneObject.Get<DrawnObject>()!.IsIcon) QVAlarmClockManager.OnAlarmsMerge();
    }
}
