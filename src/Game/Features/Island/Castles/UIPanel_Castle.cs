/*
 * Shows one resting castle and lets the player end its rest early. Open wraps the castle in a
 * Data, InitFromDefinition keeps it in targetCastle, and the other methods read it from there.
 * OnRefresh draws what depends on level and growth, while OnUpdate keeps the price of waking it in
 * step with the rest that remains.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A castle that rests: how far it has grown, what it brings next, and when.</summary>
[Panel(Path)]
public sealed class UIPanel_Castle : PopupUIBase, IModalDialog
{
    public const string Path = "Prefabs/Plume/DemonIslandUI/UIPanel_Castle";

    readonly UILabel label_Title;
    readonly Component_Plume_DrawnObjectIcon targetPic = new(200);
    readonly UIStarRow ratioStars = new(62);
    readonly UIProgress slider_ratio = new(Green, 300, 44) { Share = 1 };
    readonly UICountdown label_time;
    readonly UIPrice btn_GemSkip;

    /// <summary>Two eggs, then what else may be among it.</summary>
    readonly UIPrize[] _finds = [new(128), new(128), new(108), new(108), new(108)];

    /// <summary>
    /// Null until InitFromDefinition has run, so the methods that read it test it first and do
    /// nothing without it.
    /// </summary>
    CastleObject? targetCastle;

    public UIPanel_Castle()
    {
        // The countdown gets its seconds through a lambda because no castle is known while the
        // constructor runs; until then it reads 0. Its end closes the panel just as the close
        // button does.
        label_time = new(() => targetCastle ? targetCastle.SecondsOfRest : 0, "UI/Castle/Wakes") { Ended = OnBtnCloseClicked };
        btn_GemSkip = new(OnBtnFuncClicked, 260);
        var growth = Wide(Row(Near, slider_ratio, Round(Blue, "?", OnPipClicked, 56)));
        var brings = Wide(Row(Near, Fill(Label("UI/Castle/Brings", left: true)), Round(Blue, Sign.Next, OnRewardsInfoClicked, 56)));
        label_Title = Window(" ", 900, close: OnBtnCloseClicked, content: Column(Far,
            Wide(Row(Gap, Over(new UISun(230), .5f, .5f, targetPic), Fill(Column(Near, ratioStars, growth)))),
            Wide(Plate(Column(Near, brings, Row(Gap, _finds)))),
            Row(Far, label_time, btn_GemSkip)));
    }

    public static void Open(CastleObject castle) => UIManager.Show(new Data(castle), hideFirstUI: false);

    public void InitFromDefinition(ModalDialogDefinition definition) => targetCastle = ((Data)definition).castle;

    public override void OnRefresh()
    {
        if (!targetCastle) return;
        var (kind, level) = (targetCastle.Definition, targetCastle.CurentLevel);
        label_Title.Text = kind.Name;
        CastleObject.ShowAtLevel(targetPic, kind.PrefabName, level);
        // Level 2 with a StarFillAmount of .4 gives 2.4: two whole stars, and the third, drawn
        // larger, filled to 40%.
        ratioStars.Filled = level + targetCastle.StarFillAmount;
        (slider_ratio.Value, slider_ratio.Text) = targetCastle.IsUpLevel
            ? (targetCastle.StarFillAmount, $"{targetCastle.Exp:n0}/{targetCastle.NextExp:n0}")
            : (1, Terms.Find("UI/Castle/Max"));
        if (targetCastle.Recipe is { } recipe) ShowFinds(kind, recipe);
    }

    protected override void OnUpdate()
    {
        if (!targetCastle) return;
        int price = UIUtils.GetSkipTimeCrystal(targetCastle.SecondsOfRest);
        if (price == 0) btn_GemSkip.Say("UI/Btn/Free", Green);
        else btn_GemSkip.Ask(CurrencyID.Premium, price);
    }

    void ShowFinds(MatchObjectDefinition castle, PiecesMakingDefinition recipe)
    {
        // The eggs come first to match the two large pictures at the head of _finds. An egg that
        // this level doesn't give yet stays in the list, but locked.
        var finds = new List<(string? Name, bool IsLocked)>
        {
            (PiecesMakingDefinition.GetEggPrefabName(castle, recipe.PieceEggType1), recipe.PieceEggCount1 == 0),
            (PiecesMakingDefinition.GetEggPrefabName(castle, recipe.PieceEggType2), recipe.PieceEggCount2 == 0),
        };
        finds.AddRange(recipe.PieceWeights.Elements.Select(static it => ((string?)it.Element, false)));
        for (int i = 0; i < _finds.Length; i++)
        {
            // A picture is hidden if the list is too short or the region has no such egg. One
            // piece makes three entries and hides the last two pictures; four pieces make six, and
            // the sixth isn't shown.
            _finds[i].SceneObject.Active = i < finds.Count && finds[i].Name is not null;
            if (_finds[i].SceneObject.Active) _finds[i].Show(finds[i].Name!, 0, finds[i].IsLocked ? PrizeState.Locked : PrizeState.Coming);
        }
    }

    void OnBtnCloseClicked() => UIManager.Instance.CloseUIPanel(this);

    void OnPipClicked()
    {
        if (targetCastle) UIPanel_Tip_Castle.Open(targetCastle);
    }

    void OnRewardsInfoClicked()
    {
        if (targetCastle) UIPanel_Tip_CastleReward.Open(targetCastle);
    }

    void OnBtnFuncClicked()
    {
        if (!targetCastle) return;
        // The price is worked out anew at the click, as the rest has run on since the last update.
        // At 0 the castle wakes for free; if the player can't afford it, the early return leaves
        // the panel open.
        int price = UIUtils.GetSkipTimeCrystal(targetCastle.SecondsOfRest);
        if (price == 0) targetCastle.EndRest();
        else if (!Currencies.CanAffordOrTip(CurrencyID.Premium, price, useInfoText: true)) return;
        else Deal.Buy(CurrencyID.Premium, price, EnumEconSpendType.BUY_TIME, source: targetCastle.Definition, give: () =>
        {
            LocalDB.UpdateGemSpendInOneDay(GemSpendTo.IslandBuild, price);
            targetCastle.EndRest();
        });
        OnBtnCloseClicked();
    }

    public sealed class Data(CastleObject castle) : ModalDialogDefinition(Path)
    {
        public CastleObject castle { get; } = castle;
    }
}
