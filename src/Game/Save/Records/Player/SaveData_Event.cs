/*
 * Keeps one event: its progress, its times, what the player has been shown, and its rewards and
 * pictures. The table reads three formats: the first seven fields have no starting format, five
 * came with format 2 and two with format 3. IsEventOver works on the loaded end time and asks the
 * server's clock, so its answer can change without the record changing.
 */
using static Corvalis.Brambleton.SyncData_Event;

namespace Corvalis.Brambleton;

public static class SyncData_Event
{
    public enum Keys
    {
        /// <summary>
        /// EventId is 0 and EventIconName 13; these numbers are the keys in text saves, so new ones
        /// go at the end.
        /// </summary>
        EventId, EventProgress, HasUserStartedEvent, TimeOfLastFreeGacha, TimeOfEventEnd, HasTeaserBeenShown, HasEventStartedBeenShown,
        EventName, RewardIds, RewardProgressThresholds, HasUserSeenEventOverPopup, HasUserSeenDoubleOffer, EventAtlasName, EventIconName,
    }
}

/// <summary>How far the player is in an event.</summary>
public sealed class SaveData_Event : SaveRecord<SaveData_Event>
{
    public string? m_eventId;
    public int m_eventProgress;
    public bool m_hasUserStartedEvent;
    public long m_timeOfLastFreeGacha;
    /// <summary>
    /// On the same scale as LocalDB.GetServerSecTimeNow. With an end of 1000, IsEventOver is false
    /// at 1000 and true from 1001; an end left at 0 counts as long over.
    /// </summary>
    public long m_timeOfEventEnd;
    public bool m_hasTeaserBeenShown;
    public bool m_hasEventStartedBeenShown;
    public string? m_eventName = "";
    public List<string>? m_rewardIds;
    public List<int>? m_rewardProgressThresholds;
    /// <summary>
    /// Saved under HasUserSeenEventOverPopup, number 10, despite the different name; look for that
    /// key when tracing it in a save.
    /// </summary>
    public bool m_hasUserSeenEventUpSellPopup;
    public bool m_hasUserSeenDoubleOffer;
    public string? m_eventAtlasName;
    public string? m_eventIconName;

    protected override RecordTable<SaveData_Event> Table => _table;

    /// <summary>By the server's clock; its last second still belongs to it.</summary>
    public bool IsEventOver() => LocalDB.GetServerSecTimeNow() > m_timeOfEventEnd;

    /// <summary>
    /// A compact record of format 1 ends after HasEventStartedBeenShown, so the later fields keep
    /// their defaults: an empty name, null lists and false flags.
    /// </summary>
    static readonly RecordTable<SaveData_Event> _table = new RecordTable<SaveData_Event>(format: 3)
        .Field(Keys.EventId, r => ref r.m_eventId)
        .Field(Keys.EventProgress, r => ref r.m_eventProgress)
        .Field(Keys.HasUserStartedEvent, r => ref r.m_hasUserStartedEvent)
        .Field(Keys.TimeOfLastFreeGacha, r => ref r.m_timeOfLastFreeGacha)
        .Field(Keys.TimeOfEventEnd, r => ref r.m_timeOfEventEnd)
        .Field(Keys.HasTeaserBeenShown, r => ref r.m_hasTeaserBeenShown)
        .Field(Keys.HasEventStartedBeenShown, r => ref r.m_hasEventStartedBeenShown)
        .Field(Keys.EventName, r => ref r.m_eventName, since: 2)
        .Field(Keys.RewardIds, r => ref r.m_rewardIds, FieldForms.PlainTexts, since: 2)
        .Field(Keys.RewardProgressThresholds, r => ref r.m_rewardProgressThresholds, FieldForms.Ints, since: 2)
        .Field(Keys.HasUserSeenEventOverPopup, r => ref r.m_hasUserSeenEventUpSellPopup, since: 2)
        .Field(Keys.HasUserSeenDoubleOffer, r => ref r.m_hasUserSeenDoubleOffer, since: 2)
        .Field(Keys.EventAtlasName, r => ref r.m_eventAtlasName, since: 3)
        .Field(Keys.EventIconName, r => ref r.m_eventIconName, since: 3);
}
