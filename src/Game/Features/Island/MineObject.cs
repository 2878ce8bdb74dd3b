namespace Corvalis.Brambleton;

/// <summary>A mine on the island.</summary>
public partial class MineObject : DrawnObject
{
    /// <summary>Whether a worker may help to dig.</summary>
    [NotBuilt]
    public bool IsCanBuild => false;

    /// <summary>Whether it begins anew when it is empty.</summary>
    [NotBuilt]
    public bool CanLoop => false;

    [NotBuilt]
    public void StartToEffectSpawn() { }
}
