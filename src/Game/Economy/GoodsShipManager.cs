namespace Corvalis.Brambleton;

/// <summary>Brings rewards by ship.</summary>
public sealed partial class GoodsShipManager : Singleton<GoodsShipManager>
{
    [NotBuilt]
    public static bool HasShips => false;

    /// <summary>The player leaves: the ships of this place go.</summary>
    [NotBuilt]
    public static void PreChangeLevelClearData() { }

    [NotBuilt]
    public static void ClearAllShips() { }

    /// <summary>Takes things on board.</summary>
    /// <param name="billingId">What they were bought with; -1 for gifts.</param>
    [NotBuilt]
    public static void CollectToShip(RewardFromType rewardFromType, List<ShipCollectData> goods, int billingId) { }

    /// <summary>Lets icons fly into the ship of the open panel.</summary>
    [NotBuilt]
    public static void ReadyFlyToShip(RewardFromType rewardFromType, List<FlyToShipData> icons) { }

    /// <summary>Ends the running collection: its ship comes to the board.</summary>
    [NotBuilt]
    public static void ShipCollectComplete() { }

    /// <summary>Shows each ship that has something for this place.</summary>
    [NotBuilt]
    public static void CheckCurrentLevelAllGoodsShip() { }

    /// <summary>Draws a ship in a panel.</summary>
    /// <returns>Null where it can't be drawn.</returns>
    [NotBuilt]
    public static InnerUIGoodsShip? GenerateInnerUIShip(SceneObject? shipPos) => null;

    /// <summary>Takes away the ships that are drawn in a panel.</summary>
    [NotBuilt]
    public static void ResetCurrentInnerUIShip() { }

    /// <summary>Forgets the running collection.</summary>
    [NotBuilt]
    public static void ResetCurrentShipData() { }

    /// <summary>A ship has come back with its board, or is new on it.</summary>
    [NotBuilt]
    public static void CurrentLevelWorldGoodsShipLoaded(GoodsShipData? shipData) { }
}
