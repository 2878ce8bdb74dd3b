using static Corvalis.Brambleton.SyncData_GemBank;

namespace Corvalis.Brambleton;

public static class SyncData_GemBank
{
    public enum Keys
    {
        IsPaid, Term, Gems, Since,
    }
}

/// <summary>A shelf of the cellar.</summary>
/// <param name="keyId">Its name: its days.</param>
/// <param name="rate">How much more there is in the end, in percent.</param>
/// <param name="isFree">Whether it is open to everybody.</param>
public sealed record BankBusiness(string keyId, int rate, int days, int minNumber = 1000, int maxNumber = 1500, bool isFree = true)
{
    public string name => Terms.Say("SceneUI/GemBankSaveDays", keyId);
}

/// <summary>A cellar where dew ripens. Whoever fetches it early gets back what he brought.</summary>
public sealed class GemBank : UnnumberedRecord<GemBank>
{
    public static readonly IReadOnlyList<BankBusiness> BusinessConfig = [new("1", 7, 1, isFree: false), new("7", 7, 7), new("15", 20, 15), new("30", 50, 30)];

    bool _isPaid;
    string? _term = "";
    int _gems;
    SaveData_TimeStamp? _since = new();

    /// <summary>The shelf that is in use; empty if none is.</summary>
    public string SaveId => HasSaved ? _term! : "";

    public int SavedGems => _gems;

    /// <summary>What was put there while the clock was far ahead ripens from now on.</summary>
    public TimeStamp SaveTime
    {
        get
        {
            if (new TimeStamp(_since ?? new()).IsFromWrongClock) _since = SaveData_TimeStamp.Now();
            return new(_since ?? new());
        }
    }

    public bool HasSaved => _gems > 0 && GetBusinessById(_term) is not null;

    protected override RecordTable<GemBank> Table => _table;

    static readonly RecordTable<GemBank> _table = new RecordTable<GemBank>(format: 1)
        .Field(Keys.IsPaid, r => ref r._isPaid)
        .Field(Keys.Term, r => ref r._term)
        .Field(Keys.Gems, r => ref r._gems)
        .Field(Keys.Since, r => ref r._since, alwaysWritten: true);

    public static BankBusiness? GetBusinessById(string? term) => BusinessConfig.FirstOrDefault(shelf => shelf.keyId == term);

    public bool IsOpen(BankBusiness shelf) => shelf.isFree || _isPaid;

    /// <summary>Opens the shelf that isn't for everybody.</summary>
    public void UnLockBusiness() => _isPaid = true;

    /// <summary>Whether what lies there is ripe.</summary>
    public bool IsExpire() => HasSaved && SaveTime.DaysToNow() >= GetBusinessById(_term)!.days;

    /// <summary>What the player is told that he would have in the end. Halves may be counted up here, and down when it is paid.</summary>
    public static int Ripe(BankBusiness shelf, int gems) => (int)MathF.Round((shelf.rate * .01f + 1) * gems);

    public bool SaveGem(string term, int gems)
    {
        if (HasSaved) return Refuse("TaskResult/NoRepeatSave");
        if (GetBusinessById(term) is not { } shelf || gems < shelf.minNumber || gems > shelf.maxNumber) return Refuse("TaskResult/DataError");
        if (!IsOpen(shelf)) return Refuse("TaskResult/CloseRequirePay");
        if (SaleManager.Close(() => (_term, _gems, _since) = (term, gems, SaveData_TimeStamp.Now()), gems)) return true;
        Currencies.ShowNotEnoughPremiumCurrency();
        return Refuse("TaskResult/LessPremium");
    }

    public bool TakeGem(string term)
    {
        if (!HasSaved || term != _term) return false;
        int interest = IsExpire() ? (int)MathF.Round((float)GetBusinessById(term)!.rate * _gems / 100) : 0;
        return SaleManager.Close(() =>
        {
            Currencies.Credit(CurrencyID.Premium, _gems + interest);
            (_term, _gems, _since) = ("", 0, new());
        });
    }

    static bool Refuse(string why)
    {
        Toast.ShowTip(why, InfoTextColorID.Blue, TextTypeID.LocKey);
        return false;
    }
}
