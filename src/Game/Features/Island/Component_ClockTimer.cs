namespace Corvalis.Brambleton;

/// <summary>A clock over something that takes its time.</summary>
public sealed partial class Component_ClockTimer : Component;
