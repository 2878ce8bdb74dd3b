namespace Corvalis.Brambleton;

/// <summary>For whoever was away for long: his chair was kept, and a few things on it. They wait for a week.</summary>
public sealed class KeptChair() : PackShelf(UIPanel_BillingGroup.BillingGroupType.KeptChair, rank: 50, "1fa91", "UI/Chair/Tab", Family, "UI/Chair/Note")
{
    public const string Family = "Chair";

    const int Days = 7;

    public override (DateTime Start, DateTime End)? Period => Gifts.returnRewardOpen ? (Gifts.returnDate, Gifts.returnDate.AddDays(Days)) : null;

    static UI_FreeRewards_Btn Gifts => CommonUISystem.Instance.mainPanel.FreeRewardsBtn;
}

public sealed class ChairPacks() : ShelfPacks(KeptChair.Family);

public sealed partial class UI_BillingGroup_Btn
{
    public KeptChair KeptChair { get; } = new();
}
