namespace Corvalis.Brambleton;

/// <summary>What the little one wears.</summary>
public sealed class Component_OssoBabyClothes : Component
{
    /// <summary>Takes everything off and puts on what the player has chosen.</summary>
    [NotBuilt]
    public void ShowLocalClothes() { }
}
