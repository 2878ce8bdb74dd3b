namespace Corvalis.Brambleton.Offline;

/// <summary>What the player can spend in the shop: two flowers on the town's first day, and another one every other day. That is a cheap pack in the first week,
/// or a golden pass in the third, or the great one in the sixth. It follows from the calendar alone, so nobody gets more by turning the clock back and forth.</summary>
sealed class PocketMoney
{
    const int AtFirst = 2, DaysForOne = 2, MostFromBefore = 10;

    readonly Remembered<Purse> _purse = new("PocketMoney");

    /// <summary>Below 0 after a clock that was ahead when he bought something.</summary>
    public int Left => AtFirst + DaysSaved / DaysForOne - _purse.Value.Spent;

    static DateOnly Today => DateOnly.FromDateTime(Clock.LocalDate);

    int DaysSaved => Today.DayNumber - FindBeginning().DayNumber;

    public int DaysUntil(int amount) => (amount + _purse.Value.Spent - AtFirst) * DaysForOne - DaysSaved;

    public int DaysUntilNext => DaysForOne - DaysSaved % DaysForOne;

    public void Spend(int amount)
    {
        _purse.Value.Spent += amount;
        _purse.Keep();
    }

    /// <summary>The day since which he has saved. If the clock was ahead on that day, there is another one for the time until then.</summary>
    public DateOnly FindBeginning()
    {
        var today = Today;
        if (_purse.Value.Beginnings.Where(day => day <= today).Max(static day => (DateOnly?)day) is { } last) return last;
        int daysBefore = Math.Min(LocalDB.GetDayCountAfterFirstLogin(), (MostFromBefore - AtFirst) * DaysForOne); // the town may be older than its pocket money
        var first = today.AddDays(-daysBefore);
        if (Clock.IsLost) return first; // nobody knows which day that is
        _purse.Value.Beginnings.Add(first);
        _purse.Keep();
        return first;
    }

    sealed class Purse
    {
        public List<DateOnly> Beginnings { get; set; } = [];
        public int Spent { get; set; }
    }
}
