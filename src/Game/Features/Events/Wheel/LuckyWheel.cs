using System.Globalization;

namespace Corvalis.Brambleton;

/// <summary>The wheel of the event that the player is at. Each turn that misses the large prize puts it on one more field, so that the tenth brings it for certain.</summary>
public sealed class LuckyWheel(Feast feast)
{
    public const int Slots = 10, FilmsADay = 3;

    const int TurnsWithout = 5, Price = 100;

    public static readonly TimeSpan BetweenFilms = TimeSpan.FromMinutes(5);

    readonly LuckyWheelData _data = DataAsset.Load<LuckyWheelData>() ?? new();

    /// <summary>The number of the large prize.</summary>
    public int Big => _data.BigReward;

    /// <summary>What is on its fields: the numbers of things, and how many of each.</summary>
    public IReadOnlyList<(int Item, int Count)> Layout => Read(Prefs.GetString(feast.KeyOf("LW_Name"))) ?? [.. _data.Items.Select(static (item, i) => (i, item.PrefabCount))];

    /// <summary>A film has paid for the next turn.</summary>
    public bool HasFreeTurn
    {
        get => LocalDB.GetFlag(feast.KeyOf("LW_Free"));
        private set => LocalDB.SetFlag(feast.KeyOf("LW_Free"), value);
    }

    /// <summary>In pennies. Each turn of a day costs more than the one before.</summary>
    public int Cost => Price * (TurnsToday + 1);

    public int FilmsToday => CountToday("LW_AD", "LW_ADTimes");

    /// <summary>Under which the last film is remembered.</summary>
    public string FilmId => feast.KeyOf("LW_ADID");

    /// <summary>How long the next film lets wait.</summary>
    public TimeSpan UntilFilm => AdManager.TryGetLastWatchADDatetime(FilmId, out var last) && last + BetweenFilms > Clock.LocalDate ? last + BetweenFilms - Clock.LocalDate : TimeSpan.Zero;

    int TurnsToday => CountToday("LW_Gem", "LW_GemTimes");

    /// <summary>Since it was last as new.</summary>
    int Turns
    {
        get => Prefs.GetInt(feast.KeyOf("LW_Count"));
        set => Prefs.SetInt(feast.KeyOf("LW_Count"), value);
    }

    public string NameOf(int item) => feast.NameOf(_data.Items[item].RewardType);

    /// <summary>The next event begins with a new wheel. A free turn stays.</summary>
    public static void Reset(Feast feast)
    {
        Prefs.SetString(feast.KeyOf("LW_Name"), "");
        foreach (string name in (string[])["LW_GemTimes", "LW_Count"]) Prefs.SetInt(feast.KeyOf(name), 0);
    }

    /// <summary>Pays for a turn and gives what it brings, in one.</summary>
    /// <returns>The field at which it stops; null if it doesn't turn.</returns>
    public int? Turn()
    {
        if (Layout is not { Count: Slots } layout || _data.Items.Count != Slots) return null;
        bool isFree = HasFreeTurn;
        int cost = isFree ? 0 : Cost, slot = 0;
        if (!Deal.Buy(CurrencyID.Emblems, cost, EnumEconSpendType.BUY_ITEM, () =>
        {
            if (isFree) HasFreeTurn = false;
            else CountOneToday("LW_Gem", "LW_GemTimes");
            slot = Choose(layout, ++Turns);
            var (item, count) = layout[slot];
            Globals.ClaimGoodsReward([new(GoodsType.Item, NameOf(item), count)], RewardFromType.EventLevelLuckyWheel, giveLevel: true);
            if (item == Big) Reset(feast);
            else Write([.. layout.Select((it, i) => i == slot ? (Big, _data.Items[Big].PrefabCount) : it)]);
        })) return null;
        if (!isFree) feast.Track("remains_spin_coins", $"{cost}");
        return slot;
    }

    public void OnFilmSeen() => Deal.Close(() =>
    {
        CountOneToday("LW_AD", "LW_ADTimes");
        HasFreeTurn = true;
    });

    /// <param name="turn">Counted from 1. The first ones never bring the large prize.</param>
    public int Choose(IReadOnlyList<(int Item, int Count)> layout, int turn)
    {
        var weights = layout.Select(it => it.Item == Big && turn <= TurnsWithout ? 0 : _data.Items[it.Item].Probability).ToArray();
        int drawn = Globals.RandomInt(0, weights.Sum() - 1), slot = 0;
        while (drawn >= weights[slot]) drawn -= weights[slot++];
        return slot;
    }

    void Write(IEnumerable<(int Item, int Count)> layout) =>
        Prefs.SetString(feast.KeyOf("LW_Name"), string.Join(';', layout.Select(static it => string.Create(CultureInfo.InvariantCulture, $"{it.Item},{it.Count}"))));

    (int Item, int Count)[]? Read(string text)
    {
        string[] fields = text.Split(';');
        if (fields.Length != Slots) return null;
        var layout = new (int, int)[Slots];
        for (int i = 0; i < Slots; i++)
        {
            if (fields[i].Split(',') is not [var item, var count] || !int.TryParse(item, CultureInfo.InvariantCulture, out int number)
                || !int.TryParse(count, CultureInfo.InvariantCulture, out int amount) || number < 0 || number >= _data.Items.Count) return null;
            layout[i] = (number, amount);
        }
        return layout;
    }

    /// <summary>What was counted on an earlier day of the server doesn't count any more.</summary>
    int CountToday(string time, string count) => feast.IsFromAnotherDay(time) ? 0 : Prefs.GetInt(feast.KeyOf(count));

    void CountOneToday(string time, string count)
    {
        Prefs.SetInt(feast.KeyOf(count), CountToday(time, count) + 1);
        feast.StoreTime(time);
    }
}
