namespace Corvalis.Brambleton;

/// <summary>Which sheets a kind of object comes from.</summary>
public enum MatchObjectDefinitionTypeID
{
    Base, Monster, Enemy,
}
