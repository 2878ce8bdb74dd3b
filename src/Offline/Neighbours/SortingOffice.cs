using System.Collections.Frozen;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton.Offline;

/// <summary>Where Olive sorts the letters: each lies here from its day on, until the player throws it away or nobody wants it any more.</summary>
/// <param name="folder">Where older games have written down what became of them.</param>
sealed class SortingOffice(string folder, Neighbourhood neighbours)
{
    const int DayOfGreeting = 2, DaysAway = 14, DaysKept = 60;

    /// <summary>Between the letters of those who were friends from the beginning.</summary>
    const int DaysBetween = 3;

    /// <summary>Once a neighbour is a friend, he writes a letter, and this lies in it.</summary>
    static readonly FrozenDictionary<string, (string Thing, int Count)> Gifts = new Dictionary<string, (string, int)>
    {
        ["Hob"] = ("Energy_1", 2),
        ["Pip"] = ("Vuzozuzazed_2", 2),
        ["Olive"] = ("Magic_Coin_2_Root", 3),
        ["Somebody"] = ("Mystery_Egg_1", 1),
        ["Shelley"] = ("Vuzozuzazed_1", 3),
        ["Marmaduke"] = ("Bramble_3", 1),
        ["Drizelda"] = ("RainbowFlower_1", 2),
        ["Gudrun"] = ("Life_Orb_2_Root", 2),
        ["Tilda"] = ("Green_Tree_2", 3),
        ["Spade"] = ("Hill_2", 3),
        ["FloAndBo"] = ("Mushroom_2", 2),
        ["Otto"] = ("Clock_1", 1),
        ["Bruno"] = ("Dream_1", 3),
        ["Goose"] = ("Magic_Coin_3_Root", 1),
        ["Early"] = ("Clock_1", 1),
    }.ToFrozenDictionary();

    readonly Remembered<Records> _book = new("Letters", folder, "letters.json");

    Records Book => _book.Value;

    /// <summary>All that lies here for the player today.</summary>
    public string Deliver()
    {
        int today = Calendar.Today;
        if (Book.Believes(today)) Visit(today);
        else _book.Keep(); // from the second such day on, it is believed
        return new JsonObject { ["status"] = 1, ["data"] = new JsonObject(Letters.Select(static it => KeyValuePair.Create(it.Id, (JsonNode?)it.Write()))) }.ToJsonString();
    }

    /// <summary>Whoever gets a yes hands over what lay in it, so there is only one for each letter.</summary>
    public string Throw(string id)
    {
        bool isHere = Letters.Any(it => it.Id == id);
        if (isHere)
        {
            Book.Thrown.Add(id);
            _book.Keep();
        }
        return $$"""{"status":{{(isHere ? 1 : 0)}}}""";
    }

    public IEnumerable<string> Files => _book.OldFiles;

    void Visit(int today)
    {
        if (Book.LastVisit > today) Book.PutClockRight();
        if (Book.Began == 0) Book.Began = today;
        else if (today - Book.LastVisit >= DaysAway) Book.Returned = today;
        bool isIslandNew = Book.IslandOpened == 0 && IsIslandOpen;
        if (isIslandNew) Book.IslandOpened = today;
        if (Book.LastVisit == today && !isIslandNew) return;
        Book.LastVisit = today;
        if (BandPractice.IsDue(Book.Practice, Book.Began, today) && !All().Any(it => Calendar.DayOf(it.Start) == today)) Book.Practice.Add(today);
        _book.Keep();
    }

