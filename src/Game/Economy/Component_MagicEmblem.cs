namespace Corvalis.Brambleton;

/// <summary>Pennies that lie on the board.</summary>
public sealed class Component_MagicEmblem : Component
{
    /// <summary>Puts them into the wallet. The rest comes back to the board.</summary>
    public void Event_EmblemHitUI()
    {
        var coin = SceneObject.Get<DrawnObject>()!;
        Currencies.CreateOverflow("Magic_Coin_Overflow", Currencies.Credit(CurrencyID.Emblems, (int)coin.Strength, EnumEconEarnType.COLLECT, coin));
    }
}
