using System.Collections.Frozen;

namespace Corvalis.Brambleton;

/// <remarks>Ordinary names and words in which a blocked one hides.</remarks>
public static partial class ProfanityCheck
{
    /// <summary>One more s makes no difference.</summary>
    static readonly FrozenSet<string> K_SAFE_NAMES = Split("""
        butter butterball butterfly buttermilk butterweed butterwort buttonwood butterburr buttercup cass cassandra cassie cassidy cassius cassondra classie
        douglass hassan hassie ingram kassandra kassidy lassie lassy vassie skywise spike spikey

        allspice aspic atwater auspicious babcock bellybutton brimming butte butterblume butterbrot buttered butterfield butterfingers butterflies butterkeks
        butternut butterscotch butterworth buttery button buttoned buttonhole buttress cockade cockatiel cockatoo cocker cockerel cockeyed cockle cockleshell
        cockney cockpit cockscomb cocktail cocky cocoon cooney cummings dickens dickinson dickson drape drapeau draper drapery essex gamecock georgy grape
        grapefruit grapevine hagebutte hancock harpoon harpooner haycock hitchcock hospice joaquim kikeriki kinoshita matsushita milford miyashita montenegro
        morishita negron nudel nudeln pakistan pakize parapet peacock poppycock quimper raccoon racoon respicio saltwater scrape scraper serape sexta sextant
        sextet sexton shota shotaro shuttlecock skyscraper spice spiced spicer spicier spicy spiked spiky spoof spoon spoonbill spooner spoonful sussex suspicion
        suspicious tablespoon takeshita teaspoon therapist thumping toshitaka trapeze trimming twinkle twinkled twinkling tycoon unbutton weathercock wessex
        witherspoon woodcock wristwatch yamashita yoshitaka yoshiteru yoshito yoshitomo yoshitsugu
        """);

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

    static FrozenSet<string> Split(string words) => words.Split((char[])[' ', '\n'], StringSplitOptions.RemoveEmptyEntries).ToFrozenSet();
}
