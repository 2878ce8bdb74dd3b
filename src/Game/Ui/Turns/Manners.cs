using static Corvalis.Brambleton.Answer;

namespace Corvalis.Brambleton;

/// <summary>When something comes that shows itself. For all of it, nothing else shows and the player's hand is free.</summary>
/// <param name="IsCalm">Whether he has looked up from the board. It waits for that as long as he plays.</param>
/// <param name="HasRoom">Whether he can bear it now.</param>
/// <param name="Otherwise">What becomes of it if he can't: it goes on waiting, it waits until he comes home the next time, or it is forgotten.</param>
/// <param name="IsUnasked">It doesn't follow from his deeds. So it is counted, and waits for him if he leaves his home; what does is forgotten then.</param>
sealed record Manners(Func<bool> IsCalm, Func<bool> HasRoom, Answer Otherwise, bool IsUnasked)
{
    /// <summary>Whether it takes room from others. The windows of the day come on top.</summary>
    public bool IsCounted { get; init; } = true;

    static readonly Func<bool> Always = static () => true, HasSeenIt = static () => Calm.HasSeenIt, Pauses = static () => Calm.HasPaused, HasSettled = static () => Calm.HasSettled;

    static readonly IReadOnlyDictionary<Moment, Manners> s_all = new Dictionary<Moment, Manners>
    {
        [Moment.Free] = new(Always, Always, NotNow, IsUnasked: false),
        [Moment.Seen] = new(HasSeenIt, Always, NotNow, IsUnasked: false),
        [Moment.Day] = new(Pauses, static () => Patience.IsTimeToGreet, NotNow, IsUnasked: true) { IsCounted = false },
        [Moment.Change] = new(HasSettled, static () => Patience.HasRoomAfterGreeting, NotNow, IsUnasked: true),
        [Moment.Gift] = new(HasSettled, static () => Patience.HasRoom, NotNow, IsUnasked: true),
        [Moment.Offer] = new(HasSettled, static () => Patience.HasRoom, NextTime, IsUnasked: true),
        [Moment.Price] = new(HasSettled, static () => Patience.IsTimeForPrice, Never, IsUnasked: true),
        [Moment.Word] = new(HasSeenIt, static () => Patience.IsTimeForWords, NotNow, IsUnasked: true),
        [Moment.News] = new(HasSettled, static () => Patience.IsTimeForNews, NotNow, IsUnasked: true),
    };

    public static Manners Of(Moment moment) => s_all[moment];
}
