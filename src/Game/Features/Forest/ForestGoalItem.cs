using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A floor worth looking forward to: every fifth, with its best suitcase.</summary>
public sealed class ForestGoalItem : UIAssembly
{
    public ForestGoalItem(int level, string best, PrizeState state)
    {
        var floor = Label("", Lead, White, Night);
        floor.Text = $"{level}";
        Whole = Row(Gap, Sized(floor, 60), new UIPrize(100).Show(best, 0, state));
    }
}
