/*
 * Draws the podium's places and, below them, their prizes. Both use the same width, and the steps
 * get their heights from the place alone.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>One of the first three, on his step.</summary>
public sealed class UIPodiumPlace : UIAssembly
{
    internal const float Width = 210;

    static readonly Tone[] Metals = [Yellow, Grey, new(Tints.Rgb(0xF3B98A), Tints.Rgb(0xD08A56), Tints.Rgb(0x9E5F33), Tints.Rgb(0x7C4722))];

    public UIPodiumPlace(int place, string face, string name, Action? tapped = null)
    {
        // Only places 1 to 3 are allowed; any other is outside the array and throws.
        var metal = Metals[place - 1];
        var who = Label("", Small);
        who.Text = name;
        var number = new Drawing(Width, place == 1 ? 130 : 126 - 20 * place, (canvas, box) =>
        {
            canvas.Box(box, 18, metal.Light, metal.Full);
            canvas.Write($"{place}", box, new(Headline, White, metal.Edge));
        });
        // Space, portrait and step add up to 260 for each place: 0+130+130, 64+110+86 and
        // 84+110+66. Change one, and the steps no longer end on one line.
        Whole = Column(4, Space(place == 1 ? 0 : 24 + 20 * place), new UIPortrait(place == 1 ? 130 : 110, tapped) { Face = face }, Sized(who, Width), number);
    }
}

/// <summary>What the first three get.</summary>
public sealed class UIPodiumRewards : UIAssembly
{
    public UIPodiumRewards(params ReadOnlySpan<RankRewardData> rewards)
    {
        var places = Row(Gap);
        foreach (var reward in rewards)
        {
            var number = Label("", Lead);
            // The index counts from zero, so 0 is shown as 1.
            number.Text = $"{reward.rewardIdx + 1}";
            places.Add(Sized(Row(Near, [number, .. reward.goodsList.Select(static good => new UIPrize(78).Show(good.goodsName ?? "", good.goodsCount))]), UIPodiumPlace.Width));
        }
        Whole = Plate(places);
    }
}
