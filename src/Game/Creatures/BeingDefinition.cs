namespace Corvalis.Brambleton;

/// <summary>A kind of object that moves by itself. Speeds are in units a second.</summary>
public abstract class BeingDefinition : MatchObjectDefinition
{
    public const float k_WanderSpeedFactor = .65f;

    public float WalkSpeed = 1;
    public float FastSpeed = 2;
    public float CarrySpeed = 1;
}
