namespace Corvalis.Brambleton;

/// <remarks>What the post brings.</remarks>
public static partial class Globals
{
    /// <param name="emailCallBack">Called in any case.</param>
    [NotBuilt]
    public static void RequestMailData(Action? emailCallBack) => emailCallBack?.Invoke();
}
