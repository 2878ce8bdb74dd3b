namespace Corvalis.Brambleton;

/// <summary>When an event takes place and its ranks close, in the server's seconds.</summary>
public sealed record EventLevelInfo(EventLevelID EventId, long EndSecTime, long RankEndSecTime, bool IsFestival);
