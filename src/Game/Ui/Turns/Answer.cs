namespace Corvalis.Brambleton;

/// <summary>What is said to somebody who wants to show himself.</summary>
enum Answer
{
    Now,
    NotNow,

    /// <summary>All else suits it.</summary>
    InAPause,

    /// <summary>When he is home again.</summary>
    NextTime,

    /// <summary>It isn't due any more, or comes too early.</summary>
    Never,
}
