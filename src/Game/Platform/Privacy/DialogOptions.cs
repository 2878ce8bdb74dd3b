namespace Corvalis.Brambleton;

/// <summary>What a dialog about the player's data has to know.</summary>
public sealed record DialogOptions
{
    /// <summary>The player is asked for the first time, with two buttons in place of a switch.</summary>
    public bool SHOW_WITH_ALLOW_DENY { get; init; }

    /// <summary>There is nothing to ask about.</summary>
    public bool SKIP_CONSENT { get; init; }

    public ConsentStatus CONSENT_STATUS { get; init; }

    /// <summary>Where a code was sent to.</summary>
    public string? CONFIRMATION_EMAIL { get; init; }

    public bool SHOW_ENTER_EMAIL_ERROR { get; init; }

    /// <summary>Nobody has answered.</summary>
    public bool CONNECTION_ERROR { get; init; }
}
