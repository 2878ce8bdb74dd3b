/*
 * Lists the goods of a pack in a dialog with one confirm button and a way to cancel. The
 * definition carries goods, texts and callbacks unchanged; the panel copies the texts into its
 * widgets and picks one of the goods as headline, with the others in a row below. It keeps the
 * definition, because the callbacks and the tween flag are needed only when the player leaves.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Shows what is in a pack: before it is bought, or when it has come.</summary>
/// <param name="subText">Stands over what lies below; if it is empty, that comes with what is in front.</param>
public sealed class ModalDefinition_DailyPassConfirm_v2(
    IReadOnlyList<GoodsData> goodsList, string titleText, string bodyText, string subText, UIBtnType btnType, string btnLabel,
    Action? okCB, Action? cancelCB, bool firstUIShowTweenWhenShow) : ModalDialogDefinition(Component_Plume_ModalDailyPassConfirm_V2.Path)
{
    /// <summary>
    /// A pack without a goods list counts as an empty one: the dialog then has no headline and no
    /// row, but keeps its title and button.
    /// </summary>
    public ModalDefinition_DailyPassConfirm_v2(
        PremiumCurrencyPackDefinition pack, string titleText, string bodyText, string subText, UIBtnType btnType, string btnLabel,
        Action? okCB, Action? cancelCB, bool firstUIShowTweenWhenShow)
        : this(pack.Contents.goodsList ?? [], titleText, bodyText, subText, btnType, btnLabel, okCB, cancelCB, firstUIShowTweenWhenShow) { }

    public IReadOnlyList<GoodsData> Goods => goodsList;
    public string Title => titleText;
    public string Body => bodyText;
    public string SubText => subText;
    public UIBtnType ButtonType => btnType;
    public string ButtonLabel => btnLabel;
    public Action? Confirmed => okCB;
    public Action? Cancelled => cancelCB;
    public bool MovesOthersIn => firstUIShowTweenWhenShow;
}

/// <summary>The dew stands in front, or the egg that is larger than all others; the rest lies below.</summary>
[Panel(Path)]
public sealed class Component_Plume_ModalDailyPassConfirm_V2 : PopupUIBase, IModalDialog
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_ConfirmDailyPass_V2";

    const string GreatEgg = "Super_Egg";

    readonly UIPrize m_giantGemIcon = new(240);
    readonly UILabel BodyText = Text(), subText = Text(color: Soft);
    readonly Row bundleGrid = Row(Gap);
    readonly UILabel _title;
    readonly UIButton okBtn;

    /// <summary>
    /// Null until the first InitFromDefinition; until then both click handlers just close the
    /// panel.
    /// </summary>
    ModalDefinition_DailyPassConfirm_v2? _shown;

    public Component_Plume_ModalDailyPassConfirm_V2()
    {
        okBtn = Button(Green, "", Event_OkayClicked, 320);
        _title = Window("", 860, close: Event_CancelClicked, content: Column(Far, m_giantGemIcon, BodyText, subText, bundleGrid, okBtn));
    }

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        if (definition is not ModalDefinition_DailyPassConfirm_v2 shown) return;
        _shown = shown;
        (_title.Text, BodyText.Text, okBtn.Text) = (shown.Title, shown.Body, shown.ButtonLabel);
        okBtn.Tone = shown.ButtonType is UIBtnType.Yellow ? Yellow : Green;
        // Has to follow the title's assignment, since an egg as headline replaces the title.
        Show(shown.Goods, shown.SubText);
    }

    public void Event_OkayClicked() => Close(_shown?.Confirmed);

    public void Event_CancelClicked() => Close(_shown?.Cancelled);

    void Show(IReadOnlyList<GoodsData> goods, string words)
    {
        // The last dew in the list wins, and an egg counts only where there is no dew. From an
        // egg, 100 dew and 50 dew, the 50 becomes the headline, while the 100 and the egg go to
        // the row.
        var headline = goods.LastOrDefault(static it => it.goodsType == GoodsType.Premium) ?? goods.LastOrDefault(static it => it.goodsName == GreatEgg);
        m_giantGemIcon.SceneObject.Active = headline is not null;
        if (headline is not null) Show(m_giantGemIcon, headline);
        BodyText.SceneObject.Active = headline is { goodsType: GoodsType.Premium };
        if (headline is { goodsName: GreatEgg }) _title.Text = Terms.Find("Obj/Chain/Super Eggs");
        // The same panel can be filled again, and prizes of the last filling would otherwise stay
        // in the row.
        bundleGrid.Clear();
        // Goods without a picture are left out, and so is energy while the player's is full. This
        // concerns the display alone: the list itself isn't changed.
        foreach (var it in goods.Where(it => it != headline && PictureOf(it) != "" && !(it.goodsType == GoodsType.Energy && Currencies.IsFull(CurrencyID.Energy))))
        {
            var prize = new UIPrize(130);
            Show(prize, it);
            bundleGrid.Add(prize);
        }
        // The standard words are put in only beside a headline; without one, empty words stay
        // empty.
        subText.Text = words == "" && headline is not null ? Terms.Find("Dialogs/IAP_Bonus_Objects") : words;
        // Counts the row's children, so it must come after the loop; a heading over an empty row
        // is hidden.
        subText.SceneObject.Active = subText.Text != "" && bundleGrid.SceneObject.Children.Count > 0;
    }

    /// <summary>Hours without a nap are shown as a time.</summary>
    static void Show(UIPrize prize, GoodsData goods)
    {
        if (goods.goodsType == GoodsType.UnlimitedWork) prize.Show(new RewardItemSystem.RewardID($"{goods.goodsType}", goods.goodsName ?? "", goods.goodsCount));
        else prize.Show(PictureOf(goods), goods.goodsCount);
    }

    /// <summary>
    /// An empty result also serves as a filter, for it keeps goods of that type out of the row.
    /// </summary>
    static string PictureOf(GoodsData goods) => goods.goodsType switch
    {
        GoodsType.Premium => "Premium_3_Root",
        GoodsType.Emblems => "Magic_Coin_3_Root",
        GoodsType.Energy => "Energy_1",
        GoodsType.IslandEnergy => "DI_Icon_VigorPotion",
        GoodsType.Item or GoodsType.UnlimitedWork => goods.goodsName ?? "",
        _ => "",
    };

    void Close(Action? then)
    {
        // The callback runs while the panel is still open, and the closing comes after it.
        then?.Invoke();
        UIManager.Instance.CloseUIPanel(this, firstUIShowTween: _shown is { MovesOthersIn: true });
    }
}
