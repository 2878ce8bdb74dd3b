namespace Corvalis.Brambleton;

/// <summary>Leads from a message to the page in the book that is about the same thing.</summary>
static class BookGuide
{
    const string Folder = "Prefabs/Plume/";

    /// <summary>Panels that the book opens over at home; the first of them that is open counts.</summary>
    static readonly (string Panel, bool StepsAside, bool HidesOthers)[] Below =
    [
        ("GameUI/UIPanel_LevelInfo", true, false),
        ("GameUI/UIPanel_BuyBP_Tips", true, false),
        ("GameUI/UIPanel_BuyMiniBP_Tips", true, true),
        ("GameUI/UIPanel_BuyDailyQuestBP_Tips", true, false),
        ("GameUI/UIPanel_ReclaimPanel_BP", true, false),
        ("GameUI/UIPanel_ReclaimPanel_MiniBP", true, false),
        ("GameUI/UIPanel_ReclaimPanel_DailyQuestBP", true, false),
        ("PremiumShop/UIPanel_BoosterPack_SelectPool", true, false),
        ("PremiumShop/UIPanel_Mail", true, false),
        ("GameUI/UIPanel_EditProfile_new", false, false),
        ("PremiumShop/UIPanel_PrizePool", true, false),
        ("GameUI/UIPanel_BattlePass_LevelReward", false, false),
        ("GameUI/UIPanel_BattlePass", false, false),
    ];

    static string Book => Game.InAnEventArea ? UIPanel_Discovery_new.EventPath
        : Game.InDemonIsland ? UIPanel_Discovery_Island.Path : UIPanel_Discovery_new.Path;

    /// <summary>Whether there is a page, and the book isn't open already.</summary>
    public static bool CanOpen(MatchObjectDefinition definition) => IsListed(definition) && !UIManager.GetUIByPrefabName(Book);

    public static void Open(MatchObjectDefinition definition)
    {
        var page = new DiscoveryMenuNewDefinition(definition, Book);
        UIManager.Instance.OpenUIPanel(page, hideOpenUI: !Game.InAHomeArea || MakeRoom());
    }

    /// <summary>The book of an event has only what grows there.</summary>
    static bool IsListed(MatchObjectDefinition definition)
    {
        if (Game.InDemonIsland) return UIPanel_Discovery_Island.ShouldDisplayInIslandDiscovery(definition);
        if (!Game.InAnEventArea) return UIPanel_Discovery_new.ShouldDisplayInDiscovery(definition);
        return definition.m_locKey_Chain != "" && (Game.InAFestivalArea ? definition.IsFestivalChain : definition.IsEventChain);
    }

    /// <returns>Whether the book hides what is open.</returns>
    static bool MakeRoom()
    {
        foreach (var (path, stepsAside, hidesOthers) in Below)
        {
            var panel = UIManager.GetUIByPrefabName(Folder + path);
            if (!panel) continue;
            if (stepsAside) panel.SceneObject.Active = false;
            return hidesOthers;
        }
        return true;
    }
}
