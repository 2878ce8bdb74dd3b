namespace Corvalis.Brambleton;

/// <summary>Something that the player gets, how many, and what for.</summary>
public partial class RewardItem(string prefabName, int num, RewardFromType rewardFromType)
{
    public RewardItem(SaveData_RewardItem data) : this(data.m_prefabName ?? "", data.m_num, data.rewardFromType) { }

    public string PrefabName => prefabName;

    public int Num => num;

    public RewardFromType GetRewardFromType => rewardFromType;

    public virtual string GetNumText() => num < 1 ? "" : $"x{num}";

    public virtual bool IsBuff() => false;

    public SaveData_RewardItem GetSaveDataObject() => new() { m_prefabName = prefabName, m_num = num, rewardFromType = rewardFromType };

    /// <summary>Gives it at once: money to the purse, things to the board.</summary>
    /// <param name="position">Where things come down; the middle of the screen, if none is said.</param>
    public bool Receive(Vector2 position = default, bool isScreenPosition = false, float delay = 0)
    {
        if (prefabName == "" || num < 1) return false;
        if (CurrencyOf(prefabName) is { } currency)
        {
            Currencies.Credit(currency, num);
            return true;
        }
        if (RewardWord.TryGive(prefabName, num, position)) return true;
        if (!MatchObjectDefinition.ContainsKey(prefabName))
        {
            EngineLog.Error($"not find definition info{prefabName}");
            return false;
        }
        Vector2? place = isScreenPosition || position == default ? null : position;
        for (int i = 0; i < num; i++) DrawnObject.CreateInFreeCell(prefabName, searchCenter: place);
        return true;
    }

    /// <summary>Gives it when it suits: by ship, or at home.</summary>
    public virtual void GetRewardLucky()
    {
        if (num > 0) UIGlobal.GiveReward(this);
    }

    static CurrencyID? CurrencyOf(string word) => word.ToLowerInvariant() switch
    {
        "gold" or "golds" or "coin" or "coins" => CurrencyID.Emblems,
        "gem" or "gems" or "crystal" or "crystals" => CurrencyID.Premium,
        "energy" => CurrencyID.Energy,
        "islandenergy" => CurrencyID.IslandEnergy,
        _ => null,
    };
}
