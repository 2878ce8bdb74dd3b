namespace Corvalis.Brambleton;

/// <summary>Stands beside the small pass as long as that lasts, and takes dew.</summary>
public sealed class SmallShelf() : PackShelf(UIPanel_BillingGroup.BillingGroupType.SmallShelf, rank: 10, "1f4a7", "UI/SmallShelf/Tab", "SmallShelf", "UI/SmallShelf/Note")
{
    public override (DateTime Start, DateTime End)? Period => MiniBattlePassSystem.Instance.UIIsOpen ? MiniBattlePassSystem.Instance.Period : null;

    /// <summary>Passes go by the server's clock.</summary>
    protected override DateTime Now => ScoredPass.Now;
}

public sealed partial class UI_BillingGroup_Btn
{
    public SmallShelf SmallShelf { get; } = new();
}
