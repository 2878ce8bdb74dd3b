namespace Corvalis.Brambleton;

public sealed partial class Component_MonsterHome
{
    /// <summary>The player has watched a film for whoever sleeps in the house that he was asked about.</summary>
    [NotBuilt]
    public static void WakeForFilm() { }
}
