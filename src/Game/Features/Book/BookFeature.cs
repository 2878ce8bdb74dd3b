/*
 * Ties the discovery books to the events of the game. When the finds are loaded, it rebuilds the
 * lists of what is new from the state of each kind; afterwards the hooks for landing, selling,
 * losing loot and lessons only have the pip on the book redrawn. Other features get their way into
 * a book, or a chain to show, through GetPage and GetChain.
 */
namespace Corvalis.Brambleton;

/// <summary>The book of all that was found, and of all breeds.</summary>
sealed class BookFeature() : Feature(order: 100)
{
    protected override IEnumerable<(string Name, Func<SaveRecord> New)> Files => [(QVSaveLoad.DRAGON_BOOK, static () => new SaveData_ElvesBook())];

    /// <summary>How many eggs were bought in its sale.</summary>
    protected override IEnumerable<string> Memories => ["EBB_"];

    /// <summary>What has just been found waits in the books that have a page for it.</summary>
    protected internal override void OnFindsLoaded()
    {
        const DiscoveryItemStateID New = DiscoveryItemStateID.JustDiscoveredAndUnlockable;
        // Both lists are filled from the states below, so they are emptied first; a second load
        // would otherwise add to what the first left.
        Menu_ItemsDiscovered.NewDiscoveryList.Clear();
        Menu_ItemsDiscovered.NewIslandDiscoveryList.Clear();
        foreach (var kind in MatchObjectDefinition.Definitions.Values)
        {
            if (kind.m_discoveryState == New)
            {
                if (UIPanel_Discovery_new.ShouldDisplayInDiscovery(kind)) Menu_ItemsDiscovered.AddToNewDiscoveryList(kind);
                // Has to run before the island check below, which reads this state: a kind that is
                // new at home and has a page in both books lands in both lists, one that is new
                // only on the island in the second alone.
                if (UIPanel_Discovery_Island.ShouldDisplayInIslandDiscovery(kind)) kind.m_islandDiscoveryState = New;
            }
            if (kind.m_islandDiscoveryState == New && UIPanel_Discovery_Island.ShouldDisplayInIslandDiscovery(kind)) Menu_ItemsDiscovered.AddToNewIslandDiscoveryList(kind);
        }
        // Events and festivals keep lists of names of their own, which are loaded rather than
        // worked out from the states above.
        Menu_ItemsDiscovered.LoadNewEventDiscoveryList();
        Menu_ItemsDiscovered.LoadNewFestivalDiscoveryList();
        Menu_ItemsDiscovered.LoadEventDiscoveryList();
        Menu_ItemsDiscovered.LoadFestivalDiscoveryList();
    }

    /// <summary>
    /// Null when the kind has no page where the player is, or when that book is open already.
    /// </summary>
    protected override Action? GetPage(MatchObjectDefinition kind) => BookGuide.CanOpen(kind) ? () => BookGuide.Open(kind) : null;

    protected override Widget? GetChain(MatchObjectDefinition first) => new UI_Discovery_new_ItemChain(DiscoveryBook.OfThisPlace, first, static _ => { });

    /// <summary>The way to the book is new then.</summary>
    protected internal override void OnLesson(TutorStep lesson)
    {
        if (lesson == TutorStep.Tip_DragonBook) CommonUISystem.RefreshElvesBookPIP();
    }

    /// <summary>
    /// A lesson that is skipped opens the way to the book just as a finished one does.
    /// </summary>
    protected internal override void OnLessonLeftOut(TutorStep lesson) => OnLesson(lesson);

    protected internal override void OnHudReady() => CommonUISystem.RefreshElvesBookPIP();

    protected internal override void OnLanded(DrawnObject thing)
    {
        // Goes before the pip, which then shows the state that this leaves.
        thing.CelebrateDiscovery();
        CommonUISystem.RefreshElvesBookPIP();
    }

    protected internal override void OnSold(DrawnObject thing, int price) => CommonUISystem.RefreshElvesBookPIP();

    protected internal override void OnGone(DrawnObject thing)
    {
        if (thing.IsLoot) CommonUISystem.RefreshElvesBookPIP();
    }

    protected internal override void OnEventOver(bool isFestival)
    {
        if (isFestival) Menu_ItemsDiscovered.ResetFestivalDiscoveryList();
        else Menu_ItemsDiscovered.ResetEventDiscoveryList();
    }
}
