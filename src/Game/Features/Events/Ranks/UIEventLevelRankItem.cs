using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A place in the list, with who has it.</summary>
public sealed class UIEventLevelRankItem : UIAssembly
{
    /// <param name="point">What is counted.</param>
    /// <param name="isOwn">Stands out.</param>
    /// <param name="tapped">Tells about him.</param>
    /// <param name="visit">Goes to his garden; nobody visits himself.</param>
    public UIEventLevelRankItem(int place, string face, string name, int score, string point, bool isOwn = false, Action? tapped = null, Action? visit = null)
    {
        const float Door = 64;
        var number = Label("", Lead);
        number.Text = $"{place}";
        var picture = new UICommonIconItem(60);
        picture.InitIcon(point, count: 0);
        var points = Label("", Lead);
        points.Text = $"{score:n0}";
        var entry = new UIEntry(Row(Near, Sized(number, 64), new UIPortrait(76, tapped) { Face = face }), null, Row(Near, picture, points), visit is null ? Space(Door) : Round(Blue, Icon("1f3e1", Door * .66f, 3), visit, Door));
        entry.Title.Text = name;
        if (isOwn) entry.State = PrizeState.Ready;
        Whole = entry;
    }
}

/// <summary>Stands above the places that bring the same, and says what.</summary>
public sealed class UIRankRewardItem : UIAssembly
{
    static readonly string[] Groups = ["1st", "2nd", "3rd", "Challenger", "Explorer", "Rookie"];

    public UIRankRewardItem(RankRewardData reward) => Whole = Plate(Row(Gap,
    [
        Fill(Label($"UI/Halloween/Rank/{Groups[Math.Clamp(reward.rewardIdx, 0, Groups.Length - 1)]}", left: true)),
        .. reward.goodsList.Select(static good => new UIPrize(84).Show(good.goodsName ?? "", good.goodsCount)),
    ]));
}
