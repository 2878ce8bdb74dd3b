namespace Corvalis.Brambleton;

/// <summary>Something in the store that can be touched.</summary>
public partial class DrawnTouchObject : DrawnObject;
