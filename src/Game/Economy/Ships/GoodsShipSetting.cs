namespace Corvalis.Brambleton;

/// <summary>How one panel's rewards go by ship.</summary>
public sealed class GoodsShipSetting
{
    /// <summary>Where the panel draws the ship to the camp.</summary>
    public SceneObject? homeShipPos { get; set; }

    /// <summary>Where it draws the ship to the level.</summary>
    public SceneObject? levelShipPos { get; set; }

    public bool useGoodsShip { get; set; } = true;

    /// <summary>Closes soon after the rewards were claimed, where no ship is drawn.</summary>
    public bool closeToCollectToShipImmediately { get; set; } = true;

    public bool fullScreenShip { get; set; }
    public bool extraHomeShip { get; set; }
    public bool onlyHomeShip { get; set; }
    public bool billingToHomeShip { get; set; }
    public bool onlyIslandShip { get; set; }
}
