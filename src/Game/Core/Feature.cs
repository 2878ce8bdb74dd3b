using Corvalis.Module.Core;

namespace Corvalis.Brambleton;

/// <summary>A feature as the core sees it: it is told of the moments of the game that it wants to know about, and nobody calls it by name.
/// Each has one such class in its own folder; the game finds it by itself.</summary>
/// <param name="order">Lower ones are told first.</param>
public abstract class Feature(int order)
{
    static Feature[]? s_all;

    static Feature[] All => s_all ??= [.. OneOfEach.Of<Feature>().OrderBy(static feature => feature.Order)];

    int Order => order;

    /// <summary>Tells all of them. One that fails doesn't keep it from the others.</summary>
    /// <returns>Whether none has failed.</returns>
    public static bool Tell(Action<Feature> moment)
    {
        bool isWhole = true;
        foreach (var feature in All)
            try
            {
                moment(feature);
            }
            catch (Exception mistake)
            {
                isWhole = false;
                EngineLog.Error($"{feature.GetType().Name}: {mistake}");
            }
        return isWhole;
    }

    /// <summary>Tells each of them by itself, for when all together would take too long.</summary>
    internal static IEnumerable<Action<LevelData>> OneByOne(Action<Feature, LevelData> moment) =>
        All.Select(feature => (Action<LevelData>)(place => moment(feature, place)));

    /// <summary>Hands them the player's record. If one can't take it over, copies are kept: the next save may have less in it.</summary>
    public static void Load()
    {
        if (Tell(static it => it.OnLoaded(ModelPlayerData.localSavePlayerData))) return;
        foreach (string file in (string[])[QVSaveLoad.PLAYER, .. AllFiles]) QVSyncManager.Instance?.SetAside(file);
    }

    /// <summary>What they add to a save. If one fails, nothing is saved: half a record would take the place of a whole one.</summary>
    public static void Collect(SaveData_PlayerData record)
    {
        foreach (var feature in All) feature.OnSaving(record);
    }

    /// <summary>Files of their own, which reach the disk together with the player.</summary>
    public static IEnumerable<(string File, SaveRecord Record)> Records => All.SelectMany(static feature => feature.GetRecords());

    /// <summary>Their files among the player's copies in the cloud.</summary>
    public static IEnumerable<string> AllFiles => All.SelectMany(static feature => feature.Files).Select(static file => file.Name);

    /// <summary>How the names of their preferences begin that go along with the town.</summary>
    public static IEnumerable<string> AllMemories => All.SelectMany(static feature => feature.Memories);

    /// <summary>What a file of theirs holds, still empty; null if none of them knows it.</summary>
    public static SaveRecord? NewRecord(string file) =>
        All.SelectMany(static feature => feature.Files).FirstOrDefault(it => it.Name == file).New?.Invoke();

    internal static IEnumerable<(Type Interface, IService Service)> AllServices => All.SelectMany(static feature => feature.GetServices());

    internal static IEnumerable<StartUpStep> AllSteps => All.SelectMany(static feature => feature.GetSteps());

    /// <param name="name">The name of its class.</param>
    internal static IEnumerable<Turn> GreetingsOf(string name) => All.Where(it => it.GetType().Name == name).SelectMany(static it => it.GetGreetings());

    /// <summary>Opens a page about a kind; null if there is none, or if it is open.</summary>
    public static Action? FindPage(MatchObjectDefinition kind) => All.Select(it => it.GetPage(kind)).FirstOrDefault(static open => open is not null);

    /// <summary>Says how the player comes to a kind that no merge brings; null if one does.</summary>
    public static string? FindWay(MatchObjectDefinition kind) => All.Select(it => it.GetWay(kind)).FirstOrDefault(static words => words is not null);

    /// <summary>What sells a kind in this place; null if nobody does.</summary>
    public static ShopOffer? FindOffer(MatchObjectDefinition kind) => All.Select(it => it.GetOffer(kind)).FirstOrDefault(static offer => offer is not null);

