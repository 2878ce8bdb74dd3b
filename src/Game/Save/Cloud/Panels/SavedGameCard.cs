/*
 * Lays out one saved game as picture, name, date, figures and a button. The constructor fixes
 * which figures there are and in what order; Show fills them later, matching its texts to them by
 * position alone.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A saved game in a few figures.</summary>
public sealed class SavedGameCard : UIAssembly
{
    readonly UILabel _date = Label("", Small, Soft);

    readonly UIFact[] _figures;
    readonly UIButton _take;

    /// <param name="figures">What they count: otherwise pluck, pennies, dew, and horns, for those who know the island.</param>
    public SavedGameCard(string picture, string name, Tone tone, Action chosen, string button = "UI/SaveData/Take", params string[] figures)
    {
        _figures = [.. (figures is [] ? ["1f525", "1fa99", "1f4a7", "1f4ef"] : figures).Select(static figure => new UIFact(figure, size: Lead))];
        Whole = new Surface(static (canvas, place) => canvas.Hollow(place, 32), new(24, 24, 24, 24), Column(Gap,
            Icon(picture, 130, 6), Column(4, Label(name, Lead), _date), Grid(2, Gap, [.. _figures.Select(static figure => Sized(figure, 160))]),
            Wide(_take = Button(tone, button, chosen)))) { Width = 384 };
    }

    public Tone Tone { set => _take.Tone = value; }

    /// <summary>
    /// Fewer texts than figures leave the rest as they were; more would run past the end of the
    /// array and throw.
    /// </summary>
    public void Show(string date, params string[] figures)
    {
        _date.Text = date;
        for (int i = 0; i < figures.Length; i++)
        {
            _figures[i].Text = figures[i];
            // An empty text makes its figure invisible. A caller with a number that may be null
            // can simply interpolate it, since null becomes "".
            _figures[i].Alpha = figures[i] == "" ? 0 : 1;
        }
    }
}
