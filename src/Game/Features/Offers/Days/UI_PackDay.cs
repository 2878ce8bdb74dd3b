using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>One day of a pack that is handed over in three parts.</summary>
public sealed class UI_PackDay : UIAssembly
{
    const int MostThings = 4, InARow = 2;
    const float Width = 400;

    readonly UIPrize[] _things;
    readonly UIPrice _claim;
    readonly UICountdown _next;

    /// <param name="secondsToNext">Until the next day begins, by the pack's own clock.</param>
    public UI_PackDay(int day, float height, Action claimed, Func<long> secondsToNext)
    {
        _things = [.. Enumerable.Range(0, MostThings).Select(_ => new UIPrize(128, claimed))];
        var title = Label("", Lead);
        title.Text = Terms.Say("UI/DayCount", day);
        var inner = Column(Gap, title, Grid(InARow, Gap, _things), Fill(Space(0)), _claim = new(claimed, 260, 76), _next = new(secondsToNext, "UI/Offer/Opens"));
        Whole = new Surface(static (canvas, place) => canvas.Hollow(place, 28), new(28, 18, 28, 22), inner) { Width = Width, Height = height };
    }

    /// <param name="isNext">Its turn comes when the day is over.</param>
    public void Show(IReadOnlyList<RewardItemSystem.RewardID> rewards, PrizeState state, bool isNext)
    {
        for (int i = 0; i < MostThings; i++)
        {
            _things[i].SceneObject.Active = i < rewards.Count;
            if (i < rewards.Count) _things[i].Show(rewards[i], state);
        }
        _claim.SceneObject.Active = state is PrizeState.Ready or PrizeState.Missed;
        if (state == PrizeState.Ready) _claim.Say("UI/Claim", Yellow).Button.IsFocused = true;
        else _claim.Refuse("UI/Offer/Missed");
        _next.SceneObject.Active = isNext;
    }
}
