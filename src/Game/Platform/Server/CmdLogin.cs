namespace Corvalis.Brambleton;

/// <summary>Tells the game server who plays.</summary>
public static partial class CmdLogin
{
    /// <summary>Goes out as soon as the line is open.</summary>
    [NotBuilt]
    public static void Send() { }
}
