/*
 * Checks that an open panel gets to choose among the things dropped over it, and that the board
 * doesn't act on those it refuses.
 */
namespace Corvalis.Brambleton.Tests;

public sealed class DropPlaceTests
{
    /// <summary>An open panel takes a's. Everything else stays where it is, and merges with nobody.</summary>
    [Fact]
    public void APanelTakesWhatItWantsFromTheBoard()
    {
        using var game = new HeadlessGame("a.bb.\n...b.");
        Templates.Define("Tray", static () => new SceneObject("Tray").Add<Tray>().SceneObject);
        UIManager.Instance.OpenUIPanel("Tray", UILayer.Normal);
        game.Step(60);
        // This b would join the two above it if the drop reached the board.
        game.Drag((3, 0), (3, 1));
        game.Drag((0, 1), (0, 0));
        Assert.Equal("..bb.\n...b.", game.Board);
    }

    sealed class Tray : PopupUIBase, IDropPlace
    {
        public Tray() => bgMaskContainer.Active = false;

        public bool Wants(DrawnObject thing) => thing.Definition.PrefabName == "a";

        /// <summary>
        /// Every drop counts as one over the panel, wherever on the board it ends.
        /// </summary>
        public bool HangsOver(DrawnObject dragged) => true;

        public bool Take(DrawnObject dropped)
        {
            dropped.DestroyDrawnObject(DeathReasonID.DemonShip);
            return true;
        }
    }
}