    /// <summary>The chain that begins with a kind, and how far the player knows it; null if nobody can show that.</summary>
    public static Widget? ShowChain(MatchObjectDefinition first) => All.Select(it => it.GetChain(first)).FirstOrDefault(static chain => chain != null);

    internal static IEnumerable<(string Word, Func<bool> Holds)> AllLessonTerms => All.SelectMany(static feature => feature.LessonTerms);

    public static IEnumerable<string> AllLessonMoments => All.SelectMany(static feature => feature.LessonMoments);

    /// <summary>The player is somewhere, or it has just become midnight there.</summary>
    public static void TellDate() => Tell(static it => it.OnDate(DrawnObject.GetCampDragonPower()));

    public static bool Any(Func<Feature, bool> question) => Array.Exists(All, new(question));

    /// <summary>The tag of what is sold only in these weeks; null if there is nothing.</summary>
    public static string? Season => All.Select(static feature => feature.SeasonTag).FirstOrDefault(static tag => tag is not null);

    /// <summary>Where at home something new is worth a look; null if nothing is.</summary>
    public static Vector2? Sight => All.Select(static feature => feature.GetSight()).LastOrDefault(static place => place is not null);

    public static (string Header, string Body)? FindLootInfo(LootInfoType kind) => All.Select(it => it.GetLootInfo(kind)).FirstOrDefault(static it => it is not null);

    // ---- The run ----

    /// <summary>The program has begun, and nothing of the game is read yet.</summary>
    protected internal virtual void OnStarted() { }

    /// <summary>What others find by its interface, and which runs as long as the game. It comes after those of the core.</summary>
    internal virtual IEnumerable<(Type Interface, IService Service)> GetServices() => [];

    /// <summary>What it reads behind the loading screen, after all that the core has, and before anything of the player's.</summary>
    internal virtual IEnumerable<StartUpStep> GetSteps() => [];

    /// <summary>All that can stand on or beside a board gets its template.</summary>
    protected internal virtual void OnTemplates() { }

    /// <summary>The game looks at the calendar: as soon as everything is read, and again when midnight has passed. What was read for the day before is asked for again.</summary>
    /// <param name="isNew">The day begins just now, and not with an earlier run.</param>
    protected internal virtual void OnDay(bool isNew) { }

    /// <summary>The publisher's store has let the player in, and answers questions.</summary>
    protected internal virtual void OnSignedIn() { }

    /// <summary>The post has said what there is for him.</summary>
    protected internal virtual void OnPost() { }

    /// <summary>The player's friends have been heard of.</summary>
    protected internal virtual void OnFriends() { }

    /// <summary>A day is over. What has added up on it is told, and begins at 0 again.</summary>
    /// <param name="figures">Names and values in turn: how the player stands now.</param>
    protected internal virtual void OnDayOver(List<object> figures) { }

    /// <summary>The player looks away, and may not come back: what isn't saved yet has to be.</summary>
    protected internal virtual void OnPaused() { }

    /// <summary>He looks at the game again.</summary>
    protected internal virtual void OnFocused() { }

    /// <summary>What may come out of something, and how likely, for those who ask before they buy; null if it isn't theirs.</summary>
    protected virtual (string Header, string Body)? GetLootInfo(LootInfoType kind) => null;

    /// <summary>How to open a page about a kind; null if there is none, or if it is open.</summary>
    protected virtual Action? GetPage(MatchObjectDefinition kind) => null;

    /// <summary>The term that says how the player comes to a kind that no merge brings; null if it isn't theirs.</summary>
    protected virtual string? GetWay(MatchObjectDefinition kind) => null;

    /// <summary>A picture of a whole chain, for panels that speak of it.</summary>
    protected virtual Widget? GetChain(MatchObjectDefinition first) => null;

    /// <summary>How it sells a kind in this place; null if it doesn't, or if the player hasn't heard of that yet.</summary>
    protected virtual ShopOffer? GetOffer(MatchObjectDefinition kind) => null;

    // ---- The player's game ----

    /// <summary>The player's record is there: at the start, and whenever another save takes its place. Nothing of the one before may live on.</summary>
    /// <param name="saved">Null for a new player.</param>
    protected internal virtual void OnLoaded(SaveData_PlayerData? saved) { }

