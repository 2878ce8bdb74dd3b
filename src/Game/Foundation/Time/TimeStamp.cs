namespace Corvalis.Brambleton;

/// <summary>A moment in whole seconds, kept over the end of the program.</summary>
public sealed partial class TimeStamp;
