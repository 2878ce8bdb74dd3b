namespace Corvalis.Brambleton;

/// <remarks>Calls sleepers and others out before their time. The next sleeper takes over the time that is left.</remarks>
public sealed partial class Component_MonsterHome
{
    const int k_BONUS_WORK_CAPACITY_WHEN_PAYING_TO_WAKE = 100;
    const int k_NEW_PLAYER_BONUS_OVERALL_WORK_CAPACITY = 35;
    const int k_NEW_PLAYER_BONUS_ENDS_AT_DRAGON_POWER = 10;
    const int k_BONUS_WORK_CAPACITY_CAP_PER_DRAGON = 15;

    public static void AwakeAllDragons()
    {
        const float DelayOfSave = .3f;
        foreach (var home in GetAllMonsterHomes() ?? []) home.ForceWakeAllDragons();
        Game.SaveLevelOrCamp(DelayOfSave);
    }

    /// <summary>Wakes the sleeper who can do most, in whatever house.</summary>
    public static void AwakeABestDragon()
    {
        Component_MonsterHome? chosen = null;
        foreach (var home in GetAllMonsterHomes() ?? [])
            if (!chosen || !chosen.GetBestMonster() || CapacityOf(home.GetBestMonster()) > CapacityOf(chosen.GetBestMonster())) chosen = home;
        if (chosen) chosen.WakeBest();
    }

    /// <summary>The player has watched a film for whoever sleeps in the house that he was asked about.</summary>
    public static void WakeForFilm()
    {
        UIManager.Instance.CloseAllUI();
        Game.player.IncrementRvDragonSleepCount();
        if (currentWaveSleeperHome) currentWaveSleeperHome.WakeBest();
        currentWaveSleeperHome = null;
    }

    /// <summary>The house of the sleeper who can do most, if he has more than a minute to go.</summary>
    public static Component_MonsterHome? GetRewardedVideoCandidateHome(List<Component_MonsterHome>? homes) =>
        homes?.Where(static home => home.HasSleeper && home.sleepAppointmentFinishTime?.SecondsLeft > SecondsWorthAReward)
            .MaxBy(static home => home.Sleepers.Max(CapacityOf));

    /// <summary>A tap calls out somebody who only rests.</summary>
    public void Tapped() => EjectARelaxer();

    /// <returns>Who was woken.</returns>
    public List<Monster> Wake_N_Sleepers(int numToWake, int bonusEnergy)
    {
        var woken = Sleepers.GetRange(0, Math.Clamp(numToWake, 0, Sleepers.Count));
        Sleepers.RemoveRange(0, woken.Count);
        currentSleeper = Sleepers.FirstOrDefault();
        foreach (var sleeper in woken) Wake(sleeper, bonusEnergy);
        return woken;
    }

    public int WakeAllSleepers() => WakeAll(bonusEnergy: 0);

    /// <summary>Whoever rests comes out, too.</summary>
    public void ForceWakeAllDragons()
    {
        WakeAll(GetNewPlayerBonusEnergyForSingleDragon());
        foreach (var relaxer in Empty(Relaxers)) Wake(relaxer, bonusEnergy: 0);
    }

    /// <summary>The player has paid for it, so they come out fresher than they ever were.</summary>
    public void SpedUp_WakeAllDragons()
    {
        if (!HasSleeper) return;
        int bonus = CalculateBonusWorkCapacityPerDragonForPurchaseWakeAll(Sleepers.Count) + GetNewPlayerBonusEnergyForSingleDragon();
        WakeAll(Math.Min(bonus, k_BONUS_WORK_CAPACITY_CAP_PER_DRAGON));
        FloatingText.CreateInfoText(ScriptLocalization.Get("Script/Info_BonusEnergy"), InfoTextColorID.Green, m_drawnObject);
    }

    /// <summary>Sends everybody out, rested or not.</summary>
    public int EjectAllMonstersWithoutRest()
    {
        Monster[] sleepers = Empty(Sleepers), relaxers = Empty(Relaxers);
        currentSleeper = null;
        UpdateProgressMeterPresence();
        foreach (var sleeper in sleepers) ExitHome(sleeper, spreadOut: true, setToWander: false);
        foreach (var relaxer in relaxers) ExitHome(relaxer, spreadOut: true, setToWander: true);
        return sleepers.Length + relaxers.Length;
    }

