/*
 * Lays out one row of the ranks: place and portrait on one side, the score on the other, the name
 * as title.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A place in the list, with who has it.</summary>
public sealed class UIEventLevelRankItem : UIAssembly
{
    /// <param name="isOwn">Stands out.</param>
    public UIEventLevelRankItem(int place, string face, string name, int score, bool isOwn = false)
    {
        var number = Label("", Lead);
        number.Text = $"{place}";
        // The score is grouped in the manner of the current culture, such as 31,200 for 31200.
        var entry = new UIEntry(Row(Near, Sized(number, 64), new UIPortrait(76) { Face = face }), null, new UIFact("1f56f-fe0f", $"{score:n0}"));
        entry.Title.Text = name;
        if (isOwn) entry.State = PrizeState.Ready;
        Whole = entry;
    }
}
