namespace Corvalis.Brambleton;

/// <summary>Saves the game and brings it back.</summary>
public static partial class QVSaveLoad
{
    public const string PLAYER = "_playerData";
    public const string MONSTERS = "_ownedMonsters";
}
