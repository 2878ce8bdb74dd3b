namespace Corvalis.Brambleton;

/// <summary>Where an icon lies among the widgets around it.</summary>
public enum RenderQueueModifierID
{
    FRONT,
    BACK,
    CustomAdd,
    CustomQueue,
}
