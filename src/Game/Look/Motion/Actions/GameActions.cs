namespace Corvalis.Brambleton;

/// <summary>Motions that are written down in content/data, to be played by their names.</summary>
public sealed class GameActions
{
    public List<GameAction> Actions = [];
}

/// <param name="Name">By which it is played.</param>
/// <param name="Description">What it looks like. It can be found by that, too.</param>
/// <param name="Action">One step, or a sequence of them.</param>
public sealed record GameAction(string Name, string Description, ActionStep Action);
