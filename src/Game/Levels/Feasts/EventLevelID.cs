namespace Corvalis.Brambleton;

/// <summary>The events that have a level of their own. Saved by name, which also stands in the names of their things.</summary>
public enum EventLevelID
{
    Undefine = -1,
    NONE,
    Halloween, Christmas, Baking, Diy, Sakura, Lover, GlamourQueen, EasterDay, ClassicalConcert, Carnival, SummerBeach, Pharaoh,
    Undead, Tropic, Thanksgiving, PolarKingdom, Atlantis, HangingGarden, Arena, Aladdin, Avalon, Newyear, Patrick, Tulip,
    Midsummer, Alice, Birthday, SchoolDays, WizardOZ, Oktoberfest, Beauty, EarlsCastle, Holmes, WonderMuseum, WildWest, Discovery,
    MAXEVENTLEVELID = 999,
}
