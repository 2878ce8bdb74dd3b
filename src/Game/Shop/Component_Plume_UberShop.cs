namespace Corvalis.Brambleton;

/// <summary>The shop itself.</summary>
public partial class Component_Plume_UberShop : PopupUIBase
{
    [NotBuilt]
    public void OnTabClicked(int tab) { }
}