    public void ForceWakeUpDragon(Monster sleeper)
    {
        if (!Sleepers.Remove(sleeper)) return;
        Wake(sleeper, bonusEnergy: 0);
        FloatingText.CreateInfoText(
            Terms.Say("Script/Rewarded_Woke_Up_N_Dragons", 1), InfoTextColorID.Blue, m_drawnObject);
        if (sleeper != currentSleeper) return;
        currentSleeper = null;
        SetUpNextSleeper();
        UpdateProgressMeterPresence();
    }

    public void EjectARelaxer()
    {
        if (Relaxers.Count == 0) return;
        var relaxer = Relaxers[0];
        Relaxers.RemoveAt(0);
        ExitHome(relaxer, spreadOut: true, setToWander: true);
        if (Globals.CoinFlip()) Shouts.Shout(ShoutCategoryID.Hi, ShoutPrefabID.FloatingTextPro_ShoutYelloPurple, relaxer);
    }

    /// <summary>It is needed elsewhere, rested or not.</summary>
    public void ForceDragonOutOfHome(Monster creature, bool spreadOut, bool setToWander)
    {
        if (!Forget(creature)) EngineLog.Error("Trying to force a dragon out of a home that it's not in.");
        else ExitHome(creature, spreadOut, setToWander);
    }

    /// <summary>It isn't here any more.</summary>
    /// <returns>Whether it was.</returns>
    public bool Forget(Monster creature)
    {
        if (!Sleepers.Remove(creature) && !Relaxers.Remove(creature)) return false;
        if (currentSleeper == creature) currentSleeper = null;
        UpdateProgressMeterPresence();
        return true;
    }

    /// <summary>Whoever can do most; in the last minute, whoever wakes next.</summary>
    public Monster? GetBestMonster()
    {
        if (!HasSleeper || sleepAppointmentFinishTime is not { } appointment) return null;
        return appointment.SecondsLeft > SecondsWorthAReward ? Sleepers.MaxBy(CapacityOf) : currentSleeper;
    }

    /// <summary>Wakes the best sleeper, or whoever there is.</summary>
    public void WakeBest()
    {
        var best = GetBestMonster();
        if (best) ForceWakeUpDragon(best);
        else Wake_N_Sleepers(1, 0);
        UpdateProgressMeterPresence();
    }

    /// <summary>In a new game few have to do everything, so they get more out of their sleep.</summary>
    public static int GetNewPlayerBonusEnergyForSingleDragon()
    {
        const int End = k_NEW_PLAYER_BONUS_ENDS_AT_DRAGON_POWER;
        int power = DrawnObject.TotalDragonPower;
        if (Monster.NumMonsters == 0 || power >= End) return 0;
        float share = (End - power) / (float)End * k_NEW_PLAYER_BONUS_OVERALL_WORK_CAPACITY / Monster.NumMonsters;
        return Math.Min(k_BONUS_WORK_CAPACITY_CAP_PER_DRAGON, (int)share + 1);
    }

    public static int CalculateBonusWorkCapacityPerDragonForPurchaseWakeAll(int numDragons) => numDragons == 0 || Monster.NumMonsters == 0
        ? 0
        : Math.Clamp(k_BONUS_WORK_CAPACITY_WHEN_PAYING_TO_WAKE / Monster.NumMonsters, 1, k_BONUS_WORK_CAPACITY_CAP_PER_DRAGON);

    const int SecondsWorthAReward = 60;

    int WakeAll(int bonusEnergy)
    {
        var sleepers = Empty(Sleepers);
        currentSleeper = null;
        UpdateProgressMeterPresence();
        foreach (var sleeper in sleepers) Wake(sleeper, bonusEnergy);
        return sleepers.Length;
    }

    void Wake(Monster sleeper, int bonusEnergy)
    {
        sleeper.RefreshWorkCapacity(bonusEnergy);
        ExitHome(sleeper, spreadOut: true, setToWander: false);
    }

    static Monster[] Empty(List<Monster> creatures)
    {
        Monster[] all = [.. creatures];
        creatures.Clear();
        return all;
    }

    static int CapacityOf(Monster? creature) => creature && creature.MonsterDef is { } kind ? kind.WorkCapacity : 0;
}

public static partial class CustomCalls
{
    /// <summary>A house goes, so everybody has to get up.</summary>
    public static void Destroyed_MonsterHome(DrawnObject obj, DeathReasonID deathReason)
    {
        if (obj.Home) obj.Home.EjectAllMonstersWithoutRest();
    }
}

public sealed partial class Component_OnTapBehavior
{
    public void CustomCall_MonsterHomeTapped()
    {
        if (m_owner.Home) m_owner.Home.Tapped();
    }
}
