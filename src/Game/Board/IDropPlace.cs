namespace Corvalis.Brambleton;

/// <summary>A panel that takes things from the board. While it is open the board goes on, but taps do nothing there, and only what the panel wants can be dragged.</summary>
public interface IDropPlace
{
    bool Wants(DrawnObject thing);

    /// <summary>Called in each frame of a drag.</summary>
    /// <returns>Whether the thing hangs over the panel. Then it aims at nothing on the board.</returns>
    bool HangsOver(DrawnObject dragged);

    /// <returns>Whether the panel keeps it. Else it comes down on the board.</returns>
    bool Take(DrawnObject dropped);
}
