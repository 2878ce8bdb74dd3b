namespace Corvalis.Brambleton;

/// <summary>The line to the game server.</summary>
public static partial class ClientManager
{
    [NotBuilt]
    public static void Init() { }
}
