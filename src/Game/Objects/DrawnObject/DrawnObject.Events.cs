namespace Corvalis.Brambleton;

public partial class DrawnObject
{
    public static event Action<DrawnObject>? OnMergeStart;

    /// <summary>The land under it has woken, and so has it.</summary>
    public static event Action<DrawnObject>? OnBecomeAlive;

    public static event Action<DrawnObject>? OnObjectSpawn;

    public static event Action<DrawnObject>? OnObjectDestroy;

    public void TriggerObjSpawnEvent() => OnObjectSpawn?.Invoke(this);
}
