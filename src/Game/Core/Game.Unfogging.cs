namespace Corvalis.Brambleton;

public sealed partial class Game
{
    /// <summary>At home, a creature sets out to lift the fog that the new power opens.</summary>
    /// <param name="from">Where the power has come from.</param>
    [NotBuilt]
    public static void CheckToUnfogInHomeAreaAfterAddDragonPower(Vector3 from, int amount) { }
}
