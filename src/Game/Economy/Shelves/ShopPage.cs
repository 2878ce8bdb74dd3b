namespace Corvalis.Brambleton;

/// <summary>The last page of the shop: whoever brings one along sells there what is good for his own place.</summary>
public abstract class ShopPage : UIAssembly
{
    /// <summary>Shows what is left of it.</summary>
    public abstract void Refresh();
}
