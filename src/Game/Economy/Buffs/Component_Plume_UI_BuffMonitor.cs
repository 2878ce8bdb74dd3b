using System.Globalization;
using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <summary>The magic that works just now, and how long it lasts.</summary>
public sealed partial class Component_Plume_UI_BuffMonitor : HudFeature
{
    const float Width = 170;

    readonly UITally UnlimitedWork = new("1f31e", Width, 56);
    readonly UITally CelebrationBuffObj = new("2728", Width, 56);
    readonly Row _both;

    DateTime UnlimitedWorkStartTime;
    bool UnlimitedWorkWatching;

    public Component_Plume_UI_BuffMonitor() : base(HudGroup.Tallies, order: 50)
    {
        _both = Hold(Row(Tokens.Near, UnlimitedWork, CelebrationBuffObj));
        CelebrationBuffObj.Tapped = Event_BuffClick;
        UnlimitedWork.SceneObject.Active = CelebrationBuffObj.SceneObject.Active = false;
    }

    /// <summary>As it was read last.</summary>
    public DateTime UnlimitedWorkEndTime { get; private set; }

    /// <summary>Where flies what begins it.</summary>
    public SceneObject Target => SceneObject.Active ? SceneObject : CommonUISystem.Instance.mainPanel.Bar_Energy.Icon;

    public override void OnPlaceReady() => CheckStatus();

    /// <summary>Whether the time in which nobody gets tired is over. One that begins in the future is one from before the clock was set back.</summary>
    public bool CheckLimitlessTimeLeft()
    {
        (UnlimitedWorkStartTime, UnlimitedWorkEndTime) = (Read(Consts.AD_UnlimitedWorkStart), Read(Consts.AD_UnlimitedWorkEnd));
        return UnlimitedWorkStartTime > Clock.UtcDate || Clock.UtcDate > UnlimitedWorkEndTime;
    }

    public void WatchUnlimitWork(bool isOn)
    {
        UnlimitedWorkWatching = LocalDB.isELF_LimitlessWork = isOn;
        UnlimitedWork.SceneObject.Active = isOn;
        ShowWhatWorks();
    }

    public TimeSpan GetLimitlessTimeLeft() => UnlimitedWorkEndTime - Clock.UtcDate;

    public string GetFormattedTimeRemaining() => UIGlobal.GetFormatTime((long)Math.Ceiling(GetLimitlessTimeLeft().TotalSeconds));

    public void CheckStatus()
    {
        WatchUnlimitWork(Game.InAHomeArea && Game.GameState == GameStateID.InLevel && !CheckLimitlessTimeLeft());
        CheckCelebration();
        ShowWhatWorks();
    }

    protected override void OnUpdate()
    {
        if (UnlimitedWorkWatching)
        {
            if (CheckLimitlessTimeLeft()) WatchUnlimitWork(false);
            else UnlimitedWork.Text = GetFormattedTimeRemaining();
        }
        if (isOpenBuffNow) UpdateCelebration();
    }

    protected override Vector2 Measure(float room) => _both.Want(room);

    protected override void Arrange(Vector2 size) => Put(_both, SKRect.Create(size.X, size.Y));

    /// <summary>It takes no room on the HUD while nothing works.</summary>
    void ShowWhatWorks() => SceneObject.Active = UnlimitedWork.SceneObject.Active || CelebrationBuffObj.SceneObject.Active;

    static DateTime Read(string key) =>
        long.TryParse(Prefs.GetString(key), CultureInfo.InvariantCulture, out long time) && time > 0 && time < DateTime.MaxValue.ToFileTimeUtc()
            ? DateTime.FromFileTimeUtc(time)
            : default;
}

public sealed partial class UIPanel_MainPanel
{
    public Component_Plume_UI_BuffMonitor BuffMonitor { get; } = new();
}
