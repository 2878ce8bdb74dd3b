namespace Corvalis.Brambleton;

/// <summary>Four times a day, a card may be turned, and there is island tea on each. Whoever has one on his face stays there until the next day.</summary>
public static class IslandLuck
{
    const int Most = 4, HoursOpen = 2;

    static readonly int[] Opens = [8, 12, 17, 21];

    /// <summary>The cards that were turned today, with what they have brought, in that order.</summary>
    public static List<(int Card, string Row)> Turned
    {
        get
        {
            string[] cards = Prefs.GetString(Consts.IES_LuckyDrawListNum).Split(',', StringSplitOptions.RemoveEmptyEntries);
            string[] rows = Prefs.GetString(Consts.IES_LuckyDrawListValue).Split(',', StringSplitOptions.RemoveEmptyEntries);
            if (cards.Length == rows.Length) return [.. cards.Zip(rows, static (card, row) => (int.TryParse(card, out int number) ? number : -1, row))];
            EngineLog.Error("LuckyDraw CheckStats openItemNum different than openItemValue, reset now");
            BeginDay();
            return [];
        }
    }

    /// <summary>Whether there is a card to be had now.</summary>
    public static bool IsOpen => OpenedAt is { } hour && LastDraw <= Now && LastDraw < Now.Date.AddHours(hour);

    /// <summary>Whether the card of this chance is turned already.</summary>
    public static bool IsDrawn => OpenedAt is not null && !IsOpen;

    /// <summary>Until the cards are put away, or else until they lie there again.</summary>
    public static long SecondsLeft => (long)((IsOpen ? Now.Date.AddHours(OpenedAt!.Value + HoursOpen) : NextTime) - Now).TotalSeconds;

    static DateTime Now => LocalDB.GetServerSecTimeByZone();

    static DateTime LastDraw
    {
        get
        {
            if (DateForm.Second.Past(Consts.IES_LastLuckyDrawTime, Now) is { } last) return last;
            DateForm.Second.Store(Consts.IES_LastLuckyDrawTime, Clock.LocalDate.Date);
            return Clock.LocalDate.Date;
        }
    }

    /// <summary>The hour in which this chance began; null between two of them.</summary>
    static int? OpenedAt
    {
        get
        {
            var time = Now.TimeOfDay;
            foreach (int hour in Opens)
                if (time > TimeSpan.FromHours(hour) && time < TimeSpan.FromHours(hour + HoursOpen)) return hour;
            return null;
        }
    }

    static DateTime NextTime
    {
        get
        {
            foreach (int hour in Opens)
                if (Now < Now.Date.AddHours(hour)) return Now.Date.AddHours(hour);
            return Now.Date.AddDays(1).AddHours(Opens[0]);
        }
    }

    public static void BeginDay()
    {
        Prefs.SetString(Consts.IES_LuckyDrawListNum, "");
        Prefs.SetString(Consts.IES_LuckyDrawListValue, "");
        Prefs.SetInt(Consts.IES_LuckyDrawTimes, 0);
    }

    /// <summary>Turns a card. What was won today isn't won again.</summary>
    /// <returns>How many sips it has brought; 0 if there is none for him.</returns>
    public static int Draw(int card)
    {
        var turned = Turned;
        var left = LuckyDrawDefinition.All.FindAll(it => !turned.Exists(old => old.Row == it.uid));
        var won = Globals.RandomElementWeighted([.. left.Select(it => KeyValuePair.Create(it, it.WeightOf(turned.Count)))]);
        bool isDue = won is not null && turned.Count < Most && !turned.Exists(old => old.Card == card);
        return Deal.Claim(isDue, () => IslandTea.Pour(won!.reward, IslandEnergySourceFrom.LuckyDraw), () =>
        {
            turned.Add((card, won!.uid));
            Prefs.SetString(Consts.IES_LuckyDrawListNum, string.Join(',', turned.Select(static it => it.Card)));
            Prefs.SetString(Consts.IES_LuckyDrawListValue, string.Join(',', turned.Select(static it => it.Row)));
            Prefs.SetInt(Consts.IES_LuckyDrawTimes, turned.Count);
            DateForm.Second.Store(Consts.IES_LastLuckyDrawTime, Now);
        }) ? won!.reward : 0;
    }
}
