using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

static class FilmPrice
{
    /// <summary>A player hopes for a film that long.</summary>
    const float SecondsForAFilm = 3;

    /// <summary>The button that begins a film, or says why there is none.</summary>
    /// <param name="shownAt">Since when the player has seen it.</param>
    public static void ShowFilm(this UIPrice button, VideoStatus status, TimeSpan pause, double shownAt)
    {
        if (status == VideoStatus.Free) button.Say("UI/Claim", Yellow);
        else if (status == VideoStatus.Available) button.Say("UI/Balloon/Watch", Blue);
        else if (status == VideoStatus.CD) button.Count("23f0", UIGlobal.GetFormatTime((long)Math.Ceiling(pause.TotalSeconds)));
        else if (status == VideoStatus.TimesOut) button.Refuse("UI/EnergyInfo/Tomorrow");
        else button.Refuse(ReasonFor(shownAt));
    }

    /// <returns>Words for a button that waits for a film.</returns>
    public static string WhyThereIsNone(double shownAt) => Terms.Find(ReasonFor(shownAt));

    static string ReasonFor(double shownAt) => Clock.RealTime - shownAt < SecondsForAFilm ? "UI/EnergyInfo/Loading" : "UI/EnergyInfo/NoFilm";
}
