/*
 * Shows up to five pictures, a title and a text for one setting. Open has UIManager bring up the
 * panel and passes the type to UpdateTipsType, which stores it and calls OnRefresh; that reads
 * Page and fills the slots and both labels. The slots are made once and reused, so changing to
 * another type takes only a refresh.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Explains one of the settings, with a picture.</summary>
[Panel(Path)]
public sealed class UIPanel_NewFunctionTips_SettingGuide : PopupUIBase
{
    public const string Path = "Prefabs/Plume/PremiumShop/UIPanel_NewFunctionTips_SettingGuide";

    public enum TipsType
    {
        Overlap,
        ChainReaction,
        FiveMerge,
        GoodsShip,
        TapConfirm,
        /// <summary>
        /// Has no arm of its own in Page: it takes the default one, as would a type added later
        /// without an arm.
        /// </summary>
        ElfHarvest,
    }

    readonly UILabel _title;
    readonly UICommonIconItem[] _things = [new(150), new(150), new(150), new(150), new(150)];
    readonly UILabel _words = Text();
    TipsType _tipsType;

    public UIPanel_NewFunctionTips_SettingGuide() => _title = Window("", 940, close: Event_OkayClicked, content: Column(Far,
        Row(Near, [.. _things]), _words, Button(Green, "Script/Button_GotIt", Event_OkayClicked, 340)));

    /// <summary>Explains it above the settings, which stay open.</summary>
    public static void Open(TipsType type)
    {
        if (UIManager.Instance.OpenUIPanel(Path, UILayer.Tip, hideOpenUI: false) is UIPanel_NewFunctionTips_SettingGuide guide) guide.UpdateTipsType(type);
    }

    public void UpdateTipsType(TipsType type)
    {
        _tipsType = type;
        OnRefresh();
    }

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal);

    public override void OnRefresh()
    {
        var (option, things) = Page;
        for (int i = 0; i < _things.Length; i++)
        {
            // Overlap names three things, so slots 0 to 2 are filled and 3 and 4 hidden. A sixth
            // name would not be shown, as the loop ends with the slots.
            _things[i].SceneObject.Active = i < things.Length;
            if (i < things.Length) _things[i].InitIcon(things[i], 0);
        }
        // Both keys come from the option's name: "MergeOverlap" gives
        // ScreenUI/Setting/MergeOverlap and ScreenUI/Setting/MergeOverlap_Tip, so a new page needs
        // both terms.
        _title.Text = Terms.Find($"ScreenUI/Setting/{option}");
        _words.Text = Terms.Find($"ScreenUI/Setting/{option}_Tip");
    }

    /// <summary>The option's name in the settings, and what it is about.</summary>
    (string Option, string[] Things) Page => _tipsType switch
    {
        TipsType.Overlap => ("MergeOverlap", ["Vuzozuzazed_1", "Vuzozuzazed_1", "Vuzozuzazed_1"]),
        TipsType.ChainReaction => ("ChainReactions", ["PlainGrass", "Vuzozuzazed_1", "Vuzozuzazed_2"]),
        TipsType.FiveMerge => ("PreferMerge5", ["Dragon_Crimson_0", "Dragon_Crimson_0", "Dragon_Crimson_0", "Dragon_Crimson_0", "Dragon_Crimson_0"]),
        TipsType.GoodsShip => ("GoodsShip", ["Mystery_Egg_1", "Magic_Coin_3_Root", "Green_Tree_1"]),
        TipsType.TapConfirm => ("TapConfirm", ["Dream_4", "Super_Egg"]),
        _ => ("CampAutonomy", ["Dragon_Crimson_1_Root", "Vuzozuzazed_3"]),
    };

    void Event_OkayClicked() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
}