    /// <summary>What he has found so far is known again.</summary>
    protected internal virtual void OnFindsLoaded() { }

    /// <summary>A garden from another machine is about to take the place of this one. Whatever a feature puts into its preferences goes on from here.</summary>
    protected internal virtual void OnTakingOver(QVSyncObject preferences) { }

    /// <summary>What his other machines learn of him.</summary>
    protected internal virtual void OnCopying(SaveData_PlayerMetaData player) { }

    /// <summary>They know this of him, and it holds here from now on.</summary>
    protected internal virtual void OnCopyTaken(SaveData_PlayerMetaData player) { }

    /// <summary>He has played before, perhaps on another machine: he needs no first steps.</summary>
    protected internal virtual void OnVeteran() { }

    protected virtual void OnSaving(SaveData_PlayerData record) { }

    /// <summary>What is saved together with the player, each in a file of its own.</summary>
    protected virtual IEnumerable<(string File, SaveRecord Record)> GetRecords() => [];

    /// <summary>All files of its own that belong to the player wherever he plays, and how what they hold begins.</summary>
    protected virtual IEnumerable<(string Name, Func<SaveRecord> New)> Files => [];

    /// <summary>How the names of preferences begin that belong to the town wherever it is played: what was claimed today, say, or is still owed.</summary>
    protected virtual IEnumerable<string> Memories => [];

    // ---- Places, in the order in which the player comes to them ----

    /// <summary>The place stands, and the HUD isn't there yet.</summary>
    protected internal virtual void OnArriving(LevelData place) { }

    /// <summary>So does the first place of a run.</summary>
    protected internal virtual void OnFirstPlace() { }

    /// <summary>What lies around the home camp, or that of a friend, comes to stand there.</summary>
    protected internal virtual void OnSurroundings(SceneObject around) { }

    /// <summary>The HUD is as this place needs it.</summary>
    protected internal virtual void OnHudReady() { }

    /// <summary>All that belongs to the place is there, and it can be played.</summary>
    protected internal virtual void OnPlaceReady(LevelData place) { }

    /// <param name="isNewcomer">He hasn't won a level yet.</param>
    protected internal virtual void OnHome(bool isNewcomer) { }

    /// <summary>He looks at a friend's home.</summary>
    protected internal virtual void OnVisit() { }

    /// <summary>He has looked around at home, for the first time in this run or on this day, or after a long rest: what shows itself now, if it is due.</summary>
    protected internal virtual IEnumerable<Turn> GetGreetings() => [];

    /// <summary>He is home once more on this day, and was greeted before.</summary>
    protected internal virtual void OnHomeAgain() { }

    protected virtual Vector2? GetSight() => null;

    /// <summary>What a day or a month brings begins here: in the first place of a run, whichever it is, in each later one, and where he is at midnight.</summary>
    /// <param name="pluck">That of his home, wherever he is.</param>
    protected internal virtual void OnDate(int pluck) { }

    /// <summary>Whether something is on in that place, so that a run may go on there.</summary>
    protected internal virtual bool GoesOnIn(LevelData level) => false;

    /// <summary>What is sold only in these weeks has this tag; null at other times.</summary>
    protected virtual string? SeasonTag => null;

    protected internal virtual void OnLeaving() { }

    /// <summary>He looks at the whole hill.</summary>
    protected internal virtual void OnHill(HillLand hill) { }

    // ---- What happens there ----

    protected internal virtual void OnWon(LevelData level) { }

    /// <summary>He is home again with it.</summary>
    protected internal virtual void OnBackFromWin(LevelData level, bool isFirst) { }

    /// <summary>He presses somewhere on the board.</summary>
    protected internal virtual void OnPressed() { }

    /// <summary>He has dragged something, and let it go at a point of the board.</summary>
    protected internal virtual void OnDropped(DrawnObject thing, Vector2 point) { }

    /// <summary>Something has come to the board, and is ready.</summary>
    protected internal virtual void OnCreated(DrawnObject thing) { }

    /// <summary>Something on the board has slept, or lain in fog, and is awake now.</summary>
    protected internal virtual void OnWoken(DrawnObject thing) { }

