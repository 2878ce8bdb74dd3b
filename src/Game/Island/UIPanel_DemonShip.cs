namespace Corvalis.Brambleton;

/// <summary>Loads the ship that sails between home and the island. The board goes on behind it.</summary>
public partial class UIPanel_DemonShip : PopupUIBase
{
    /// <summary>Whether a point of the screen lies in the hold.</summary>
    [NotBuilt]
    public bool InPackDragArea(Vector2 screenPoint) => false;

    /// <summary>Shows a thing from the board in the player's hand.</summary>
    [NotBuilt]
    public void RefreshUIItemOnDragPackItemPanel(DrawnObject dragged, Vector2 world) { }

    [NotBuilt]
    public void RemoveUIItemOnDragPackItemPanel() { }

    /// <summary>Says that there is no room left.</summary>
    [NotBuilt]
    public void ItemsFullDragArea() { }

    /// <param name="name">Empty hides what is loaded.</param>
    /// <param name="recreate">Whether it is all made anew.</param>
    [NotBuilt]
    public void RefreshPackItemUI(string name, bool recreate) { }

    /// <returns>Whether the ship takes it.</returns>
    [NotBuilt]
    public bool DropUIItemToPack(MatchObjectDefinition definition) => false;
}
