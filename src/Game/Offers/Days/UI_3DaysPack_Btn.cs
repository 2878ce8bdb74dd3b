namespace Corvalis.Brambleton;

/// <summary>An offer that lasts three days.</summary>
public sealed partial class UI_3DaysPack_Btn
{
    /// <summary>Looks whether it has begun, or is over.</summary>
    [NotBuilt]
    public void CheckStatus() { }
}
