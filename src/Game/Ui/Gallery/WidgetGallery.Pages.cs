/*
 * Builds pages of the widget gallery: Pressed, Lists, OverTheBoard and Feasts each return one
 * layout, put together from the small methods near them, with Named giving a widget its caption.
 * Widgets are set by hand into states that play would otherwise bring about, such as hovered, busy
 * or too dear, so that they can be compared side by side. Buttons get Nothing and settings get
 * Ignore in place of a real action, and words and numbers are made up.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;
using static Corvalis.Brambleton.Shells;

namespace Corvalis.Brambleton;

public sealed partial class WidgetGallery
{
    // ---- What is pressed, and what is set ----

    static Row Pressed() => Row(Far * 3,
        Column(Far, Buttons(), Signs(), Pages()),
        Column(Far, Switch(), Volume(), Named("Field", Field("Type here", 360)), Parts(), Hurry()));

    /// <summary>
    /// State belongs to the single button, so every state needs one of its own, changed before it
    /// goes into the grid. Twelve samples in four columns make three rows.
    /// </summary>
    static Grid Buttons()
    {
        var hovered = Merge();
        var pressed = Merge();
        var disabled = Merge();
        var focused = Merge();
        var busy = Merge();
        var dear = Button(Yellow, "900", Nothing, 190, "1f4a7");
        // The price is only a text here and is compared with no purse, so the look of a price one
        // can't pay has to be switched on.
        dear.IsTooDear = true;
        (hovered.Contact, pressed.Contact) = (Contact.Hovering, Contact.Pressing);
        (disabled.IsEnabled, focused.IsFocused, busy.IsBusy) = (false, true, true);
        return Grid(4, Gap,
            Named("Normal", Merge()), Named("Hover", hovered), Named("Pressed", pressed), Named("Disabled", disabled),
            Named("Focused", focused), Named("Busy", busy),
            Named("Yellow", Button(Yellow, "Claim", Nothing, 190)), Named("Paper", Button(Paper, "Later", Nothing, 190)),
            Named("Blue", Button(Blue, "Visit", Nothing, 190)), Named("Red", Button(Red, "No", Nothing, 190)), Named("Can't pay", dear),
            Named("With a picture", Button(Green, "70", Nothing, 190, "1fa99")));
    }

    static UIButton Merge() => Button(Green, "Merge", Nothing, 190);

    static Widget Signs() => Row(Gap, [
        Round(Red, Sign.Cross, Nothing), Round(Green, Sign.Plus, Nothing), Round(Green, Sign.Tick, Nothing),
        Round(Paper, Sign.Back, Nothing), Round(Paper, Sign.Next, Nothing), Round(Blue, "?", Nothing)]);

    static Widget Pages() => Named("Tabs",
        Tabs(Ignore, new("23f0", "Today"), new("1f95a~190", "Eggs"), new("1f3e1", "Houses")));

    /// <summary>
    /// Two switches, since one can show only one state at a time: the first is left as it is made,
    /// the second is turned on.
    /// </summary>
    static Widget Switch()
    {
        var on = Toggle(Ignore);
        on.Value = true;
        return Named("Toggle", Row(Gap, Toggle(Ignore), on));
    }

    static Widget Volume()
    {
        var slider = Slider(Ignore);
        slider.Value = .6f;
        return Named("Slider", slider);
    }

    static Widget Parts()
    {
        var bar = new UI_Progress_Green(360);
        bar.Init(5, 3, needFade: true);
        return Named("Progress in parts, and a box to tick", Column(Near, bar, new UI_DailyPopupItem(default)));
    }

    /// <summary>
    /// The same button in three sizes: its usual one, 148 and 88. Only the pass has a badge and a
    /// time left, and the smallest goes without a name.
    /// </summary>
    static Widget Hurry()
    {
        var pass = new UIHudButton("1f3ab", "Pass", Nothing);
        (pass.Badge.Text, pass.TimeLeft) = ("3", "6d 4h");
        return Named("HudButton", Row(Far, pass, new UIHudButton("1f6cd-fe0f", "Shop", Nothing, 148), new UIHudButton("2699-fe0f", "", Nothing, 88)));
    }

    // ---- What is browsed ----

    static Row Lists() => Row(Far * 2, Entries(), Wares());

    static Widget Entries()
    {
        // The list gets a count and the method Letter instead of 200 finished entries, so Letter
        // has to make an entry from its index alone.
        var letters = Wide(new UIList(128, Near, Letter) { Count = 200 });
        // The surface has an empty drawing callback, so it paints nothing and serves to hold the
        // list at a width of 880.
        return Named("Entries in a scroll view", new Surface(static (_, _) => { }, default, Scroll(letters, 620)) { Width = 880 });
    }

    static Widget Letter(int index)
    {
        // The remainder starts over every twenty entries: index 7 gives .35 and "7/20", index 19
        // gives .95, and index 20 is back at 0. Dividing by 20f matters, as whole numbers would
        // give 0 for every entry.
        var progress = Progress(Green, 200, 34);
        (progress.Value, progress.Text) = (index % 20 / 20f, $"{index % 20}/20");
        return Entry("1f337", "Harvest tulips", progress, new UISlot("1f4a7", 100) { Count = "2" }, Button(Blue, "Go", Nothing, 150, height: 80));
    }

    /// <summary>
    /// Each card tries another optional part: a tag, a note of how many are left, and the lock with
    /// a grey button.
    /// </summary>
    static Widget Wares() => Named("Cards in a scroll view", Scroll(length: 820, across: true, content: Row(Gap,
        Card("Pony Egg", "Brings her own rain", "1f95a~190", Violet, Button(Yellow, "12", Nothing, icon: "1f4a7"), tag: "new"),
        Card("Mossback Egg", "Slow, but never late", "1f95a~80", Yellow, Button(Green, "70", Nothing, icon: "1fa99"), left: "3 left"),
        Card("Cinder Egg", "Means well, singes curtains", "1f95a~345", Yellow, Button(Grey, "128/150", Nothing, icon: "2b50"), isLocked: true))));

    // ---- What lies over the board ----

    static Column OverTheBoard() => Column(Far * 2,
        Row(Far * 3, Purse(), Goals(), Bars()),
        Row(Far * 3, Named("Tooltip", Tooltip(Label("Opens with 150 stars"))), Named("BannerTip", Banner()), Named("Notice", Notice("The jar is full", Red)),
            Named("Notice", Notice("+40", Yellow)), Named("Things", Row(Near, Thing("Dragon_Crimson_2_Root", 3), Thing("Vuzozuzazed_4", 12)))),
        Bar());

    /// <summary>
    /// InitIcon is a step after the constructor. Wrapping both here lets a layout take the icon in
    /// one expression.
    /// </summary>
    static UICommonIconItem Thing(string prefabName, int count)
    {
        var thing = new UICommonIconItem();
        thing.InitIcon(prefabName, count);
        return thing;
    }

    static UI_BannerTip Banner()
    {
        var tip = new UI_BannerTip("Next star");
        tip.SetInfo_ByFinished("Claim", Nothing);
        return tip;
    }

    /// <summary>
    /// Only the premium bar is given a plus, so the two show the bar with and without it.
    /// </summary>
    static Widget Purse() => Named("Currency", Column(Near,
        new Component_CurrencyBar(CurrencyID.Emblems, "1fa99", 280), new Component_CurrencyBar(CurrencyID.Premium, "1f4a7", 200, Component_CurrencyBar.Plus(Nothing))));

    /// <summary>
    /// One goal at three stages. The first sets no State and keeps the default, and Count is plain
    /// text, which is why "Claim!" fits as well as "3/5".
    /// </summary>
    static Widget Goals() => Named("Goal", Row(Gap,
        new UIGoal(Icon("1f337", 100), Nothing) { Count = "3/5" },
        new UIGoal(Icon("1f423", 100), Nothing) { Count = "Claim!", State = PrizeState.Ready },
        new UIGoal(Icon("1f95a", 100), Nothing) { Count = "Done", State = PrizeState.Taken }));

    /// <summary>
    /// Only the first bar gets an action. Value and Text don't depend on each other, so both have
    /// to be given.
    /// </summary>
    static Widget Bars() => Named("WorldBar", Column(Gap,
        new UIWorldBar("1f528", Yellow, Nothing) { Value = .6f, Text = "12m" }, new UIWorldBar("1f4a4", Blue) { Value = .35f, Text = "4m" }));

    static Widget Bar()
    {
        var bar = new UIInfoBar(Icon("1f996~235", 76), Nothing, new UITally("1f525", 92, 38) { Text = "6" },
            Round(Blue, "i", Nothing), Button(Yellow, "120", Nothing, icon: "1fa99", height: 76)) { Note = "The town's heating. Means well." };
        // The name comes with a colour and is set by a method, so it can't stand in the
        // initializer beside Note.
        bar.SetName("Cinder", Violet.Lip);
        return Named("InfoBar", bar);
    }

    // ---- Feasts ----

    static Column Feasts()
    {
        // The prizes are shown by both widgets for them: UISlot takes a picture and a text, these
        // take a prefab name and a number through InitIcon. In both groups the middle one is the
        // large, best one.
        var things = new UICommonIconItem[] { new(), new(180, isBest: true), new() };
        things[0].InitIcon("Magic_Coin_3_Root", 250);
        things[1].InitIcon("Premium_2_Root", 5);
        // A count of zero, to be compared with the 250 and the 5 beside it.
        things[2].InitIcon("Vuzozuzazed_4", 0);
        var ribbon = Ribbon("Good morning!", Red, 700, size: Hero);
        return Column(Far, Over(new UIStars(190) { Won = 2 }, .5f, .5f, new UIConfetti()), ribbon,
            Row(Gap, new UISlot("1fa99") { Count = "250" }, new UISlot("1f4a7", 180) { Count = "5", IsBest = true }, new UISlot("1f95a~345") { Count = "3" },
                Space(Far), things[0], things[1], things[2]),
            Row(Gap, Badge("new"), Badge("3"), Badge("99+")));
    }
}
