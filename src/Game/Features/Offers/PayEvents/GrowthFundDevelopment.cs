/*
 * Pays currency for reaching star counts, each row of the sheet once. GrowthFundData reads the
 * rows, and GrowthFundDevelopment remembers by row index which were paid. ReceiveGrowthFund first
 * asks GetIndexReceiveState, then credits and marks the row within one SaleManager.Close, which
 * saves all the offers.
 */
using System.Globalization;
using static Corvalis.Brambleton.SyncData_GrowthFund;

namespace Corvalis.Brambleton;

public static class SyncData_GrowthFund
{
    public enum Keys
    {
        IsPaid, Received,
    }
}

/// <summary>How near a prize for stars is.</summary>
public enum ReceiveStateID { Error, UnReceive, CanReceive, Received }

/// <summary>Each few stars pay something, once.</summary>
public sealed class GrowthFundDevelopment : UnnumberedRecord<GrowthFundDevelopment>
{
    /// <summary>Until somebody sells it, everybody has it.</summary>
    bool _isPaid = true;

    /// <summary>
    /// One mark for each sheet row, by position. It may be null or shorter than the sheet, and a
    /// missing mark counts as not received. Moving rows in the sheet would hand their marks to
    /// other prizes.
    /// </summary>
    List<bool>? _received = [];

    public bool IsPayGrowthFund => _isPaid;

    protected override RecordTable<GrowthFundDevelopment> Table => _table;

    static readonly RecordTable<GrowthFundDevelopment> _table = new RecordTable<GrowthFundDevelopment>(format: 1)
        .Field(Keys.IsPaid, r => ref r._isPaid)
        .Field(Keys.Received, r => ref r._received, FieldForms.Flags);

    /// <summary>
    /// The order matters: a bad index is caught before the sheet is read, and a received row stays
    /// Received whatever the stars say. The limit itself isn't enough: with limitStar 10, 10 stars
    /// give UnReceive and 11 give CanReceive.
    /// </summary>
    public ReceiveStateID GetIndexReceiveState(int index)
    {
        if (index < 0 || index >= GrowthFundData.All.Count) return ReceiveStateID.Error;
        if (!_isPaid) return ReceiveStateID.UnReceive;
        if (_received?.ElementAtOrDefault(index) ?? false) return ReceiveStateID.Received;
        return LevelDataManager.TotalStarsEarned > GrowthFundData.All[index].limitStar ? ReceiveStateID.CanReceive : ReceiveStateID.UnReceive;
    }

    /// <returns>Whether he has got it now.</returns>
    public bool ReceiveGrowthFund(int index) => GetIndexReceiveState(index) == ReceiveStateID.CanReceive && SaleManager.Close(() =>
    {
        // Credit and mark belong to the same change, so that the save which follows it holds the
        // mark of what was paid.
        foreach (var reward in GrowthFundData.All[index].rewardList) Currencies.Credit(reward.currencyId, reward.addNumer);
        // Pads the marks up to the number of rows, so that the index below exists. With 2 marks, 5
        // rows and index 4, three false marks are added first.
        _received ??= [];
        while (_received.Count < GrowthFundData.All.Count) _received.Add(false);
        _received[index] = true;
    });
}

/// <summary>Money that a number of stars pays.</summary>
public readonly record struct CurrencyItem(CurrencyID currencyId, int addNumer);

/// <summary>More stars than this pay something.</summary>
[Sheet(Sheet)]
public sealed class GrowthFundData
{
    const string Sheet = "GrowthFund";

    public static readonly SheetColumns<GrowthFundData> Columns = new()
    {
        { "star", static row => ref row.limitStar, Presence.Required },
        { "reward", static (row, cell) => row.rewardList = Read(cell.String), Presence.Required },
    };

    static List<GrowthFundData>? s_all;

    public int limitStar;
    public List<CurrencyItem> rewardList = [];

    public static List<GrowthFundData> All => s_all ??= [.. Columns.ReadAll(Sheet)];

    /// <param name="cell">"gold,100;gem,5".</param>
    static List<CurrencyItem> Read(string cell) =>
    [
        .. cell.Split(';', StringSplitOptions.RemoveEmptyEntries).Select(static pair => pair.Split(','))
            .Select(static pair => new CurrencyItem(CurrencyOf(pair[0]), int.Parse(pair[1], CultureInfo.InvariantCulture)))
            .Where(static item => item is { currencyId: not CurrencyID.NONE, addNumer: > 0 }),
    ];

    /// <summary>
    /// An unknown key is logged and becomes NONE, which Read filters out; the other prizes of the
    /// cell still count.
    /// </summary>
    static CurrencyID CurrencyOf(string key)
    {
        if (key is "gold" or "stone" or "gem") return key switch { "gold" => CurrencyID.Emblems, "stone" => CurrencyID.Stone, _ => CurrencyID.Premium };
        EngineLog.Error($"CurrencyItem Error! key:{key}");
        return CurrencyID.NONE;
    }
}
