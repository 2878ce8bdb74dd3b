namespace Corvalis.Brambleton;

/// <summary>The skipper has something for the shop each day.</summary>
sealed class SkippersGoods : ShelfSupplier
{
    protected override bool IsHere => DailyQuestManager.IsEnabled;

    public override TimeSpan TimeLeft => DailyQuestManager.GetTimeRemaining();

    public override void Renew() => DailyQuestManager.RenewDay();
}
