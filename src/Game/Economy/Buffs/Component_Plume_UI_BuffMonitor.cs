using System.Globalization;
using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <summary>The magic that works just now, and how long it lasts.</summary>
public sealed partial class Component_Plume_UI_BuffMonitor : HudFeature
{
    const float Width = 184, BarWidth = 110, Thin = 16;

    readonly UITally UnlimitedWork = new("1f31e", Width, 56);
    readonly UIProgress UnlimitedWorkSlider = Progress(Tokens.Yellow, BarWidth, Thin);
    readonly UITally CelebrationBuffObj = new("2728", Width, 56);
    readonly UIProgress ProgressSprite = Progress(Tokens.Violet, BarWidth, Thin);
    readonly Widget _work;
    readonly Widget _celebration;

    bool UnlimitedWorkWatching;
    DateTime? _idleSince;

    public Component_Plume_UI_BuffMonitor() : base(HudGroup.Tallies, order: 50)
    {
        _work = Over(UnlimitedWork, .5f, 1, UnlimitedWorkSlider, dx: Thin, dy: 2);
        _celebration = Over(CelebrationBuffObj, .5f, 1, ProgressSprite, dx: Thin, dy: 2);
        Whole = Row(Tokens.Near, _work, _celebration);
        CelebrationBuffObj.Tapped = Event_BuffClick;
        _work.SceneObject.Active = _celebration.SceneObject.Active = false;
    }

    /// <summary>As it was read last.</summary>
    public DateTime UnlimitedWorkStartTime { get; private set; }

    /// <summary>The same.</summary>
    public DateTime UnlimitedWorkEndTime { get; private set; }

    /// <summary>By the clock of those who work.</summary>
    public DateTime WorkTime => IdleSince ?? Clock.UtcDate;

    /// <summary>Where flies what begins it.</summary>
    public SceneObject Target => SceneObject.Active ? SceneObject : CommonUISystem.Instance.mainPanel.Bar_Energy.Icon;

    /// <summary>A game may stay open until the next year, which has a plan of its own.</summary>
    public override void OnPlaceReady()
    {
        ResetInitBuff();
        CheckStatus();
    }

    /// <summary>Whether the time in which nobody gets tired is over. One that begins in the future is one from before the clock was set back.</summary>
    public bool CheckLimitlessTimeLeft()
    {
        ReadTimes();
        return IsOver;
    }

    public void WatchUnlimitWork(bool isOn)
    {
        UnlimitedWorkWatching = LocalDB.isELF_LimitlessWork = isOn;
        if (!isOn) IdleSince = null;
        _work.SceneObject.Active = isOn;
        ShowWhatWorks();
    }

    public TimeSpan GetLimitlessTimeLeft() => UnlimitedWorkEndTime - WorkTime;

    public string GetFormattedTimeRemaining() => UIGlobal.GetFormatTime((long)Math.Ceiling(GetLimitlessTimeLeft().TotalSeconds));

    /// <summary>Since when nobody can work at home, because of a window or since the player is away. Meanwhile, their time stands still, too.
    /// If he ends the game, it goes on standing still only where he was away.</summary>
    DateTime? IdleSince
    {
        get => _idleSince;
        set
        {
            _idleSince = value;
            if (value is { } since && !Game.IsAtHome) RewardItemSystem.Write(Consts.AD_UnlimitedWorkIdle, since);
            else if (Prefs.HasKey(Consts.AD_UnlimitedWorkIdle)) Prefs.DeleteKey(Consts.AD_UnlimitedWorkIdle);
        }
    }

    bool IsOver => UnlimitedWorkStartTime > WorkTime || WorkTime > UnlimitedWorkEndTime;

    float TimeLeftForSlider => InPixels(GetLimitlessTimeLeft() / (UnlimitedWorkEndTime - UnlimitedWorkStartTime));

    public void CheckStatus()
    {
        bool isOver = CheckLimitlessTimeLeft();
        var since = IdleSince;
        WatchUnlimitWork(Game.IsAtHome && !isOver);
        if (!Game.IsAtHome && !isOver) IdleSince = since ?? Clock.UtcDate;
        CheckCelebration();
        ShowWhatWorks();
    }

    protected override void OnUpdate()
    {
        if (UnlimitedWorkWatching)
        {
            StopWhileIdle();
            if (IsOver) WatchUnlimitWork(false);
            else
            {
                UnlimitedWork.Text = GetFormattedTimeRemaining();
                UnlimitedWorkSlider.Value = TimeLeftForSlider;
            }
        }
        if (isOpenBuffNow) UpdateCelebration();
    }

    void StopWhileIdle()
    {
        if (!Game.IsAtHome || Game.IsSimulationPaused()) IdleSince ??= Clock.UtcDate;
        else if (IdleSince is { } since)
        {
            IdleSince = null;
            if (Clock.UtcDate > since) RewardItemSystem.PostponeUnlimitedWork(Clock.UtcDate - since);
        }
    }

    /// <summary>It takes no room on the HUD while nothing works.</summary>
    void ShowWhatWorks() => SceneObject.Active = _work.SceneObject.Active || _celebration.SceneObject.Active;

    /// <summary>A bar is drawn anew only when one would see it.</summary>
    static float InPixels(double share) => MathF.Round((float)share * BarWidth) / BarWidth;

    /// <summary>Whoever has changed them calls it.</summary>
    internal void ReadTimes()
    {
        (UnlimitedWorkStartTime, UnlimitedWorkEndTime) = (Read(Consts.AD_UnlimitedWorkStart), Read(Consts.AD_UnlimitedWorkEnd));
        if (Read(Consts.AD_UnlimitedWorkIdle) is var since && since != default) _idleSince = since;
    }

    static DateTime Read(string key) =>
        long.TryParse(Prefs.GetString(key), CultureInfo.InvariantCulture, out long time) && time > 0 && time < DateTime.MaxValue.ToFileTimeUtc()
            ? DateTime.FromFileTimeUtc(time)
            : default;
}

public sealed partial class UIPanel_MainPanel
{
    public Component_Plume_UI_BuffMonitor BuffMonitor { get; } = new();
}
