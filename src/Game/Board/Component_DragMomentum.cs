namespace Corvalis.Brambleton;

/// <summary>Lets an object that was thrown glide on.</summary>
public sealed partial class Component_DragMomentum : Component;
