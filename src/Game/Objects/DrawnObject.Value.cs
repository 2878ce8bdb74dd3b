namespace Corvalis.Brambleton;

/// <summary>What it is worth, and what is in it.</summary>
public partial class DrawnObject
{
    public bool m_hasDynamicSellValue;
    public int m_dynamicSellValue;
    public float m_dynamicStrength;
    public LootBundle? m_customLootBundle;

    /// <summary>It lay in something that was opened, and was saved there.</summary>
    public bool DroppedFromInstanceLoot;

    public Vector3 DroppedFromInstanceLootStartPos;

    [NotBuilt]
    public int SellValue => 0;

    [NotBuilt]
    public bool WasUnlockedWithGems => false;

    [NotBuilt]
    public float Strength
    {
        get => Definition.Strength;
        set => m_dynamicStrength = value;
    }

    /// <summary>Its own loot; reading it makes an empty bundle.</summary>
    public LootBundle CustomLootBundle
    {
        get => m_customLootBundle ??= new();
        set => m_customLootBundle = value;
    }

    [NotBuilt]
    public bool HasCustomLoot => false;

    [NotBuilt]
    public bool HasReady => false;

    public void SetDynamicSellValue(int coinAmount) => (m_hasDynamicSellValue, m_dynamicSellValue) = (true, coinAmount);
}
