namespace Corvalis.Brambleton;

/// <summary>A component of a board object that hears when the object is dragged, or has to move for another: a bubble over it goes along, or away.</summary>
public interface IDragPart
{
    /// <summary>It doesn't even stir when it is touched.</summary>
    bool StandsFast => false;

    void OnDragStarted() { }

    /// <summary>It has another place, or has come to rest.</summary>
    void OnMoved() { }

    void OnDropped() { }
}
