namespace Corvalis.Brambleton;

/// <summary>A word that rises over the board and fades.</summary>
public sealed partial class FloatingText : Component;
