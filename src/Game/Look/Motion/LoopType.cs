namespace Corvalis.Brambleton;

/// <summary>What a tween does when it has ended.</summary>
public enum LoopType
{
    none,
    loop,
    pingPong,
}
