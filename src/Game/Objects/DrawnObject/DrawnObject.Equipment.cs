/*
 * Holds the components that give an object its special abilities; the initializing code fills
 * several of them when the object is created or set up. What a kind lacks stays null, so callers
 * must test before use.
 */
namespace Corvalis.Brambleton;

/// <summary>Components that only some kinds have.</summary>
public partial class DrawnObject
{
    public Component_Spawner? m_spawnComponent;
    public bool spawnComponentExists;

    /// <summary>How often it will still let something grow.</summary>
    public int m_spawnChargesLeft;

    public Component_ProjectileLauncher? m_projectileLauncher;
    public Component_MonsterHome? m_homeComponent;
    public Component_DragMomentum? m_dragMomentum;
    public Component_BaseAnimTween? m_baseAnimComponent;
    public Component_ObjectContainer? ObjContainer;

    public WorldGoodsShip? ShipRoot;
    public GoodsShipData? ShipData;

    public Component_BaseAnimTween? BaseAnimComponent => m_baseAnimComponent;

    /// <summary>
    /// Filled only for objects of category MonsterHouse, once they are set up in a level; for
    /// others it logs an error and still returns null.
    /// </summary>
    public Component_MonsterHome? Home
    {
        get
        {
            if (!m_homeComponent)
                EngineLog.Error("Calling the Home property on DrawnObject on an object that has it set to null. This should never be possible.");
            return m_homeComponent;
        }
    }
}
