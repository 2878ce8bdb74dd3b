using System.Text.Json.Serialization;

namespace Corvalis.Brambleton.Offline;

/// <summary>Something that the player has bought.</summary>
/// <param name="Payload">What the game has sent along and wants back; null if nothing.</param>
/// <param name="Price">In pocket money. Older games took none.</param>
sealed record Order([property: JsonRequired] Guid Id, [property: JsonRequired] int BillingId, string? Payload, DateTime PaidAt, int Price = 0, bool IsDelivered = false);
