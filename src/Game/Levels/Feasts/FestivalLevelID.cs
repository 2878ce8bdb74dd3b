namespace Corvalis.Brambleton;

/// <summary>The festivals. Each is an event, too, under the same name.</summary>
public enum FestivalLevelID
{
    Undefine = -1,
    NONE,
    Halloween, Christmas, Lover, EasterDay, Thanksgiving, Newyear, Patrick, Tulip, Midsummer, Birthday, SchoolDays, Oktoberfest,
    MAXFESTIVALLEVELID = 999,
}
