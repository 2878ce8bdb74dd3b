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

    /// <summary>Things are sold at home only.</summary>
    public int SellValue
    {
        get
        {
            if (!Game.InAHomeArea) return 0;
            return m_hasDynamicSellValue ? m_dynamicSellValue : Definition.GetSellValue(isEvent: false);
        }
    }

    public bool WasUnlockedWithGems => m_onTapCostPaid && Game.InAHomeArea && Definition.TapBehavior is { OnTapGemCost: > 0 };

    public float Strength
    {
        get => Definition.UsesDynamicStrength ? m_dynamicStrength : Definition.Strength;
        set
        {
            if (Definition.UsesDynamicStrength) m_dynamicStrength = value;
            else EngineLog.Error($"Trying to set dynamic Strength value on an object that doesn't use dynamic strength: {this}");
        }
    }

    /// <summary>Its own loot; reading it makes an empty bundle.</summary>
    public LootBundle CustomLootBundle
    {
        get => m_customLootBundle ??= new();
        set => m_customLootBundle = value;
    }

    public bool HasCustomLoot => m_customLootBundle is { HasLoot: true };

    /// <summary>Whether the full set of its loot is still in it.</summary>
    public bool HasReady => m_customLootBundle is { Ready: true };

    /// <summary>Puts it into a parcel at its place. If there is no parcel to be had, it stays. A parcel is one already.</summary>
    public DrawnObject? WrapIntoLootOrb(bool immediately = false)
    {
        if (IsLoot) return this;
        var parcel = LootOrb.CreateFromInstance(this);
        if (!parcel) return null;
        if (immediately) DestroyDrawnObject_Immediate();
        else DestroyDrawnObject();
        return parcel;
    }

    public void SetDynamicSellValue(int coinAmount) => (m_hasDynamicSellValue, m_dynamicSellValue) = (true, coinAmount);
}
