namespace Corvalis.Brambleton;

/// <summary>A kind of place, as the core sees it. What is saved, sold, shown and taught there is asked of it, so that nobody has to know which one it is.
/// Features bring theirs along in their own folders; the game finds them by itself.</summary>
public abstract class Place
{
    static Place[]? s_all;

    /// <summary>Where the player is while no level is played.</summary>
    public static Place Nowhere { get; } = new NoPlace();

    static Place[] All => s_all ??= [.. OneOfEach.Of<Place>()];

    public static Place Of(LevelData level)
    {
        foreach (var place in All)
            if (place.Has(level)) return place;
        return Nowhere;
    }

    /// <summary>Whether the level is such a place. No two kinds have the same level.</summary>
    protected abstract bool Has(LevelData level);

    // ---- What stays ----

    /// <summary>The player comes back again and again, finds what he left, and has one goal after the other. Levels end.</summary>
    public virtual bool Lasts => false;

    /// <summary>What happens there counts, is found and remembered. Whoever is a guest only looks.</summary>
    public virtual bool IsPlayed => true;

    /// <summary>Whether he may begin anew there.</summary>
    public virtual bool CanBeReset => true;

    /// <summary>Whether the next run may begin there, where the last one ended.</summary>
    public virtual bool CanGoOn(LevelData level) => true;

    /// <summary>Saves the place together with the player.</summary>
    public virtual void Save(Level level) => QVSaveLoad.SaveLevel(level);

    /// <summary>What is known of it while he is elsewhere; null if nothing is.</summary>
    public virtual SaveData_HomeStats? LoadStats() => null;

    // ---- Coming and going ----

    /// <summary>What was won or bought for it elsewhere comes once he can see it.</summary>
    public virtual void TakePresents(Level level) { }

    /// <summary>Everything is ready, and he may begin.</summary>
    public virtual void OnArrived() { }

    /// <summary>He has visited somebody from here, and comes back.</summary>
    /// <returns>False if it isn't open any more.</returns>
    public virtual bool TryReturn() => false;

    /// <summary>He has chosen to go home.</summary>
    public virtual void OnLeaving() { }

    /// <summary>It ends by the clock of the server. Without that, nobody can say whether it is still there.</summary>
    public virtual bool NeedsServerClock => false;

    /// <summary>What is bought there with money is for the home, too, and comes once the player has a hand free.</summary>
    public virtual bool SharesPurchases => false;

    // ---- Merging and selling ----

    /// <summary>Merges and woken land bring points. In events, only what the event counts does.</summary>
    public virtual bool GivesPoints => true;

    /// <summary>Much stands there, and tall: things make way only where they find room.</summary>
    public virtual bool IsCrowded => false;

    /// <summary>What a merge has made merges on by itself.</summary>
    public virtual bool AllowsChainReactions => true;

    /// <summary>Things merge only if one is put on another.</summary>
    public virtual bool RequiresOverlap => false;

    /// <summary>What lies in its fog takes part in merges. Elsewhere it only links others.</summary>
    public virtual bool MergesUnderFog => true;

    /// <summary>Creatures and their eggs wait for five.</summary>
    public virtual bool OnlyFives => false;

    /// <summary>Whether there may be such things at all. An egg comes in place of what may not.</summary>
    public virtual bool Allows(MatchObjectDefinition kind) => true;

    public virtual bool Buys(MatchObjectDefinition kind) => kind.GetIsSellable(isEvent: false);

    /// <summary>Whether the player may let a thing go for nothing.</summary>
    public virtual bool CanThrowAway(MatchObjectDefinition kind) => Buys(kind);

    /// <summary>The player takes something up, or puts it down: whoever wants it may show that.</summary>
    public virtual void OnHeld(DrawnObject thing, bool isHeld) { }

    /// <summary>Something has come to the board, and is ready.</summary>
    public virtual void OnCreated(DrawnObject thing) { }

    /// <summary>The player asks sleeping land that no daylight wakes what it needs.</summary>
    public virtual void OnSleepersTouched(Cell cell) { }

