/*
 * Tests the runtime type, subclasses included; for other kinds the casts give null and the tests
 * false.
 */
namespace Corvalis.Brambleton;

public partial class DrawnObject
{
    public Being? AsBeing => this as Being;

    public Monster? AsMonster => this as Monster;

    public Enemy? AsEnemy => this as Enemy;

    public bool IsABeing => this is Being;

    public bool IsAMonster => this is Monster;

    public bool IsAnEnemy => this is Enemy;
}
