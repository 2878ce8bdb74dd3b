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
}
