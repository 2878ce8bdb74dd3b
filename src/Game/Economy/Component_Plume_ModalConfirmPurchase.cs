/*
 * Fills a general question before something is bought: texts, up to three pictures, an odds button
 * and the price. The constructor lays out all the places once, and InitFromDefinition switches
 * each on or off for the question at hand before Ask gets the price. The main picture and the
 * messenger exclude each other, so the row isn't left without a figure when there is no picture.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Asks whether to spend something, and shows on what.</summary>
[Panel(Path)]
public sealed class Component_Plume_ModalConfirmPurchase : PurchaseQuestion
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_ConfirmPurchase";

    const float Large = 200;

    readonly UILabel m_header;
    readonly UILabel m_body;
    readonly UISun _rays = new(Large);
    readonly Component_Plume_DrawnObjectIcon m_drawnFocalObject = new(Large * .85f);
    readonly UICommonIconItem m_drawnSecondObject = new(Large * .7f);
    readonly UICommonIconItem m_drawnThirdObject = new(Large * .7f);
    readonly Widget _messenger = Messenger();
    readonly Component_Plume_LootInfoButton _lootInfo = new();
    readonly Row drawnObjectGrid;

    public Component_Plume_ModalConfirmPurchase() => m_header = Window("", 820, close: CloseBoxPressed, content: Column(Far,
        drawnObjectGrid = Row(Far, _messenger, Over(_rays, .5f, .5f, m_drawnFocalObject), m_drawnSecondObject, m_drawnThirdObject, _lootInfo),
        m_body = Text(),
        Row(Gap, adButton, m_confirmButton)));

    public override void InitFromDefinition(ModalDialogDefinition definition)
    {
        // Only this kind of definition is accepted; another one throws.
        var question = (ModalConfirmPurchaseDefinition)definition;
        (m_header.Text, m_body.Text) = (question.HeaderText, question.BodyText);
        // This changes only how visible the rays are. Whether they and the picture are there at
        // all is decided by hasFocus below.
        _rays.Alpha = question.ShowRaysForFocalObject ? 1 : 0;
        // It takes both a definition and a Show that returns true; if either is lacking, the
        // messenger stands in.
        bool hasFocus = question.FocalObjectDefinition is { } focus && m_drawnFocalObject.Show(focus.PrefabName);
        _rays.Around!.SceneObject.Active = hasFocus;
        _messenger.SceneObject.Active = !hasFocus;
        ShowLootInfo(question.FocalObjectDefinition);
        Show(m_drawnSecondObject, question.SecondObjectDefinition);
        Show(m_drawnThirdObject, question.ThirdObjectDefinition);
        Ask(question, question.CurrencyType, question.Cost, question.guidString);
    }

    void ShowLootInfo(MatchObjectDefinition? thing)
    {
        // This overrides what the button's own constructor chose, so the setting has to be asked
        // again. A null thing fails the pattern before HasCategory is reached, which is also why
        // the thing! below holds.
        bool isThere = BrambletonAppConfig.LOOT_BOX_INFO_ENABLED && thing is { TapBehavior: not null } && !thing.HasCategory(CategoryID.HideLootInfoButtonInBuyConf);
        _lootInfo.SceneObject.Active = isThere;
        // The list of odds is only built when the button can be seen. A hidden one keeps its old
        // texts.
        if (isThere) _lootInfo.SetObject(thing!);
    }

    static void Show(UICommonIconItem place, MatchObjectDefinition? thing)
    {
        // Set both ways, so a place that was hidden for one question comes back for the next that
        // needs it.
        place.SceneObject.Active = thing is not null;
        if (thing is not null) place.InitIcon(thing.PrefabName, count: 0);
    }
}
