namespace Corvalis.Brambleton;

/// <summary>A craftsman of the island. Each job needs one, from its first second to its last; he is known by what he works on.</summary>
public sealed partial class Worker
{
    const string Extra = "extra";

    ulong m_targetGuid;
    TimeStamp m_busyTimeStamp = TimeStamp.Current;

    /// <summary>The first who is idle is taken.</summary>
    public static List<Worker> Workers { get; private set; } = [];

    public string name { get; private init; } = "";

    /// <summary>What he works on; null if he is idle, or if it is gone.</summary>
    public DrawnObject? Target => m_targetGuid != 0 && DrawnObject.GuidMap.GetValueOrDefault(m_targetGuid) is var target && target ? target : null;

    /// <summary>He is free by himself when his time is over or his work is gone, even if nobody has told him.</summary>
    public bool IsIdle => m_busyTimeStamp.SecondsLeft <= 0 || !Target;

    public static Worker? GetIdleWorker()
    {
        SettleExtra();
        return Workers.Find(static it => it.IsIdle);
    }

    public static Worker? GetWorkerByTagret(DrawnObject target) => Workers.Find(it => it.m_targetGuid == target.m_guid);

    /// <summary>Who will be free next.</summary>
    public static Worker? GetEarlyFinishWorker() => Workers.Where(static it => !it.IsIdle).MinBy(static it => it.m_busyTimeStamp.SecondsLeft);

    /// <summary>Finds somebody for a job: the one who is at it already, or the first who is idle.</summary>
    /// <returns>Null if all are busy. The player has been told so.</returns>
    public static Worker? PopWorkerToDo(DrawnObject target, TimeStamp end)
    {
        var craftsman = GetWorkerByTagret(target) ?? GetIdleWorker();
        if (craftsman is null) TellThatAllAreBusy();
        else craftsman.SetToWork(target, end);
        return craftsman;
    }

    /// <summary>Also when the end of his job has moved.</summary>
    public void SetToWork(DrawnObject target, TimeStamp end)
    {
        if (m_targetGuid != target.m_guid) GoalManager.IslandUseWorker();
        (m_targetGuid, m_busyTimeStamp) = (target.m_guid, new(end));
        Changed();
    }

    /// <summary>He is done there. Where a clock still ran to its end, he may have begun elsewhere already.</summary>
    public void SetToIdle(DrawnObject target)
    {
        if (m_targetGuid != target.m_guid) return;
        (m_targetGuid, m_busyTimeStamp) = (0, TimeStamp.Current);
        SettleExtra();
        Changed();
    }

    /// <summary>One more for ever.</summary>
    public static void AddWorkers()
    {
        int number = 1;
        while (Workers.Exists(it => it.name == $"w{number}")) number++;
        Workers.Add(new() { name = $"w{number}" });
        Changed();
    }

    /// <summary>One more for some days. Days that are paid for aren't lost.</summary>
    /// <param name="isFree">The first time he is a present, for a shorter while.</param>
    public static void AddExtraWorkersHasName(bool isFree)
    {
        long from = Math.Max(LocalDB.ExWorkerTime, LocalDB.GetServerSecTimeNow());
        LocalDB.UpdateDemonIslandExWorkerTime(from + DaysOfExtra(isFree) * TimeStamp.k_SECONDS_IN_DAY);
        SettleExtra();
        Changed();
    }

    public static int DaysOfExtra(bool isFree) => isFree ? 3 : 7;

    /// <returns>The idle ones of all: "1/3".</returns>
    public static string GetUIWorkerInfo()
    {
        SettleExtra();
        return $"{Workers.Count(static it => it.IsIdle)}/{Workers.Count}";
    }

    /// <summary>He comes with his time, and goes when it is over; but first he finishes what he is at.</summary>
    static void SettleExtra()
    {
        var extra = Workers.Find(static it => it.name == Extra);
        if (extra is null && UIHelper.HasExWorker) Workers.Add(new() { name = Extra });
        else if (extra is { IsIdle: true } && !UIHelper.HasExWorker) Workers.Remove(extra);
    }

    static void Changed()
    {
        SaveData();
        RefreshSigns();
        if (CommonUISystem.Exists) CommonUISystem.Instance.mainPanel.IslandWorkerUI.RefreshWorkerCount();
    }

    /// <summary>Signs over sites tell whether somebody could come.</summary>
    internal static void RefreshSigns()
    {
        foreach (var site in DrawnObject.Builds) site.WakeUp();
        foreach (var mine in DrawnObject.AllMineList) mine.WakeUp();
    }

    /// <summary>Or asleep: then they only need a tap. Else one more of them is offered, the first time.
    /// Later the player is led to the job that ends first, unless he has found somebody meanwhile.</summary>
    static void TellThatAllAreBusy()
    {
        if (Workers.Count == 0)
        {
            Turns.Ask(Moment.Free, static () => LeadTo("UI/DemonIsland/WorkersAsleep", DrawnObject.GetDefObject("Worker1")?.Find(static it => it)));
            return;
        }
        if (!UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland_DemonShip1) && UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland_WorkerShop))
        {
            Turns.Ask(Moment.Free, static () =>
            {
                QVAnalyticsHelper.FirebaseTrackEvent("demonisland_step12_show_craftsman");
                UI_TutorManager.RunTutorWithTutorStep(TutorStep.Tip_DemonIsland_WorkerShop);
                UI_TutorManager.MarkDone(TutorStep.Tip_DemonIsland_WorkerShop);
            });
            return;
        }
        DemonIslandManager.TryShowWorkerBillingPanel();
        Turns.Ask(Moment.Free, static () =>
        {
            if (GetIdleWorker() is null) LeadTo("UI/DemonIsland/AllWorkerTip", GetEarlyFinishWorker()?.Target);
        });
    }

    static void LeadTo(string words, DrawnObject? thing)
    {
        const float SecondsOfArrow = 5, LowerThanUsual = -.4f;

        UIManager.ShowUIFloatingText(Terms.Find(words));
        if (!thing) return;
        thing.AddTapArrowObstacle(SecondsOfArrow, LowerThanUsual);
        CameraManager.Instance.SetFollowTarget(thing, useGlide: true);
        CameraManager.Instance.SetCameraCenterOffset(0, 0, 0, 0);
    }
}
