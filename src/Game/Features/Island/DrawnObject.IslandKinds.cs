/*
 * Sorts a board object by its island class: the As properties cast it and give null for another
 * kind, while the Is properties make the same type test and give a bool.
 */
namespace Corvalis.Brambleton;

public partial class DrawnObject
{
    public BuildObject? AsBuilding => this as BuildObject;

    public ObstacleObject? AsObstacle => this as ObstacleObject;

    public CastleObject? AsCastle => this as CastleObject;

    public MineObject? AsMine => this as MineObject;

    public WorkerObject? AsWorker => this as WorkerObject;

    public bool IsABuildObject => this is BuildObject;

    public bool IsAObstacle => this is ObstacleObject;

    public bool IsACastleObject => this is CastleObject;

    public bool IsAMine => this is MineObject;

    public bool IsAWorker => this is WorkerObject;
}
