namespace Corvalis.Brambleton;

/// <summary>An event's second set of packs. It begins anew each day, by the server's clock.</summary>
public sealed class UI_Halloween_PaidPack2Btn() : EventPackButton(order: 300, "1f917", "HUD/Guests", EventPacks.Second, UIPanel_Halloween_PaidPack2.Path)
{
    /// <summary>When one was bought last.</summary>
    public static string PaidTimeKey => Game.InAFestivalArea ? Consts.F_PP2_PaidTime : Consts.E_PP2_PaidTime;

    public override void CheckStatus()
    {
        BeginDay();
        base.CheckStatus();
    }

    /// <summary>Who plays past midnight begins anew, too. But what he has earned by all others waits until he takes it.</summary>
    public static void BeginDay()
    {
        var packs = EventPacks.Second;
        bool isOwed = packs.IsUnlocked && !packs.IsFreeTaken;
        if (!isOwed && IsServerNewDayToday(DateForm.Second.Past(PaidTimeKey, LocalDB.GetServerSecTimeByZone()) ?? default)) packs.Reset(Game.InAFestivalArea);
    }

    /// <summary>Nobody knows as long as the server hasn't told its time.</summary>
    static bool IsServerNewDayToday(DateTime last) => LocalDB.serverTimeRequestedBefore && last.Date != LocalDB.GetServerSecTimeByZone().Date;
}

public sealed partial class UIPanel_MainPanel
{
    public UI_Halloween_PaidPack2Btn HalloweenPaidPack2 { get; } = new();
}
