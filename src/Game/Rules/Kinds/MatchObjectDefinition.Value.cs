namespace Corvalis.Brambleton;

/// <remarks>What it costs to have more of it, to take it home, or to let it go.</remarks>
public partial class MatchObjectDefinition
{
    const float k_firstTimeDupeChanceBonus = .1f;

    /// <summary>Below 0 it can't be sold.</summary>
    public int m_baseSellValue = -1;

    public bool ConfirmSell;

    /// <summary>The last of this category on the board stays.</summary>
    public CategoryID PreventSellIfLastInThisCategory;

    /// <summary>What is left of the land when it sleeps.</summary>
    public bool IsDeadThing;

    public float m_dupeChance;
    public int m_dupeCostGems;
    public int m_dupeVideoTime;
    public float m_eventDupeChance;
    public int m_eventDupeCostGems;
    public int m_eventDupeVideoTime;

    public int TakeHomeCost = -1;
    public bool ForceIntoTakeHomeList;
    public bool TrackCreationInHomeLevels;

    /// <summary>What stands for it at home, for it belongs to levels.</summary>
    public string LEVEL_EGG_HomeProxy = "";

    /// <summary>The better one, from a certain dragon power on.</summary>
    public string LEVEL_EGG_HomeProxy_Tier2 = "";

    public int LEVEL_EGG_Proxy_MinDragonPower;

    /// <summary>In events nothing is sold; sleeping things are sold only at home.</summary>
    public bool GetIsSellable(bool isEvent) => !isEvent && m_baseSellValue >= 0 && (!IsDeadThing || Game.InAHomeArea);

    public int GetSellValue(bool isEvent) => GetIsSellable(isEvent) ? m_baseSellValue : 0;

    public bool CanTakeHome => TakeHomeCost >= 0;

    /// <summary>The chance that a merge offers the result once more. It is a little better while the kind is new.</summary>
    public float GetDupeChance(bool isEvent)
    {
        float chance = BaseDupeChance(isEvent);
        if (chance <= 0) return 0;
        return m_discoveryState == DiscoveryItemStateID.Undiscovered ? Math.Min(chance + k_firstTimeDupeChanceBonus, 1) : chance;
    }

    public bool HasDupeChance(bool isEvent) => BaseDupeChance(isEvent) > 0;

    public int GetDupeCostGems(bool inEvent) => inEvent ? m_eventDupeCostGems : m_dupeCostGems;

    /// <summary>How many videos pay for it instead.</summary>
    public int GetDupeVideoTimes(bool inEvent) => inEvent ? m_eventDupeVideoTime : m_dupeVideoTime;

    public bool IsVideoDupe(bool inEvent) => HasDupeChance(inEvent) && GetDupeVideoTimes(inEvent) > 0;

    float BaseDupeChance(bool isEvent) => isEvent ? m_eventDupeChance : m_dupeChance;
}
