using System.Collections.Frozen;

namespace Corvalis.Brambleton;

/// <remarks>Ordinary words in which a blocked one hides. One more s makes no difference.</remarks>
public static partial class ProfanityCheck
{
    static readonly FrozenSet<string> K_SAFE_NAMES = """
        butter butterball butterfly buttermilk butterweed butterwort buttonwood butterburr buttercup cass cassandra cassie cassidy cassius cassondra classie
        douglass hassan hassie ingram kassandra kassidy lassie lassy vassie skywise spike spikey

        allspice altitude amass amassed ambassador amusement analog analogue analysis analyst apothecary appetite aspic assay assemble assembled assembly
        asset assistant associate association assorted assortment assurance assured attitude auspicious banal basement bass bassinet basso bassoon bassoonist
        bellybutton bismuth bluegrass brass brassica brassy brimming butte buttered butterfingers butterflies butternut butterscotch buttery button buttoned
        buttonhole buttress bypass canal candelabrum capote carcass casement cassava casserole cassette cassia cassiopeia cassock chassis circumference
        circumstance class classic classical classmate classroom classy cockade cockatiel cockatoo cockerel cockeyed cockle cockleshell cockney cockpit
        cockscomb cocky cocoon coffeepot compass compassion compassionate competition constitution conundrum crevasse crumb crumble crumbly crumpet crumple
        crumpled cucumber cumin cumulus cutlass decorum depot despot dickens document documentary drape drapery drum drumlin drummer drumming drumstick dvd
        eardrum eelgrass embassy essex eyeglass fatal fate fated fateful father fatherland fatherly fathom fathomless fatigue fatsia fiberglass fictitious
        flowerpot forefather fortitude forum fulcrum gamecock glass glassed glasses glasshouse glassware glassy godfather grandfather grape grapefruit
        grapevine grass grasses grasshopper grassland grassy gratitude grumble grumbler grumbling grumbly grumpier grumpiest grumpily grumpy hancock harpoon
        harpooner hassle hassock haycock hemstitch hippopotamus honeypot hospice hotpot hourglass humdrum identity impassable impasse inkpot institute
        institution instrument instrumental jackpot jampot janus jurassic kettledrum knotgrass lass lasses lasso latitude lemongrass manuscript mass masses
        massive milford molasses moorgrass multitude muscat muscatel nostrum overpass pakistan pampasgrass parapet partition partitioned pass passable passage
        passageway passed passenger passerby passes passiflora passing passion passionate passionflower passive passkey passport password peacock petite
        petition picasso poppycock potash potato potatoes potent potential potholder pothole potion potluck potpie potpourri potshot potted potter pottered
        potterer pottering pottery potting practitioner quantity quorum raccoon racoon rectitude repetition restitution rostrum rumba rumble rumbled rumbling
        rumbly ruminant ruminate rummage rumor rumour rump rumple rumpled rumpus ryegrass saltwater sassafras scathing scatter scatterbrain scattered
        scattering scrape scraper scrumptious scrumpy seagrass serape serum sextant sextet sexton shuttlecock skyscraper spectrum spice spiced spicier spicy
        spiked spiky spoof spoon spoonbill spoonful spot spotless spotlight spotted spotty spyglass stalactite stepfather stitch stitched stitchwort stockpot
        strum strummer strumming substitute subtitle sunglasses sunspot superstition superstitious surpass surpassing suspicion suspicious sussex sweetgrass
        switchgrass tablespoon tantrum tass tassel tasseled tasselled teapot teaspoon therapist thumping titan titania titanic tithe titian title titled
        titmice titmouse tito trapeze trespass trespasser trimming trumpet trumpeter twinkle twinkled twinkling tycoon unbutton uranus vassal wassail
        wassailing weathercock wessex wheatgrass windlass wineglass woodcock wristwatch
        """.Split((char[])[' ', '\n'], StringSplitOptions.RemoveEmptyEntries).ToFrozenSet();
}
