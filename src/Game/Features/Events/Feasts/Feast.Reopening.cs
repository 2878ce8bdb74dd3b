using System.Text.Json;

namespace Corvalis.Brambleton;

/// <remarks>A wrong date may end a feast before its time. When the date is right again, it goes on, and nothing comes twice.</remarks>
public abstract partial class Feast
{
    string PaidKey => KeyOf("Paid");

    /// <summary>What has become of its steps when it was settled.</summary>
    void RememberPaid() => Prefs.SetString(PaidKey, JsonSerializer.Serialize(new Settlement(Progress, HasTicket, HasGoals)));

    void GoOn()
    {
        if (QVJson.TryRead<Settlement>(Prefs.GetString(PaidKey)) is { } settled) (Progress, HasTicket, HasGoals) = settled;
    }

    sealed record Settlement(List<EventLevelScoreReward> Progress, bool HasTicket, bool HasGoals);
}
