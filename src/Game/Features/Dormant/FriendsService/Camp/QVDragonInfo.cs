namespace Corvalis.Brambleton;

/// <summary>What is told of a creature.</summary>
public sealed class QVDragonInfo
{
    public Monster? monster;
    public string prefabName = "", firstName = "", levelId = "";
    public int level, power;
    public bool isSummoned;
}
