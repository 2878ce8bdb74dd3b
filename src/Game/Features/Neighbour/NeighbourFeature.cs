namespace Corvalis.Brambleton;

/// <summary>The tidy neighbour shows his broom once, when so much lies about that it is of use, and the first time is still free.</summary>
sealed class NeighbourFeature() : Feature(order: 100)
{
    /// <summary>Preference: he has offered it.</summary>
    const string Offered = "HomeFSortOffered";

    const int Rank = 15, FewestThings = 60, BillingId = 201;

    /// <summary>What was free once.</summary>
    protected override IEnumerable<string> Memories => ["HomeF"];

    static bool IsNeeded => !LocalDB.GetFlag(Offered) && UIPanelMergeAssistant.HasFreeTidying && Game.Place.HasMagic && Globals.CountSortable() >= FewestThings;

    /// <summary>The store knows whether he is still paid for.</summary>
    protected internal override void OnDate(int pluck) => VantorSdk.CheckSubscriptionActive(BillingId);

    protected internal override void OnHome(bool isNewcomer) => OfferInTurn();

    protected internal override void OnUnloaded(DrawnObject thing, ShipCollectData cargo) => OfferInTurn();

    static void OfferInTurn() => Turns.Ask(new(Moment.Gift, static () =>
    {
        LocalDB.SetFlag(Offered, true);
        UIManager.Show(UIPanelMergeAssistant.Path, UIPanelMergeAssistant.Tidying);
    }) { Rank = Rank, IsDue = static () => IsNeeded });
}
