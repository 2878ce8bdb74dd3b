namespace Corvalis.Brambleton;

/// <summary>Offers the land under a fog for sale.</summary>
public sealed class UIPanelData_PremiumLand(Component_FogArea land) : ModalDialogDefinition(Component_Plume_PremiumLand.Path)
{
    public Component_FogArea Land { get; } = land;
}
