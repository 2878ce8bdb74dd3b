/*
 * Fills a window with a wonder's name, picture and text, and two grids of loot: the certain and
 * the merely possible. TurnTo looks the wonder up by name and hands it to UpdateWonderDefinition,
 * which calls GetObjectLootInfo once for each grid and lets Show put the names into icons. The
 * icons stay in TapList and ChanceList for the next wonder, so their active state, not the length
 * of the list, tells whether a group has anything to show.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Shows a wonder in all its splendour, with what it gives for sure and what it may give.</summary>
[Panel(Path)]
public sealed class UIPanel_MiracleItem : PopupUIBase
{
    public const string Path = Doors.Wonder;

    const int IconsInARow = 6;

    readonly UILabel WonderTitle, WonderDesc;
    readonly UICommonIconItem WonderIcon = new(230, isBest: true);
    readonly Surface _gifts;
    readonly Column _sure = Column(Near), ChanceGetObj = Column(Near);
    readonly Grid TapGrid = Grid(IconsInARow, Near), ChanceGrid = Grid(IconsInARow, Near);
    readonly List<UICommonIconItem> TapList = [], ChanceList = [];

    public UIPanel_MiracleItem()
    {
        foreach (var (group, term, grid) in new[] { (_sure, "UI/MiracleItem/Sure", TapGrid), (ChanceGetObj, "UI/RandomItem", ChanceGrid) })
        {
            group.Add(Label(term, Small, Soft));
            group.Add(grid);
        }
        WonderIcon.DisableClickOnInfo();
        WonderTitle = Window("", 900, close: Event_OKClicked, content: Column(Far,
            Wide(Row(Far, WonderIcon, Fill(WonderDesc = Text(left: true)))), _gifts = Wide(Plate(Scroll(Column(Gap, _sure, ChanceGetObj), 420)))));
    }

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal);

    public override void TurnTo(string page)
    {
        if (MatchObjectDefinition.GetDefinition(page) is { } wonder) UpdateWonderDefinition(wonder);
    }

    public void UpdateWonderDefinition(MatchObjectDefinition definition)
    {
        (WonderTitle.Text, WonderDesc.Text) = (definition.Name, definition.DescriptionShort_Base);
        WonderIcon.InitIcon(definition.PrefabName, 0);
        // A null result becomes an empty list, so Show still runs and hides the icons of the
        // wonder before.
        Show(TapGrid, TapList, GetObjectLootInfo(definition, Only100: true) ?? []);
        Show(ChanceGrid, ChanceList, GetObjectLootInfo(definition, Only100: false) ?? []);
        (_sure.SceneObject.Active, ChanceGetObj.SceneObject.Active) = (TapList.Exists(IsShown), ChanceList.Exists(IsShown));
        // Must follow both calls of Show, which decide what icons are active. With both groups
        // empty the whole plate goes.
        _gifts.SceneObject.Active = _sure.SceneObject.Active || ChanceGetObj.SceneObject.Active;

        static bool IsShown(UICommonIconItem icon) => icon.SceneObject.Active;
    }

    /// <summary>Everything that a kind gives: at a tap, at harvest, or around it.</summary>
    /// <param name="Only100">What comes for sure; else what may come.</param>
    /// <returns>Null when a tap on it does nothing, and nobody harvests it.</returns>
    public static List<string>? GetObjectLootInfo(MatchObjectDefinition def, bool Only100)
    {
        const float AsGoodAsSure = .99f;
        // Spawning nearby doesn't count here: a kind with nothing but a SpawnDefinition gives null
        // as well.
        if (def.TapBehavior is null && def.HarvestLoot is null) return null;
        var found = new List<string>();
        if (Only100 && def.TapBehavior?.BonusLootList is { } always) found.AddRange(always.Items.Select(static item => item.ItemID));
        LootTable?[] tables =
        [
            def.TapBehavior?.CreateOnTap, def.TapBehavior?.BonusLoot, def.TapBehavior?.BonusLoot_2, def.SpawnDefinition?.SpawnNearby_LootTable, def.HarvestLoot,
        ];
        foreach (var table in tables) Walk(table, 1);
        // Renaming comes before Distinct, so names that become equal by it are listed once.
        return [.. found.Select(static name => name.Replace("Nexus_Devodav", "Devodav_")).Distinct()]; // who comes out of it, not the hole

        // The share is the chance of getting into this table. A lone entry of 1 in an inner table
        // reached at .5 ends at .5 and is only possible.
        void Walk(LootTable? table, float share)
        {
            var pairs = table?.GetAllLootPairs() ?? [];
            foreach (var pair in pairs)
            {
                // what comes when nothing else does isn't sure, unless there is nothing else
                float chance = share * (pair == pairs[^1] && pairs.Count > 1 ? AsGoodAsSure : pair.DropChanceModifiedByABTest);
                // An inner table is opened, not listed. At share 1 the last of several entries
                // gets just .99, which isn't above the limit, so it lands among what may come.
                if (pair.m_subLootTable is { } inner) Walk(inner, chance);
                else if (chance > AsGoodAsSure == Only100) found.Add(pair.LootItemPrefabName);
            }
        }
    }

    void Event_OKClicked() => UIManager.Instance.CloseUIPanel(this);

    static void Show(Grid grid, List<UICommonIconItem> icons, List<string> names)
    {
        // Icons are made only when there are too few: three names after five reuse the first three
        // icons and hide the other two.
        while (icons.Count < names.Count)
        {
            icons.Add(new(112));
            grid.Add(icons[^1]);
        }
        for (int i = 0; i < icons.Count; i++)
        {
            icons[i].SceneObject.Active = i < names.Count;
            if (i < names.Count) icons[i].InitIcon(names[i], 0);
        }
    }
}
