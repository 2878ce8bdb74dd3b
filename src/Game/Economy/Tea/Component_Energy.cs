namespace Corvalis.Brambleton;

/// <summary>A cup of tea on the board.</summary>
public sealed class Component_Energy : Component
{
    /// <summary>A found cup is drunk even after the last one.</summary>
    public void Event_EnergyHitUI()
    {
        var cup = SceneObject.Get<DrawnObject>()!;
        Currencies.Credit(CurrencyID.Energy, (int)cup.Strength, EnumEconEarnType.COLLECT, cup, forceAdd: true);
    }
}
