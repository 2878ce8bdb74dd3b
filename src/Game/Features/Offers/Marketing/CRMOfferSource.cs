/*
 * Fetches one personal offer from the server and keeps it in Current while its timer runs. Ask
 * sends the request, and Take reads the answer, checks it and starts a timer under the offer's id.
 * Finish clears the offer and remembers its id, whether it expired, was bought or was let go. The
 * button drives this from CheckStatus: it finishes an offer that has run out, asks when it is
 * time, and shows itself in a home area while Current is set.
 */
using Corvalis.Module.Core;

namespace Corvalis.Brambleton;

/// <summary>Asks the publisher whether he has an offer for this player only. Whatever he answers is checked; then it holds for its time, also while nobody plays.</summary>
public static class CRMOfferSource
{
    internal const string Finished = "crm_offer_finished";

    const string Address = "/offers/assignment";
    const int MostItems = 4, MostOfAThing = 99, DearestPrice = 100_000, LongestName = 40, LongestText = 300;

    static readonly TimeSpan Shortest = TimeSpan.FromMinutes(1), Longest = TimeSpan.FromDays(30);

    /// <summary>
    /// Set before the answer arrives, so a request that fails or brings nothing usable isn't
    /// repeated until AskAgain clears it.
    /// </summary>
    static bool s_hasAsked;

    public static KHCRMOffer? Current { get; private set; }

    /// <summary>
    /// Null without an offer, and also when no timer is known under its id.
    /// </summary>
    public static TimeSpan? TimeLeft => Current is { } offer && QVServices.GetTimerService().GetTimer(offer.Id) is { } timer ? TimeSpan.FromSeconds(timer.RemainingTime) : null;

    /// <summary>Once in a run, and again on each day of it.</summary>
    public static void Ask()
    {
        if (s_hasAsked) return;
        s_hasAsked = true;
        OrrinHttpHelper.Instance.MakeRequest(Address, Take, [new("experiment", QVCRMOfferHelper.EXPERIMENT__CAMP_ENTRY), .. QVCRMOfferHelper.addPayload()]);
    }

    /// <summary>
    /// Unlike Finish, this stores no id, so the same offer can be accepted again from the next
    /// answer.
    /// </summary>
    internal static void AskAgain() => (s_hasAsked, Current) = (false, null);

    /// <summary>It is bought, or its time is over: it never comes again.</summary>
    public static void Finish()
    {
        if (Current is not { } offer) return;
        // Must be cleared before CheckStatus is called below, because CheckStatus calls Finish
        // when no time is left. With Current null, TimeLeft is null too, the comparison is false
        // and the calls end there.
        Current = null;
        Prefs.SetString(Finished, offer.Id);
        QVServices.GetTimerService().StopTimer(offer.Id);
        EventDispatcher.DispatchEvent(KHCRMOffer.Expired, new Dictionary<string, object?> { [KHCRMOffer.OfferId] = offer.Id });
        CommonUISystem.Instance.mainPanel.CRMOfferBtn.CheckStatus();
    }

    static void Take(string? answer)
    {
        if (string.IsNullOrEmpty(answer) || Read(answer) is not { } assigned) return;
        var offer = OfferOf(assigned);
        var duration = TimeSpan.FromSeconds(assigned.Duration);
        // Both ends of the range are allowed: 60 seconds pass, 59 don't. IsValidOffer comes last
        // and looks at the game itself: whether the bundle is in the catalogue, and whether the
        // land is still to be had.
        if (!IsSound(offer) || duration < Shortest || duration > Longest || !CRMOfferManager.IsValidOffer(offer))
        {
            EngineLog.Notice($"The offer {offer.Id} can't be used.");
            return;
        }
        // The server may send an offer again after it was finished; its stored id keeps it from
        // being shown.
        if (Prefs.GetString(Finished) == offer.Id) return;
        Current = offer;
        var timers = QVServices.GetTimerService();
        timers.AddTimer(new(offer.Id, Clock.UtcDate, assigned.Duration), start: true);
        // If the listener isn't accepted, the offer counts as over. Finish does nothing without
        // Current, so Current has to be set before this line.
        if (!timers.AddListener(offer.Id, static (_, _, _, status) => { if (status == EnumTimerStatus.EXPIRED) Finish(); })) Finish();
        CommonUISystem.Instance.mainPanel.CRMOfferBtn.CheckStatus();
    }

    static EOSAssignmentsVariables? Read(string answer)
    {
        // Null comes back both for an answer that can't be read and for one without Variables;
        // only the first is logged here.
        var read = QVJson.TryRead<EOSAssignmentsData>(answer);
        if (read is null) EngineLog.Notice("Nobody can read the publisher's offer.");
        return read?.Variables;
    }

    static KHCRMOffer OfferOf(EOSAssignmentsVariables it) => new(
        it.Id, it.BundleId, it.Name, it.Description, it.Currency, it.Price, [.. Offer.Read(it.Items).groupData.Select(ItemOf)], it.Savings, it.IsOneTime, ImageLink: it.ImageLink);

    static OfferItem ItemOf(RewardItemSystem.RewardID reward) => new(reward.name, reward.type switch
    {
        nameof(GoodsType.Premium) => OfferItemType.GEM,
        nameof(GoodsType.Emblems) => OfferItemType.COIN,
        _ => OfferItemType.IN_GAME_ITEM,
    }, reward.count);

    /// <summary>Only dew is asked for: whatever costs money is in the catalogue.</summary>
    static bool IsSound(KHCRMOffer offer) =>
        offer.Id is { Length: > 0 and <= LongestName } id && id.All(static letter => char.IsAsciiLetterOrDigit(letter) || letter is '-' or '_')
        && offer is { IsGemPurchase: true, Price: > 0 and <= DearestPrice, Savings: >= 0 and < 1, OfferedItems.Count: > 0 and <= MostItems, Name.Length: > 0 and <= LongestName, Description.Length: <= LongestText }
        && offer.OfferedItems.TrueForAll(static item => item.Amount is > 0 and <= MostOfAThing);

    sealed record EOSAssignmentsData(EOSAssignmentsVariables? Variables);

    /// <param name="Duration">In seconds.</param>
    /// <param name="Items">Written as all rewards are.</param>
    sealed record EOSAssignmentsVariables(
        string Id = "", string BundleId = "", string Name = "", string Description = "", string Currency = "", int Price = 0, float Savings = 0, uint Duration = 0,
        string Items = "", string ImageLink = "", bool IsOneTime = false);
}

/// <summary>There is something for this player only.</summary>
public sealed class Component_Plume_CRMOfferButton() : OfferButton(order: 176, "1f48c", "HUD/ForYou")
{
    protected override TimeSpan? TimeLeft => CRMOfferSource.TimeLeft;

    public override void CheckStatus()
    {
        // Without an offer TimeLeft is null, and a comparison with null is false, so nothing is
        // finished.
        if (TimeLeft <= TimeSpan.Zero) CRMOfferSource.Finish();
        if (Offer.IsTime) CRMOfferSource.Ask();
        SceneObject.Active = Game.InAHomeArea && CRMOfferSource.Current is not null;
    }

    public override void Event_BtnClicked()
    {
        if (CRMOfferSource.Current is { } offer) Modal_CRMOffer.Open(offer);
    }
}

public sealed partial class UIPanel_MainPanel
{
    public Component_Plume_CRMOfferButton CRMOfferBtn { get; } = new();
}