    /// <summary>A boat with presents would come between the first lessons there.</summary>
    static bool IsIslandOpen => Happening.Of(MailCategory.DemonIsland) is { IsOpen: true } && !UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland_DemonShip1);

    IEnumerable<Letter> Letters
    {
        get
        {
            var now = Clock.UtcDate;
            return All().Where(it => it.Start <= now && now < it.End && !Book.Thrown.Contains(it.Id));
        }
    }

    IEnumerable<Letter> All()
    {
        yield return New("welcome", Book.Began, "Welcome", "Magic_Coin_2_Root", 3);
        yield return New("hello", Book.Began + DayOfGreeting, "Neighbours", "Mystery_Egg_1", 1);
        if (Book.Returned > 0) yield return New($"soup {Book.Returned}", Book.Returned, "Soup", "Mystery_Egg_2", 2);
        for (int day = Math.Max(Book.Began + 1, Calendar.Today - DaysKept); day <= Calendar.Today; day++)
            if (Calendar.StartOf(day) is { Day: 1 } first) yield return New($"council {first:yyyy-MM}", day, "Council", "Magic_Coin_3_Root", 2);
        if (Book.IslandOpened > 0) yield return New("island", Book.IslandOpened, "Island", "DI_Item_Vigor_1", 2, Neighbour.Find("Otto")) with { Category = MailCategory.DemonIsland };
        foreach (var (it, since) in neighbours.KnownFriends)
        {
            if (!Gifts.ContainsKey(it.Key)) continue; // he lives too far away to write
            int place = Array.IndexOf(Neighbour.All, it), days = 1 + (place < Neighbour.FirstFriends ? place * DaysBetween : 0);
            yield return New($"from {it.Key}", Calendar.DayOf(since) + days, it.Key, Gifts[it.Key].Thing, Gifts[it.Key].Count, it);
        }
        for (int i = 0; i < Book.Practice.Count; i++)
            yield return New($"practice {i + 1}", Book.Practice[i], $"Practice/{i + 1}", BandPractice.Note, 1, BandPractice.WriterOf(i));
        if (!EventLevelConfig.CheckEventReady()) yield break;
        foreach (var (feast, document, category) in ((Feast, string, MailCategory)[])
            [(Feast.Event, Schedules.Events, MailCategory.CommonEvent), (Feast.Festival, Schedules.Festivals, MailCategory.FestivalEvent)])
            if (feast.IsHis && Schedules.Running(document) is var (level, start, end))
                yield return New($"{level} {start:yyyy-MM-dd}", Calendar.DayOf(start), "Event", "Event_PointMaker_1", 2) with
                {
                    End = end, Title = feast.TitleOf(level), Text = Terms.Say("Letter/Event/Text", feast.TitleOf(level)), Category = category,
                };
    }

    static Letter New(string id, int day, string words, string gift, int count, Neighbour? sender = null) => new(id, Calendar.StartOf(day), gift, count)
    {
        End = Calendar.StartOf(day + DaysKept),
        Title = Terms.Find($"Letter/{words}"),
        Text = Terms.Find($"Letter/{words}/Text"),
        Sender = sender ?? Neighbour.Find("Olive")!,
    };

    /// <summary>Days are counted as <see cref="Calendar"/> counts them; 0 is never.</summary>
    sealed class Records
    {
        public int Began { get; set; }
        public int LastVisit { get; set; }

        /// <summary>When the player was here again after a long time.</summary>
        public int Returned { get; set; }

        public int IslandOpened { get; set; }

        /// <summary>The days of the letters that tell of the band.</summary>
        public List<int> Practice { get; set; } = [];

        public HashSet<string> Thrown { get; set; } = [];

        /// <summary>The first day that was earlier than the last visit; 0 as long as there is none.</summary>
        public int SetBack { get; set; }

        /// <summary>Either the clock was ahead before, or it is behind now. If it's still so on the next day, it was ahead.</summary>
        public bool Believes(int today)
        {
            bool isRight = today >= LastVisit || (SetBack > 0 && today > SetBack);
            SetBack = isRight ? 0 : today;
            return isRight;
        }

        /// <summary>What was written while the clock was far ahead counts as today, and nobody was away because of it.</summary>
        public void PutClockRight()
        {
            (Began, Returned) = (Calendar.Past(Began), Returned > Calendar.Today ? 0 : Returned);
            (IslandOpened, Practice) = (Calendar.Past(IslandOpened), Practice.ConvertAll(Calendar.Past));
        }
    }

    /// <param name="Id">Never that of another one: the game remembers by it what was read.</param>
    sealed record Letter(string Id, DateTime Start, string Gift, int Count)
    {
        public required DateTime End { get; init; }
        public required string Title { get; init; }
        public required string Text { get; init; }
        public required Neighbour Sender { get; init; }
        public MailCategory Category { get; init; }

        public JsonObject Write() => new()
        {
            ["efrom"] = Sender.Face,
            ["start_time"] = Seconds(Start),
            ["end_time"] = Seconds(End),
            ["category"] = (int)(Category > MailCategory.Local ? Category - 1 : Category), // the publisher doesn't count letters that the game writes
            ["emails"] = new JsonObject { ["eTitle"] = Title, ["eContent"] = Text },
            ["goods"] = new JsonArray(new JsonObject { ["goods_type"] = (int)GoodsType.Item, ["goods_id"] = Gift, ["goods_num"] = Count }),
        };

        static string Seconds(DateTime time) => $"{new DateTimeOffset(time, default).ToUnixTimeSeconds()}";
    }
}
