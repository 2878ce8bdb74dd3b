namespace Corvalis.Brambleton;

/// <summary>A castle on the island, which collects what it needs.</summary>
public partial class CastleObject : DrawnObject
{
    /// <summary>The stars over it.</summary>
    public Component_CastleStar? starComponent;

    /// <returns>The castle that something can be given to, if there is one.</returns>
    [NotBuilt]
    public static CastleObject? CanFeedingCastleUp(DrawnObject piece) => null;

    /// <summary>Whether it can still grow.</summary>
    [NotBuilt]
    public bool IsUpLevel => false;

    /// <summary>Tells home when there is something to be had again.</summary>
    [NotBuilt]
    public void TellWhenRested() { }
}
