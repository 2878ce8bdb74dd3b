using Corvalis.Module.Services.GameBackend.LiveEvent;
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;
using static Corvalis.Brambleton.LootInfoType;

namespace Corvalis.Brambleton;

/// <summary>Tells what may come out of something, and how likely. It only shows where the settings want that.</summary>
public sealed partial class Component_Plume_LootInfoButton : UIAssembly
{
    static readonly (LootInfoType Type, string Tier)[] Gachas =
        [(GACHA_SMALL, "small"), (GACHA_MEDIUM, "medium"), (GACHA_LARGE, "large"), (GACHA_EXTRA_LARGE, "extra_large")];

    string _header = "", _body = "";

    public Component_Plume_LootInfoButton()
    {
        Whole = Round(Blue, "%", ShowLootInfo, 56);
        SceneObject.Active = BrambletonAppConfig.LOOT_BOX_INFO_ENABLED;
    }

    public LootInfoType Type { get; set; } = GENERIC;

    public void SetObject(MatchObjectDefinition def) => (_header, _body) = (def.Name, GetObjectLootInfo(def));

    public void ShowLootInfo()
    {
        SetData();
        UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Scrollable1Button(_header, _body), ShowUIType.AddFirst, hideFirstUI: false, UILayer.Popup);
    }

    void SetData()
    {
        if (Type <= VICTORY_CHEST_3 && VictoryChestManager.chestsInventory[(int)Type].Definition is { } chest) SetObject(chest);
        else if (Array.Find(Gachas, size => size.Type == Type).Tier is { } size && QVGachaManager.gachaDefinition?.GachaTierMap[size] is { } tier)
            (_header, _body) = (NameOf(tier.PrefabName), GetGachaLootInfo(tier));
        else if (Type == DUZO_MYSTERY_ITEM)
            (_header, _body) = (Terms.Find("Dialogs/Smart_Timed_Shop_Duzo_Mystery_Item_Label"), GetDuzoMysteryItemLootInfo());
        else if (Type == EGG_BANK_MYSTERY_ITEM) (_header, _body) = (NameOf("EggBankMystery"), GetEggBankMysteryItemLootInfo());
    }
}

/// <summary>What such a button stands beside.</summary>
public enum LootInfoType
{
    VICTORY_CHEST_1,
    VICTORY_CHEST_2,
    VICTORY_CHEST_3,
    GACHA_SMALL,
    GACHA_MEDIUM,
    GACHA_LARGE,
    GACHA_EXTRA_LARGE,
    DUZO_MYSTERY_ITEM,
    EGG_BANK_MYSTERY_ITEM,

    /// <summary>Whatever it was told last.</summary>
    GENERIC,
}
