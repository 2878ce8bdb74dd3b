using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Tells what may come out of something, and how likely. It only shows where the settings want that.</summary>
public sealed partial class Component_Plume_LootInfoButton : UIAssembly
{
    string _header = "", _body = "";

    public Component_Plume_LootInfoButton()
    {
        Whole = Round(Blue, "%", ShowLootInfo, 56);
        SceneObject.Active = BrambletonAppConfig.LOOT_BOX_INFO_ENABLED;
    }

    public LootInfoType Type { get; set; } = LootInfoType.GENERIC;

    public void SetObject(MatchObjectDefinition def) => (_header, _body) = (def.Name, GetObjectLootInfo(def));

    public void ShowLootInfo()
    {
        if (Feature.FindLootInfo(Type) is { } info) (_header, _body) = info;
        UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Scrollable1Button(_header, _body), ShowUIType.AddFirst, hideFirstUI: false, UILayer.Popup);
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
