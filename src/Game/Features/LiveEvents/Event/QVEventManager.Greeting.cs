namespace Corvalis.Brambleton;

/// <remarks>An event announces itself, says when it begins, and says goodbye twice: with its next prize, and with those that were won.</remarks>
public static partial class QVEventManager
{
    /// <summary>So many prizes have to be won before the farewells come.</summary>
    const int PrizesForFarewells = 4;

    /// <summary>Not before its picture has come.</summary>
    public static bool ShouldShowEventTeaser() => IsEventLoaded() && DoesCurrentAndActiveEventExist() && !HasEventBeenTeased()
        && eventDefinition is { TeaserTexture: not null } current && current.GetEventState() == QVEventDefinition.EventState.Countdown;

    public static bool ShouldShowEventPromo() => IsEventLoaded() && DoesCurrentAndActiveEventExist() && !HasEventStartPromoBeenShown()
        && eventDefinition!.GetEventState() == QVEventDefinition.EventState.Live;

    /// <summary>An event that is over, and whose next prize was near; null if there is none. Those who missed too much aren't asked.</summary>
    public static SaveData_Event? ShouldShowUpSellPopup() => FindFarewell(static it => !it.m_hasUserSeenEventUpSellPopup, static (reached, all) => reached < all);

    /// <summary>An event that is over, and whose prizes may come again.</summary>
    public static SaveData_Event? ShouldShowEventDoublePopup() => FindFarewell(static it => !it.m_hasUserSeenDoubleOffer, static (_, _) => true);

    /// <summary>How many prizes of an event the player has.</summary>
    public static int CountReached(SaveData_Event saved) => saved.m_rewardProgressThresholds?.TakeWhile(threshold => threshold <= saved.m_eventProgress).Count() ?? 0;

    static SaveData_Event? FindFarewell(Func<SaveData_Event, bool> isNew, Func<int, int, bool> isMeant) => IsTimeUnknown
        ? null
        : userEventData.Find(it => it.m_rewardIds is { Count: > 0 } prizes && it.IsEventOver() && isNew(it) && CountReached(it) is >= PrizesForFarewells and var reached && isMeant(reached, prizes.Count));
}
