namespace Corvalis.Brambleton;

/// <remarks>The way to the island is long, and its ship is slow.</remarks>
public static partial class ConsoleCommands
{
    /// <summary>As if the player had pluck enough. His ship is there when he comes home the next time.</summary>
    public static void OpenIsland() => LocalDB.SetFlag(Consts.DIM_CompleteDragonPower, true);
}
