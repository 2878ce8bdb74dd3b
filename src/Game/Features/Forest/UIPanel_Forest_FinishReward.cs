namespace Corvalis.Brambleton;

/// <summary>Shows what a walk through the forest has brought, and hands it over.</summary>
public partial class UIPanel_Forest_FinishReward : PopupUIBase
{
    /// <summary>It is about an earlier walk.</summary>
    [NotBuilt]
    public void SetReissueRewards() { }
}
