namespace Corvalis.Brambleton;

/// <summary>Why a gift hasn't arrived.</summary>
public enum GiftErrorCode
{
    RecipientAlreadySent = -4, RecipientLimitReached, RecipientInboxFull, ServerError, Success,
}
