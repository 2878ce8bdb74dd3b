using System.Globalization;

namespace Corvalis.Brambleton;

/// <remarks>A time in which nobody gets tired. It outlives the run.</remarks>
public static partial class RewardItemSystem
{
    /// <summary>Begins such a time, or makes the running one longer.</summary>
    /// <param name="laterShowUI">Whether something flies to the HUD first, which then shows it.</param>
    public static void EnableUnlimitedWorkSystem(TimeSpan duration, bool laterShowUI)
    {
        var monitor = CommonUISystem.Instance.mainPanel.BuffMonitor;
        var now = monitor.WorkTime;
        var end = now;
        if (monitor.CheckLimitlessTimeLeft())
        {
            if (!laterShowUI) monitor.WatchUnlimitWork(true);
            Component_MonsterHome.AwakeAllDragons();
            Write(Consts.AD_UnlimitedWorkStart, now);
        }
        else end = monitor.UnlimitedWorkEndTime;
        Write(Consts.AD_UnlimitedWorkEnd, end + duration);
        monitor.ReadTimes();
    }

    /// <summary>Nobody could work for a while.</summary>
    internal static void PostponeUnlimitedWork(TimeSpan pause)
    {
        var monitor = CommonUISystem.Instance.mainPanel.BuffMonitor;
        Write(Consts.AD_UnlimitedWorkStart, monitor.UnlimitedWorkStartTime + pause);
        Write(Consts.AD_UnlimitedWorkEnd, monitor.UnlimitedWorkEndTime + pause);
        monitor.ReadTimes();
    }

    /// <summary>It is booked already; what flies is only a picture. When it arrives, the HUD shows the time.</summary>
    internal static void FlyUnlimitedWork()
    {
        var monitor = CommonUISystem.Instance.mainPanel.BuffMonitor;
        var panel = UIManager.GetLastShowingUI();
        if (panel) UICollectEffect.StartPlay(UICollectEffectType.DragonUnlimitedWork, panel.SceneObject, monitor.Target, 1, Watch);
        else DelayInvoke.DelayDo(Watch, 0.1f);

        void Watch() => monitor.WatchUnlimitWork(true);
    }

    internal static void Write(string key, DateTime time) => Prefs.SetString(key, time.ToFileTimeUtc().ToString(CultureInfo.InvariantCulture));
}
