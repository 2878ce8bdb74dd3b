namespace Corvalis.Brambleton;

/// <summary>Something that a level asks for.</summary>
public sealed partial class Goal;
