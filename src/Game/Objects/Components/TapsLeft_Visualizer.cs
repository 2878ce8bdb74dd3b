namespace Corvalis.Brambleton;

/// <summary>Shows how many taps an object has left.</summary>
public sealed partial class TapsLeft_Visualizer : Component
{
    [NotBuilt]
    public void TapAmountChanged() { }
}
