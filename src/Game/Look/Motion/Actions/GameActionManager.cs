namespace Corvalis.Brambleton;

/// <summary>Finds written motions by their names and descriptions. They are read when somebody asks for the first one.</summary>
public static class GameActionManager
{
    static GameActions? m_GameActionsData;

    static List<GameAction> Actions => (m_GameActionsData ??= DataAsset.Load<GameActions>() ?? new()).Actions;

    /// <summary>The first one of its name; null if there is none.</summary>
    public static GameAction? GetActionByName(string name) => Actions.Find(it => it.Name == name);

    public static GameAction? GetActionByDescription(string description) => Actions.Find(it => it.Description == description);

    public static IEnumerable<string> GetAllActionsDescription() => Actions.Select(static it => it.Description).Distinct();

    /// <returns>Null if the name or the description is known already.</returns>
    public static GameAction? AddGameAction(string name, string description, ActionSequence? action)
    {
        if (GetActionByName(name) is not null || GetActionByDescription(description) is not null) return null;
        var added = new GameAction(name, description, action ?? new());
        Actions.Add(added);
        return added;
    }

    public static bool DeleteGameActionByName(string name) => Actions.RemoveAll(it => it.Name == name) > 0;

    public static bool DeleteGameActionByDescription(string description) => Actions.RemoveAll(it => it.Description == description) > 0;
}
