namespace Corvalis.Brambleton;

/// <summary>A board object that moves and acts by itself.</summary>
public partial class Being : DrawnObject;
