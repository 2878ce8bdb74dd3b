namespace Corvalis.Brambleton;

/// <summary>The way into the friends' hub. It stays hidden as long as the service behind that has no friends for anybody.</summary>
public sealed class Component_Plume_FriendHubButton : HudFeature
{
    const string FriendTipShownKey = "FRIEND_TIP_SHOWN_KEY";

    readonly UIHudButton FriendHubButton;

    public Component_Plume_FriendHubButton() : base(HudGroup.Tallies, order: 920) => Whole = FriendHubButton = new("1f465", "", OnFriendButtonClicked);

    /// <summary>The player has to stay out: his account is closed, or the service is.</summary>
    public bool IsDisabled
    {
        get;
        set
        {
            field = value;
            FriendHubButton.Alpha = value ? .5f : 1;
        }
    }

    public void OnFriendButtonClicked()
    {
        if (IsDisabled) return;
        QVServices.GetDB().SetBool(FriendTipShownKey, true, flush: true);
        BouncingArrow.Disable(HelpArrowTypeID.Friends);
        UIManager.Show(ModalDialogDefinition.Create(Component_Plume_FriendHub.Path).SetPersist(true).SetExternalTapClose(false));
    }
}

public sealed partial class UIPanel_MainPanel
{
    public Component_Plume_FriendHubButton FriendHubButton { get; } = new();
}
