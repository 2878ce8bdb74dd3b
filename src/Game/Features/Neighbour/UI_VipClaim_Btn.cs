namespace Corvalis.Brambleton;

/// <summary>The tidy neighbour has left today's eggs at the door. The button is there until they are fetched.</summary>
public sealed class UI_VipClaim_Btn() : OfferButton(order: 90, "1f95a", "UI/Shop/Eggs")
{
    /// <summary>Whether today's gift still waits.</summary>
    public static bool HasReceivedToDay => Game.InAHomeArea && TidyNeighbour.HasEggs;

    public override void CheckStatus()
    {
        SceneObject.Active = HasReceivedToDay;
        Face.News = HasReceivedToDay ? 1 : 0;
    }

    public override void Event_BtnClicked()
    {
        if (TidyNeighbour.ClaimToday()) UIPanel_ConfirmSubscribe.Open();
        CheckStatus();
    }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_VipClaim_Btn VipClaimBtn { get; } = new();
}
