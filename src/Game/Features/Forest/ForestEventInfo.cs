namespace Corvalis.Brambleton;

/// <summary>When a forest is announced, opens and closes, in the server's seconds.</summary>
public sealed record ForestEventInfo(long noticeSecTime, long startSecTime, long endSecTime);
