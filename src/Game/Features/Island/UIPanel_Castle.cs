/*
 * Lays out the window of a resting castle: its picture with stars and growth on top, the finds
 * below, then the countdown and the button with its price. The constructor builds the widgets and
 * keeps those whose content changes; OnRefresh fills them each time.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A castle that rests: how far it has grown, what it brings next, and when.</summary>
[NotBuilt]
[Panel("Prefabs/Plume/DemonIslandUI/UIPanel_Castle")]
public sealed class UIPanel_Castle : PopupUIBase
{
    readonly UILabel label_Title;
    readonly Component_Plume_DrawnObjectIcon targetPic = new(200);
    readonly UIStarRow ratioStars = new(62);
    readonly UIProgress slider_ratio = new(Green, 300, 44) { Share = 1 };
    /// <summary>
    /// That is 7800 seconds, or two hours and ten minutes.
    /// </summary>
    readonly UICountdown label_time = new(static () => 2 * 3600 + 10 * 60, "UI/Castle/Wakes");
    readonly UIPrice btn_GemSkip;

    /// <summary>One or two eggs, then what else may be among it.</summary>
    readonly UIPrize[] _finds = [new(128), new(128), new(108), new(108), new(108)];

    public UIPanel_Castle()
    {
        btn_GemSkip = new(OnBtnFuncClicked, 260);
        var growth = Wide(Row(Near, slider_ratio, Round(Blue, "?", OnPipClicked, 56)));
        var brings = Wide(Row(Near, Fill(Label("UI/Castle/Brings", left: true)), Round(Blue, Sign.Next, OnRewardsInfoClicked, 56)));
        // Window gives back the title's label, which is kept because the castle's name is known
        // only in OnRefresh.
        label_Title = Window(" ", 900, close: OnBtnCloseClicked, content: Column(Far,
            Wide(Row(Gap, Over(new UISun(230), .5f, .5f, targetPic), Fill(Column(Near, ratioStars, growth)))),
            Wide(Plate(Column(Near, brings, Row(Gap, _finds)))),
            Row(Far, label_time, btn_GemSkip)));
    }

    void OnBtnCloseClicked() => UIManager.Instance.CloseUIPanel(this);

    void OnPipClicked() { }

    void OnRewardsInfoClicked() { }

    void OnBtnFuncClicked() { }

    // A sample, until the rules fill it.
    public override void OnRefresh()
    {
        const string Castle = "MonsterHouse_7";

        // Must come before the title is set, since the name is read from the object that the
        // picture now holds.
        targetPic.Show(Castle);
        label_Title.Text = targetPic.DrawnObj!.Definition.Name;
        // Stars and bar tell the same growth: two full stars and 0.6 of the third, which is 180 of
        // 300.
        ratioStars.Filled = 2.6f;
        (slider_ratio.Value, slider_ratio.Text) = (.6f, "180/300");
        string[] finds = ["Dragon_Rock_0", "Dragon_Pegasus_0", "Stone_2_Root", "Magic_Coin_3_Root", "Hill_3"];
        // There must be no more names than slots in _finds, or the index runs out of range; both
        // are five now. The second is shown as locked, the rest as coming.
        for (int i = 0; i < finds.Length; i++) _finds[i].Show(finds[i], 0, i == 1 ? PrizeState.Locked : PrizeState.Coming);
        btn_GemSkip.Ask(CurrencyID.Premium, 88);
    }
}
