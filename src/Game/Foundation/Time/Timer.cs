namespace Corvalis.Brambleton;

/// <summary>A countdown that somebody has to keep going.</summary>
public sealed partial class Timer;
