namespace Corvalis.Brambleton;

/// <summary>Bricks that lie on the board.</summary>
public sealed class Component_Stone : Component
{
    /// <summary>Puts them into the wallet. The rest comes back to the board.</summary>
    public void Event_StoneHitUI()
    {
        var bricks = SceneObject.Get<DrawnObject>()!;
        Currencies.CreateOverflow("Stone_Overflow", Currencies.Credit(CurrencyID.Stone, (int)bricks.Strength, EnumEconEarnType.COLLECT, bricks));
    }
}
