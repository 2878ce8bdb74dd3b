/*
 * Explains in two pages, each a row of three things, an equals sign and a fourth. Both page
 * buttons go through Show, which swaps icons and words and decides which buttons can be seen.
 * OnRefresh calls the handler of the back button, so a refresh leads to the first page.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Explains on two pages what a Dream Egg becomes.</summary>
[Panel(Path)]
public sealed class UIPanel_NewFunctionTips_SoulEgg : PopupUIBase
{
    public const string Path = "Prefabs/Plume/PremiumShop/UIPanel_NewFunctionTips_SoulEgg";

    readonly UICommonIconItem[] _things = [new(150), new(150), new(150), new(150)];
    readonly UILabel _words = Text();
    readonly UIButton nextBtn, preBtn, okBtn;

    public UIPanel_NewFunctionTips_SoulEgg() => Window("UI/SoulEgg/Title", 860, close: Event_OkayClicked, content: Column(Far,
        Row(Gap, _things[0], _things[1], _things[2], Label("=", Title), _things[3]),
        _words,
        Row(Gap,
            preBtn = Round(Blue, Sign.Back, Event_PreBtnClicked),
            okBtn = Button(Green, "Script/Button_GotIt", Event_OkayClicked, 340),
            nextBtn = Round(Blue, Sign.Next, Event_NextBtnClicked))));

    public override void OnRefresh() => Event_PreBtnClicked();

    /// <summary>
    /// The first three names fill the places before the equals sign, the last the one after it.
    /// </summary>
    void Event_PreBtnClicked() => Show(isFirst: true, "UI/SoulEgg/Page1", "Element_SoulEgg_5", "Element_SoulEgg_5", "Element_SoulEgg_5", "Element_SoulEgg_6");

    void Event_NextBtnClicked() => Show(isFirst: false, "UI/SoulEgg/Page2", "Element_SoulEgg_6", "Dragon_Crimson_0", "Dragon_Crimson_0", "Dragon_Crimson_1_Root");

    void Event_OkayClicked() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);

    void Show(bool isFirst, string words, params ReadOnlySpan<string> things)
    {
        // There are four places: a fifth name would run past the array, and with fewer names the
        // old icons would stay.
        for (int i = 0; i < things.Length; i++) _things[i].InitIcon(things[i], 0);
        _words.Text = Terms.Find(words);
        nextBtn.SceneObject.Active = isFirst;
        // The button that confirms comes only with the second page; on the first, the window's own
        // close does the same.
        preBtn.SceneObject.Active = okBtn.SceneObject.Active = !isFirst;
    }
}
