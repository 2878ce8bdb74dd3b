using static Corvalis.Brambleton.SyncData_Sales;

namespace Corvalis.Brambleton;

public static class SyncData_Sales
{
    public enum Keys
    {
        Lottery, GrowthFund, GemBank, LuckyCard,
    }
}

/// <summary>Four offers that go on for long: a lucky dip each day, prizes for stars, a cellar where dew ripens, and cards. They are saved together.</summary>
public sealed class SaleManager : UnnumberedRecord<SaleManager>
{
    const string File = "_SalesTest";

    static SaleManager? s_instance;

    LotteryDailyPackage? _lottery;
    GrowthFundDevelopment? _fund;
    GemBank? _bank;
    LuckyCard? _card;

    /// <summary>As the player left it.</summary>
    public static SaleManager Instance => s_instance ??= QVSaveLoad.Load<SaleManager>(File) ?? new();

    /// <summary>Whether the HUD leads to them. They wait for their time.</summary>
    public static bool IsOpen() => false;

    public LotteryDailyPackage dailyLottery => _lottery ??= new();

    public GrowthFundDevelopment growthFund => _fund ??= new();

    public GemBank gemBank => _bank ??= new();

    public LuckyCard luckyCard => _card ??= new();

    protected override RecordTable<SaleManager> Table => _table;

    static readonly RecordTable<SaleManager> _table = new RecordTable<SaleManager>(format: 1)
        .Field(Keys.Lottery, r => ref r._lottery, alwaysWritten: true)
        .Field(Keys.GrowthFund, r => ref r._fund, alwaysWritten: true)
        .Field(Keys.GemBank, r => ref r._bank, alwaysWritten: true)
        .Field(Keys.LuckyCard, r => ref r._card, alwaysWritten: true);

    public void SaveSales() => QVSaveLoad.Save(this, File);

    /// <summary>Something changes hands. What comes of it, and what is remembered here, reach the disk together.</summary>
    /// <param name="price">In dew.</param>
    internal static bool Close(Action change, int price = 0)
    {
        return price == 0 ? Deal.Close(ChangeAndSave) : Deal.Buy(CurrencyID.Premium, price, EnumEconSpendType.BUY_ITEM, ChangeAndSave);

        void ChangeAndSave()
        {
            change();
            Instance.SaveSales();
        }
    }
}