    /// <summary>There are things on today's shelf.</summary>
    /// <param name="isNew">Others than before.</param>
    protected internal virtual void OnShelf(bool isNew) { }

    /// <summary>He has opened the box on his doorstep. Something may come on top.</summary>
    protected internal virtual void OnDoorstep() { }

    /// <summary>Something has come off a ship.</summary>
    protected internal virtual void OnUnloaded(DrawnObject thing, ShipCollectData cargo) { }

    /// <summary>Something has come down, and lies at rest.</summary>
    protected internal virtual void OnLanded(DrawnObject thing) { }

    /// <summary>Something has left the board for good.</summary>
    protected internal virtual void OnGone(DrawnObject thing) { }

    /// <summary>The player has merged things.</summary>
    /// <param name="leader">The one that the others came to.</param>
    /// <param name="result">The best that has come of it.</param>
    protected internal virtual void OnMerged(DrawnObject leader, DrawnObject result, bool hasMergedFive) { }

    /// <summary>At home, the player has more pennies, or fewer, or finds no room for another one.</summary>
    /// <param name="isFirstLook">He has just come.</param>
    protected internal virtual void OnPennies(bool isFirstLook) { }

    /// <param name="price">In pennies; 0 for what was thrown away.</param>
    protected internal virtual void OnSold(DrawnObject thing, int price) { }

    /// <summary>A goal at home has brought a star.</summary>
    protected internal virtual void OnStars() { }

    /// <summary>All stars have been counted anew.</summary>
    protected internal virtual void OnStarsCounted() { }

    /// <summary>The pluck of all bramblings has changed.</summary>
    protected internal virtual void OnPluck() { }

    /// <param name="price">In money.</param>
    protected internal virtual void OnPaid(float price) { }

    /// <summary>All that was in the pack is his.</summary>
    /// <param name="billingId">The store's number of it.</param>
    protected internal virtual void OnDelivered(int billingId) { }

    /// <summary>Whether a button of it leads to fog that can lift. Then the player goes there when he likes, and nobody takes him along.</summary>
    protected internal virtual bool LeadsToFog => false;

    /// <summary>The player has tapped fog that is about to lift, or that something of a feature's own clears.</summary>
    protected internal virtual void OnFogTapped(Component_FogArea fog) { }

    /// <summary>It begins to lift, whatever has cleared it.</summary>
    protected internal virtual void OnFogLifting(FogGroupID fog) { }

    /// <summary>All of it has gone.</summary>
    protected internal virtual void OnFogGone(Component_FogArea fog) { }

    /// <summary>The bramblings' pluck has lifted fog at home.</summary>
    protected internal virtual void OnFogLifted(FogGroupID fog) { }

    /// <summary>He is about to be taught something.</summary>
    protected internal virtual void OnLesson(TutorStep lesson) { }

    /// <summary>A lesson has ended, or was left in its middle. Nothing of it may stay.</summary>
    protected internal virtual void OnLessonOver() { }

    /// <summary>Words with which lessons wait for something of the feature: "suits", say.</summary>
    protected virtual IEnumerable<(string Word, Func<bool> Holds)> LessonTerms => [];

    /// <summary>The moments at which it calls <see cref="UI_TutorManager.Teach"/>: "stars", say, or "woken *" if it tells of what.</summary>
    protected virtual IEnumerable<string> LessonMoments => [];

    /// <summary>A newcomer has done one of his first tasks, and taken what it brought.</summary>
    protected internal virtual void OnFirstTask(string task) { }

    /// <summary>He has read a tip to its end.</summary>
    protected internal virtual void OnTipRead(string tip) { }

    /// <summary>It counts as learnt, since there is nothing left that it could be about.</summary>
    protected internal virtual void OnLessonLeftOut(TutorStep lesson) { }

    /// <summary>The publisher lets the event begin anew.</summary>
    protected internal virtual void OnEventReset() { }

    /// <summary>An event or festival is over and settled. What it has left behind goes, and the next one begins with nothing.</summary>
    protected internal virtual void OnEventOver(bool isFestival) { }
}
