/*
 * Reckons what things are worth from a file of authored values, and holds the prices of chests
 * against it. Of resolves a name as an object first and otherwise as a loot table, whose mean it
 * takes share by share, down through nested tables; a name that is neither comes to 0. The
 * function passed in decides what is summed: worth (OfThing) or dew handed back (DewIn).
 */
namespace Corvalis.Brambleton.Content;

/// <summary>Finds what is sold too dear, or gives dew for dew.</summary>
public sealed class Worth
{
    /// <summary>
    /// For a chest of 20 dew, contents worth 20 to 100 dew pass, and at most 2 dew may come back.
    /// </summary>
    const double Step = 3.4, MostDewForDew = .1, BestBargain = 5;

    readonly AuthoredValue _file;
    readonly ObjectBook _objects;
    readonly LootBook _loot;
    readonly double _dew, _egg;

    /// <param name="file">Things and what they are worth.</param>
    public Worth(AuthoredValue file, ObjectBook objects, LootBook loot)
    {
        (_file, _objects, _loot) = (file, objects, loot);
        (_dew, _egg) = (Number(file.Require("dew")), Number(file.Require("egg")));
        foreach (var (name, _) in file.Entries)
            if (name.Text is not ("dew" or "egg") && objects.Find(name.Text) is null) name.Reject($"there is no object '{name.Text}'{objects.Suggest(name.Text)}");
    }

    public void CheckPrices()
    {
        foreach (var chest in _objects.Entries)
        {
            // Missing cells count as one tap and one thing a tap. Whatever has a price must also
            // name what it creates, since that cell is read without a fallback.
            int price = Cell(chest, "On Tap: Gem Cost", 0), draws = Cell(chest, "On Tap: Num Taps", 1) * Cell(chest, "On Tap: Creation Count", 1);
            if (price == 0) continue;
            string table = chest.Cells["On Tap: Create"];
            // Worth is in the file's unit until divided by _dew: 6 draws of 10 on average, at 5 a
            // dew, make 12 dew. DewIn counts in dew already.
            double worth = draws * Of(table, OfThing) / _dew, dew = draws * Of(table, DewIn);
            if (worth < price || worth > BestBargain * price)
                chest.Source.Reject($"{chest.Template} costs {price} dew, but what is in it is worth {worth:0.#}");
            if (dew > MostDewForDew * price) chest.Source.Reject($"{chest.Template} costs {price} dew, and gives {dew:0.#} back");
        }
    }

    /// <summary>How much dew a thing is worth.</summary>
    public double InDew(string name) => Of(name, OfThing) / _dew;

    /// <summary>The mean of one draw.</summary>
    double Of(string name, Func<ObjectEntry, double> ofThing) => _objects.Find(name) is { } thing ? ofThing(thing)
        : _loot.SharesOf(name).Sum(share => share.Percent / 100.0 * Of(share.Item, ofThing));

    /// <summary>
    /// A value in the file goes before the flat one for eggs, and that before the chain: two steps
    /// above a thing worth 2 is 2 * 3.4 * 3.4 = 23.12. A chain that starts with neither is worth 0,
    /// and one that ran in a circle would never end.
    /// </summary>
    double OfThing(ObjectEntry thing)
    {
        if (_file[thing.Template] is { } own) return Number(own);
        if (thing.Cells.GetValueOrDefault("Categories")?.Contains($"{CategoryID.Eggs}") == true) return _egg;
        return _objects.Entries.Find(before => before.Becomes == thing.Template) is { } before ? Step * OfThing(before) : 0;
    }

    static double DewIn(ObjectEntry thing) =>
        thing.Cells.GetValueOrDefault("On Tap: Custom Script") == nameof(Component_OnTapBehavior.CustomCall_PremiumTapped) ? Cell(thing, "Strength", 0) : 0;

    static int Cell(ObjectEntry entry, string column, int otherwise) => int.TryParse(entry.Cells.GetValueOrDefault(column), out int number) ? number : otherwise;

    /// <summary>
    /// After a rejection 1 stands in, so that dividing by _dew still works.
    /// </summary>
    static double Number(AuthoredValue value)
    {
        if (double.TryParse(value.Text, out double number)) return number;
        value.Reject($"'{value.Text}' is no number");
        return 1;
    }
}
