namespace Corvalis.Brambleton;

/// <summary>What a card of a pass shows.</summary>
/// <param name="Gold">What the golden pass pays; the second thing looks out behind the first.</param>
/// <param name="Done">How far the level is done: 1 is reached.</param>
public readonly record struct PassStep(
    IReadOnlyList<(string Name, int Count)> Gold, PrizeState GoldState, (string Name, int Count) Free, PrizeState FreeState, float Done);
