/*
 * Shows a button on the home HUD that leads to the clothes panel, as long as BabyHomeKeeper has
 * suits; the main panel owns the feature.
 */
namespace Corvalis.Brambleton;

/// <summary>Leads to the little one's wardrobe.</summary>
public sealed class UI_BabyIcon_Btn : HudFeature
{
    public UI_BabyIcon_Btn() : base(HudGroup.Offers, order: 0, HudPlace.Home) => Whole = new UIHudButton("1f9f8", "", "Prefabs/Plume/GameUI/UIPanel_ChangeClothes");

    public override bool ComesWithRules => true;

    public override bool IsDue => BabyHomeKeeper.HasSuits;
}

public sealed partial class UIPanel_MainPanel
{
    public UI_BabyIcon_Btn babyIconBtnTF { get; } = new();
}
