/*
 * Builds the page of prizes, prices and goals, with Goal and Spoken making its last row. The first
 * row runs over the values of PrizeState, so a state added to the enum turns up by itself. On the
 * track, Value is 40, between the marks 25 and 60: the two prizes before it are set to Taken and
 * Ready by hand, and the two after it keep the default.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

public sealed partial class WidgetGallery
{
    // ---- What is won, and what is bought ----

    static Column Prizes() => Column(Gap,
        Row(Gap, [.. Enum.GetValues<PrizeState>().Select(static state => Named($"{state}", new UIPrize(120).Show("Life_Orb_5_Root", 3, state)))]),
        Named("Track", new UITrack(Yellow, 1000,
            (10, new UIPrize(110).Show("Magic_Coin_4_Root", 2, PrizeState.Taken)), (25, new UIPrize(110).Show("Premium_2_Root", 5, PrizeState.Ready)),
            (60, new UIPrize(110).Show("Clock_3", 1)), (100, new UIPrize(130).Show("Treasure_Chest", 1))) { Value = 40 }),
        Row(Gap,
            Named("Price", new UIPrice(Nothing, 190).Ask(CurrencyID.Emblems, 0)), Named("Can't pay", new UIPrice(Nothing, 190).Ask(CurrencyID.Premium, 99_000)),
            Named("Money", new UIPrice(Nothing, 190).AskMoney("$4.99")), Named("Free", new UIPrice(Nothing, 190).Say("UI/Claim", Yellow)),
            Named("Locked", new UIPrice(Nothing, 230).Count("2b50", "128/150")), Named("Countdown", new UICountdown(static () => 93_600, "UI/Offer/Ends")),
            Named("Sticker", new UISticker("900%", Red, 110))),
        Row(Far, Column(Near, Goal(PrizeState.Ready), Goal(PrizeState.Taken)), Spoken()));

    /// <summary>
    /// The title is the state's own name, "Ready" for instance. The surface paints nothing and
    /// keeps the entry 420 wide.
    /// </summary>
    static Surface Goal(PrizeState state)
    {
        var entry = new UIEntry(new UISlot("1f337", 100), Wide(Progress(Green, 200, 34))) { State = state };
        entry.Title.Text = $"{state}";
        return new(static (_, _) => { }, default, entry) { Width = 420 };
    }

    static UISpeech Spoken()
    {
        var speech = new UISpeech(Icon("1f989", 150, 8), 760, "Speech");
        speech.Words.Text = "At most two short sentences. One of them may be a joke.";
        return speech;
    }
}
