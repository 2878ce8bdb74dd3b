namespace Corvalis.Brambleton;

/// <summary>In the first week of a month its brambling comes by with eggs and dew. In July it is too warm to travel.</summary>
public sealed class GuestOfTheMonth() : PackShelf(UIPanel_BillingGroup.BillingGroupType.GuestOfTheMonth, rank: 40, "1f9f3", "UI/Guest/Tab", Family, "UI/Guest/Note")
{
    public const string Family = "Guest";

    const int Days = 7;

    public override List<OfferPack> Packs => OfferPack.Find($"{Family}_{Clock.LocalDate.Month}") is { } pack ? [pack] : [];

    public override (DateTime Start, DateTime End)? Period
    {
        get
        {
            var first = Clock.LocalDate.Date.AddDays(1 - Clock.LocalDate.Day);
            return (first, first.AddDays(Days));
        }
    }
}

public sealed class GuestPacks() : ShelfPacks(GuestOfTheMonth.Family);

public sealed partial class UI_BillingGroup_Btn
{
    public GuestOfTheMonth GuestOfTheMonth { get; } = new();
}
