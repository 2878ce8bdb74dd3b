namespace Corvalis.Brambleton;

/// <summary>A house that creatures sleep in.</summary>
public sealed partial class Component_MonsterHome : Component;
