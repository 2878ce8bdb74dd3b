namespace Corvalis.Brambleton;

/// <summary>Gives honeydew to one of the creatures: to a sleeper before all others, and to the strongest of them.</summary>
public static class Friend_Honeydew
{
    public static void Click_Event(DrawnObject honeydew)
    {
        if (!honeydew || honeydew.IsDying || honeydew.HasUsers) return; // somebody licks it already
        var chosen = Monster.Monsters.Where(static it => it.MonsterState != MonsterStateID.Relax)
            .MaxBy(static it => (it.MonsterState == MonsterStateID.Sleep, it.Definition.DragonPower));
        if (!chosen) return;
        Deal.Close(() =>
        {
            bool isAsleep = chosen.MonsterState == MonsterStateID.Sleep;
            chosen.Lick(honeydew);
            if (isAsleep) chosen.TryEjectFromHome();
            honeydew.TrySetToSetToDying(DeathReasonID.HarvestedAway);
        });
    }
}