    /// <summary>Fog was touched that answers, or something else is touched after it.</summary>
    public virtual void OnFogTouched(Component_FogArea fog, bool isTouched) { }

    /// <summary>Something is there that other fog may have waited for: leads the player's eyes to what he can clear now.</summary>
    /// <param name="done">Called in any case, at the end.</param>
    /// <param name="hasTrail">Whether something flies there from the origin.</param>
    public virtual void ShowNextFog(SceneObject origin, Action? done, bool hasTrail) => done?.Invoke();

    /// <summary>What the player has put on a thing may belong to it.</summary>
    /// <returns>Whether it was taken.</returns>
    public virtual bool TryGive(DrawnObject thing) => false;

    /// <summary>A thing is awake: what hangs over it is worked out anew.</summary>
    public virtual void RefreshSigns(DrawnObject thing) { }

    /// <summary>A tap on it has a show of its own, and counts by what comes out.</summary>
    public virtual bool HasOwnShow(DrawnObject thing) => false;

    /// <summary>One sees what lies in a thing, and a tap lets that out.</summary>
    /// <returns>False if the tap is for the thing itself.</returns>
    public virtual bool TryEmpty(DrawnObject thing) => false;

    /// <summary>A tap would use up what a task needs here. The player is told so, and may tap once more.</summary>
    /// <returns>Whether this tap does nothing else.</returns>
    public bool SavesFromTap(DrawnObject thing) => WhyToKeep(thing) is { } words && SecondTap.IsMissing(thing, words);

    /// <returns>A term, or null if the thing may go.</returns>
    protected virtual string? WhyToKeep(DrawnObject thing) => null;

    public virtual void OnGoalDone(Goal goal) { }

    /// <summary>What stands for all things of a kind that only this place has; null for others.</summary>
    public virtual MatchObjectDefinition? Represent(CategoryID kind) => null;

    /// <summary>Where somebody only has to build to get a thing; null if nowhere.</summary>
    public virtual DrawnObject? FindSite(MatchObjectDefinition kind) => null;

    /// <summary>A key has opened a gate in the fog.</summary>
    public virtual void OnUnlocked() { }

    // ---- What is seen ----

    public virtual HudPlace Hud => HudPlace.Level;

    /// <summary>The panel behind the cogwheel.</summary>
    public virtual string Settings => Modal_Settings.Path;

    /// <summary>The panel with gifts for films; null as long as there are none.</summary>
    public virtual string? Films => null;

    /// <summary>Its light; null where the table of levels tells it.</summary>
    public virtual Mood? GetMood(LevelData level) => null;

    /// <summary>The template that lies around the land.</summary>
    public virtual string? Surroundings => null;

    /// <summary>The template that hangs before the view.</summary>
    public virtual string? Air => null;

    /// <summary>Whose trail and glow things have that come flying: a part of the effect's name.</summary>
    public virtual string Effects => "HomeLand";

    /// <summary>The term that stands over a goal.</summary>
    public virtual string GoalsTitle => "UI/Level/TaskHeader";

    /// <summary>The term that says what brings more, where there isn't enough of one kind.</summary>
    public virtual string WayToMore => "UI/HomeTask/FindAlike";

    /// <summary>The term under which stands what asks whether he wants to leave.</summary>
    public virtual string Leaving => "ScreenUI/LevelOption";

    /// <summary>What reports add to its name, if some players have it in another form.</summary>
    public virtual string Tag => "";

    // ---- What is taught ----

    /// <summary>Whoever sends a creature to work is told how long that takes.</summary>
    public virtual bool ShowsHarvestTips => true;

    /// <summary>Whether he knows the magic already that sorts and merges, and has pluck enough for it. Whoever pays for it by the month needn't wait.</summary>
    public virtual bool HasMagic =>
        LocalDB.subscribeState || UIPanel_MainPanel.HomePower >= UIPanel_MainPanel.PowerForMagic && !UI_TutorManager.IsPending(TutorStep.Tip_MergeAssist);

    sealed class NoPlace : Place
    {
        protected override bool Has(LevelData level) => false;

        public override bool HasMagic => false;
    }
}
