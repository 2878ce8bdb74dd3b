namespace Corvalis.Brambleton;

/// <summary>One of the numbered steps that read all definitions and the player's data.</summary>
/// <param name="Label">For developers.</param>
/// <param name="Bar">Its share of the loading bar.</param>
/// <param name="Work">Gives the share that is done. Below 1, it is called again in the next frame.</param>
/// <param name="EndsFrame">The screen is drawn before the next step.</param>
sealed record StartUpStep(string Label, LoadScriptID Bar, Func<float> Work, bool EndsFrame)
{
    public StartUpStep(string label, LoadScriptID bar, Action work, bool endsFrame = false)
        : this(label, bar, () => { work(); return 1; }, endsFrame) { }

    /// <summary>A step that has nothing to do any more.</summary>
    public StartUpStep(string label, LoadScriptID bar) : this(label, bar, static () => { }) { }

    /// <summary>The saved files that it takes over; it does so again when others take their place. If it fails, copies of them are kept:
    /// the next save may have less in it.</summary>
    public string[] Restores { get; init; } = [];
}
