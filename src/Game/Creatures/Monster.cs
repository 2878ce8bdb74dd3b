namespace Corvalis.Brambleton;

/// <summary>A creature of the player's.</summary>
public partial class Monster : Being;
