namespace Corvalis.Brambleton;

/// <summary>A worker on the island who waits to be put to use.</summary>
public partial class WorkerObject : DrawnObject
{
    [NotBuilt]
    public bool IsCanWorker() => false;
}
