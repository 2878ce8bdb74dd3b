namespace Corvalis.Brambleton;

/// <summary>When a festival takes place and its ranks close, in the server's seconds.</summary>
public sealed record FestivalLevelInfo(FestivalLevelID FestivalId, long EndSecTime, long RankEndSecTime);
