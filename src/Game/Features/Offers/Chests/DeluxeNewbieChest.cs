using System.Diagnostics.CodeAnalysis;

namespace Corvalis.Brambleton;

/// <summary>The offer in a chest that newcomers find at home.</summary>
public sealed class DeluxeNewbieChest : OfferChest
{
    const string Template = "Element_GiftChest_Novice";

    protected override TimeSpan keepingTime => TimeSpan.FromHours(12);

    protected override OfferPack? Offered => OfferPack.Find("DeluxeChest_2");

    protected override string BornKey => KeyOf("DNC");

    /// <summary>Whether it stands there.</summary>
    public static bool IsOpen([NotNullWhen(true)] out DeluxeNewbieChest? chest)
    {
        chest = Game.InAHomeArea ? DrawnObject.GetDefObject(Template)?.Select(static it => it.SceneObject.Get<DeluxeNewbieChest>()).FirstOrDefault(static it => it) : null;
        return chest;
    }

    /// <summary>Whether it may open by itself once more today.</summary>
    public static bool CanPopupToday() => Prefs.GetInt(Consts.DeluxeNewbieChest_Popup, -1) > 0;

    /// <summary>Fog has hidden it. It costs something, and waits for a tap; later it may come up by itself once in a while.</summary>
    internal static void Uncover() => Prefs.SetInt(Consts.DeluxeNewbieChest_Popup, 1);

    internal static void ShowItself()
    {
        if (!IsOpen(out var chest)) return;
        Prefs.SetInt(Consts.DeluxeNewbieChest_Popup, Prefs.GetInt(Consts.DeluxeNewbieChest_Popup) - 1);
        chest.Event_ChestClicked();
    }

    /// <summary>Whoever has met one before may see it twice a day.</summary>
    internal static void BeginDay()
    {
        if (Prefs.GetInt(Consts.DeluxeNewbieChest_Popup, -1) >= 0) Prefs.SetInt(Consts.DeluxeNewbieChest_Popup, 2);
    }

    /// <summary>How often it was seen, tapped and bought.</summary>
    internal static void TellDay()
    {
        if (QVAnalyticsHelper.TakeSum(Consts.DeluxeChest_Enable) == 0) return;
        QVAnalyticsHelper.TrackItems("deluxe_chest",
            "show_deluxe_chest", QVAnalyticsHelper.TakeSum(Consts.DeluxeChest_Show),
            "click_deluxe_chest", QVAnalyticsHelper.TakeSum(Consts.DeluxeChest_Click),
            "click_deluxe_chest_smallpack", QVAnalyticsHelper.TakeSum(Consts.DeluxeChest_SmallClick),
            "click_deluxe_chest_bigpack", QVAnalyticsHelper.TakeSum(Consts.DeluxeChest_BigClick),
            "purchase_deluxe_chest_smallpack", QVAnalyticsHelper.TakeSum(Consts.DeluxeChest_SmallBuy),
            "purchase_deluxe_chest_bigpack", QVAnalyticsHelper.TakeSum(Consts.DeluxeChest_BigBuy));
    }

    public override void Event_ChestClicked()
    {
        Prefs.SetInt(Consts.DeluxeChest_Click, Prefs.GetInt(Consts.DeluxeChest_Click) + 1);
        if (UIManager.Instance.OpenUIPanel(UIPanel_DeluxeChest.Path, UILayer.Normal) is UIPanel_DeluxeChest panel) panel.UpdateDrawnObjectChest(this);
    }

    protected override void OnBorn()
    {
        Prefs.SetInt(Consts.DeluxeChest_Enable, 1);
        Prefs.SetInt(Consts.DeluxeChest_Show, 1);
    }
}
