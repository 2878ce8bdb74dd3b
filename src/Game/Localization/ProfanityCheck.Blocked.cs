/*
 * Holds the word lists for what is blocked beyond the usual words, split into frozen sets when the
 * class is initialised. K_HIDING_NAMES has short words that count only when they stand alone, and
 * K_MADE_OF_THEM lists hurtful compounds, many of them built on those. So "fat" is in the first
 * and "fatso" in the second, while "father" is in neither. A new short word that also hides in
 * ordinary ones belongs in the first set, its hurtful compounds in the second.
 */
using System.Collections.Frozen;

namespace Corvalis.Brambleton;

/// <remarks>What is blocked besides the usual words.</remarks>
public static partial class ProfanityCheck
{
    /// <summary>
    /// One plain string with a space between entries. Hyphens and digits belong to an entry, as in
    /// "g-unit" and "four20".
    /// </summary>
    const string MoreBadNames = "period kumquat g-unit four20 spik";

    /// <summary>These hide in so many names and words, of all languages, that they only count by themselves.</summary>
    static readonly FrozenSet<string> K_HIDING_NAMES = Split("""
        anal anale anali anus ass asses assi beer beers chiasse cum ecchi fat fats fattone fattoni fatzke guro pot pots potta rum scat scum semen tit tits titte vd xx
        """);

    /// <summary>But not when they are there to hurt.</summary>
    static readonly FrozenSet<string> K_MADE_OF_THEM = Split("""
        assbag assbite assblast assboy assclown asscow asscrack assface assgoblin asshat asshead assjock asskiss assklown asslick asslord asslove assmonkey
        assnugget asspack asspirat asspuppi assrang asstard assturd asswhore asswipe badass bigass coonass dumbass eatass fatass halfass hardass hotass
        jackass kickass kissass lardass lazyass myass niceass punkass smartass theass wiseass yourass
        analbead analplug analprob anushead anuslick bigtit titfac titjob titlick titlove tittie cumbag cumbubble cumdump cumeat cumface cumfest cumguz
        cumjockey cumqueen cumshot cumstain scumbag scummy bigfat fatarse fatboy fatcow fatface fatgirl fatguy fathead fatkid fatpig fatso fatty
        pothead
        tittchen titten analritter analfabet canalha canalla prostitu biscate klerebeer potverd zakkenwasser bagassa blondasse bonnasse cagasse casse-cou
        chagasse chiennasse conasse connasse couille degueulasse deguelasse feignasse grognasse grogniasse merdasse petasse porcasse pouffasse pouffiasse
        poufiasse putasse radasse truiasse assatana grassona grassone lecchin recchion scassac scassam scassap secchion
        """);
}
