namespace Corvalis.Brambleton;

/// <remarks>What it costs to have more of it, to take it home, or to let it go.</remarks>
public partial class MatchObjectDefinition
{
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
    public bool CanTakeHome;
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
}
