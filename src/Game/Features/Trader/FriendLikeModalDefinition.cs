namespace Corvalis.Brambleton;

/// <summary>Lets the player thank the friend who has helped him.</summary>
public sealed class FriendLikeModalDefinition(TaskHelpData help) : ModalDialogDefinition(Path)
{
    public const string Path = "Prefabs/Plume/PremiumShop/UIPanel_FriendLike";

    public TaskHelpData HelpData => help;
}
