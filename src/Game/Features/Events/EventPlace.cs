/*
 * Sets the rules for a visit to an event's island: what may be merged, bought or thrown away,
 * which HUD and settings belong to it, and how the player gets back in. Most answers are constants
 * or come straight from Game. Feast and Current are virtual, and the members that use them, such
 * as TryReturn and Surroundings, follow an override.
 */
namespace Corvalis.Brambleton;

/// <summary>The level of an event. It is there as long as the event is on.</summary>
public partial class EventPlace : Place
{
    /// <summary>
    /// Festival levels are left out here, although they may be event levels too.
    /// </summary>
    protected override bool Has(LevelData level) => level is { IsAHomeArea: false, IsEventLevel: true, IsFestivalLevel: false };

    protected virtual Feast Feast => Feast.Event;

    /// <summary>The event that is on.</summary>
    protected virtual string Current => $"{LocalDB.curEventLevelId}";

    public override bool Lasts => true;

    public override bool CanBeReset => false;

    public override bool NeedsServerClock => true;

    public override bool SharesPurchases => true;

    public override bool CanGoOn(LevelData level) => Feature.Any(it => it.GoesOnIn(level));

    public override void TakePresents(Level level) => level.TakeEventRewardItemList(isFestival: false);

    public override bool TryReturn()
    {
        // Only a running event is entered again; with none, or in another state such as
        // RankSettle, the caller gets false.
        if (Feast is not { Current: > 0, State: EventState.Run }) return false;
        Feast.Enter();
        return true;
    }

    public override bool GivesPoints => false;

    public override bool AllowsChainReactions => Game.Event_CampAllowChainReactions;

    public override bool RequiresOverlap => Game.Event_CampMergeRequiresOverlapToInitiate;

    public override bool OnlyFives => Game.Event_PreferDragonMerge5;

    public override bool Allows(MatchObjectDefinition kind) => !kind.HasCategory(CategoryID.NotInEvents);

    public override bool Buys(MatchObjectDefinition kind) => false;

    public override bool CanThrowAway(MatchObjectDefinition kind) => !kind.HasCategory(CategoryID.Eggs) && !kind.HasCategory(CategoryID.Dragons);

    /// <summary>
    /// Null for other categories, and also for event points while the player is at no feast.
    /// </summary>
    public override MatchObjectDefinition? Represent(CategoryID kind) =>
        kind == CategoryID.EventPoint && Feast.Here is { } feast ? MatchObjectDefinition.GetDefinition(feast.NameOf("Event_Point_1")) : null;

    public override HudPlace Hud => HudPlace.Event;

    public override string Settings => UIPanel_Setting_activity.Path;

    public override string? Films => Component_Plume_VideoReward_Event.Path;

    public override Mood? GetMood(LevelData level) => Mood.OfFeast(level);

    /// <summary>
    /// Must match the names that EventsFeature defines as templates, such as
    /// "Event/BG_Level_Atlantis_Root".
    /// </summary>
    public override string? Surroundings => $"Event/BG_Level_{Current}_Root";

    public override string? Air => Current == nameof(EventLevelID.Atlantis) ? "Event/Atlantis_MapEffects" : null;

    public override string GoalsTitle => "UI/Remains/TaskHeader";

    public override string Leaving => "UI/EventExit";

    public override bool HasMagic => true;
}
