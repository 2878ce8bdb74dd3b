namespace Corvalis.Brambleton;

/// <summary>How far an event or a festival has got.</summary>
public enum EventState
{
    ComingSoon,

    /// <summary>It is announced.</summary>
    Notice,
    Run,

    /// <summary>The ranks are closed, but it can still be played.</summary>
    RankSettle,
    End,

    /// <summary>This version of the game is too old for it, or too new.</summary>
    OpenInNewVersion,
    OutOfDate,
}
