namespace Corvalis.Brambleton;

/// <summary>A chest whose offer the player puts together himself.</summary>
public sealed class ChestAutomaticRegister : OfferChest
{
    const string Template = "Element_GiftChest_Customized_", Event = "deluxe_optional_chest";

    /// <summary>What may be chosen, for each size.</summary>
    static List<RewardItemSystem.RewardID>[] s_pools = [];

    /// <summary>The fog that hid it. It is remembered with the chest.</summary>
    public int BirthLandIndex => Prefs.GetInt(KeyOf("CAR"), -1);

    public OfferPack Pack => OfferPack.Find($"OptionalChest_{Size}")!;

    public List<RewardItemSystem.RewardID> Pool => s_pools.ElementAtOrDefault(Size - 1) ?? [];

    protected override TimeSpan keepingTime => TimeSpan.FromDays(1);

    protected override OfferPack? Offered => Pack;

    protected override string BornKey => KeyOf("born");

    /// <summary>1 for the smallest.</summary>
    int Size => int.TryParse(drawnObject.Definition.PrefabName.Replace(Template, ""), out int size) ? size : 1;

    /// <summary>Finds out what may be chosen.</summary>
    public static void InitData()
    {
        var settings = RemoteConfigData.GetRemoteConfigJsonData(RemoteConfigKey.deluxe_optional_chest, ForceRequst: true);
        s_pools = [.. Enumerable.Range(0, 3).Select(size => Offer.Read(settings?[$"item{size + 1}"]?.ToString(), GroupLibUseType.DeluxeOptionalPack1 + size).groupData)];
    }

    public override void Event_ChestClicked()
    {
        if (UIManager.Instance.OpenUIPanel(UIPanel_DeluxeOptionalChest.Path, UILayer.Normal) is not UIPanel_DeluxeOptionalChest panel) return;
        panel.UpdateDrawnObjectChest(this);
        Report("click_time_chest", 1);
    }

    public void Report(params ReadOnlySpan<object> what) =>
        QVAnalyticsHelper.TrackItems(Event, ["showarea_deluxe_optional_chest", BirthLandIndex, .. what, "price", Pack.BillingID]);

    protected override void OnBorn()
    {
        Prefs.SetInt(KeyOf("CAR"), (int)drawnObject.BornUnder);
        Report();
    }
}
