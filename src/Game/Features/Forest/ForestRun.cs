namespace Corvalis.Brambleton;

/// <summary>A climb: where the player stands, what is in his bag, and how lucky he is. It decides what each pick gives, and knows no screen.</summary>
public sealed partial class ForestRun
{
    /// <summary>The last floor. Nothing is picked there: its prizes are for whoever arrives.</summary>
    public const int Top = 50;

    const int Always = 1000;
    const int FirstRevive = 10, DearestRevive = 1000;

    /// <summary>How many picks are safe; and one more while a Yawn waits for an answer.</summary>
    const int SafeAfterRevive = 2, Caught = 3;

    public const string GreatPrize = "ForestElf1_7";

    /// <summary>What waits at the top; one of each.</summary>
    public static readonly IReadOnlyList<string> TopPrizes = ["Premium_4_Root", "Element_SoulEgg_5", GreatPrize, "ForestElf2_6", "ForestElf1_Nest"];

    readonly Dictionary<string, int> _bag = [];
    readonly Dictionary<int, List<int>> _opened = [];

    /// <summary>What each floor has given last.</summary>
    readonly Dictionary<int, string> _found = [];

    /// <summary>In promille. They may grow beyond what a floor lets count.</summary>
    int _luck, _luckInCottages, _yawns;

    /// <summary>The floor has given all it has, and the way up is open.</summary>
    bool _isDone;

    /// <summary>No Yawn can sit on this floor.</summary>
    bool IsCurlevelSafe;

    ForestRun(ForestEventInfo forest) => Forest = forest;

    public ForestEventInfo Forest { get; }

    public int CurForestLevel { get; private set; } = 1;

    /// <summary>All that was found, and how many of each.</summary>
    public IReadOnlyDictionary<string, int> RewardDic => _bag;

    public int ReviveTimes { get; private set; }

    /// <summary>How many picks no Yawn can spoil.</summary>
    public int SafeLevelCount { get; private set; }

    /// <summary>Dew that was spent on second suitcases, and on staying awake.</summary>
    public int OpenedBoxGemCost { get; private set; }
    public int ReviveGemCost { get; private set; }

    /// <summary>What the last pick gave.</summary>
    public ForestReward? LastRewardData { get; private set; }

    /// <summary>The suitcase that stands open on this floor.</summary>
    public ForestCase? OpenCase { get; private set; }

    public ForestLevelData CurLevelData => ForestConfig.GetForestDataByIndex(CurForestLevel)
        ?? throw new InvalidOperationException($"The forest has no floor {CurForestLevel}.");

    public bool IsFinalLevel => CurForestLevel >= Top;

    public ForestStage Stage =>
        IsFinalLevel ? ForestStage.Top
        : SafeLevelCount == Caught ? ForestStage.Yawn
        : SafeLevelCount == SafeAfterRevive ? ForestStage.Awake
        : CurLevelData.IsSafeLevel && IsExtraRewardInCurLevel ? ForestStage.Cottage
        : ForestStage.Floor;

    /// <summary>The floor has given something already.</summary>
    public bool IsExtraRewardInCurLevel => GetOpenIndexByLevel(CurForestLevel).Count > 0;

    /// <summary>In promille, as it counts on this floor.</summary>
    public int GetCurLevelLuckyChance => Math.Clamp(CurLevelData.IsSafeLevel ? _luckInCottages : _luck, 0, CurLevelData.LuckyRewardMaxChance);

    public int GetMonsterChance => Math.Clamp(_yawns, 0, ForestManager.IsFirstPlayToday ? CurLevelData.MonsterMaxChance1 : CurLevelData.MonsterMaxChance2);

    /// <summary>Each costs twice as much as the one before.</summary>
    public int GetReviveCost => ReviveTimes < 7 ? FirstRevive << ReviveTimes : DearestRevive;

    /// <summary>Whether he meets no Yawn now.</summary>
    bool DuJie => SafeLevelCount > 0 || CurLevelData.IsSafeLevel || !ForestLevelData.Happens(GetMonsterChance);

    /// <summary>A new climb, at the foot of the tree.</summary>
    public static ForestRun Begin(ForestEventInfo forest)
    {
        var run = new ForestRun(forest);
        run.ModifyLuckyChance(add: true);
        run.ModifyMonsterChance(add: true);
        return run;
    }

    /// <summary>Which suitcases of a floor have given something, in that order.</summary>
    public IReadOnlyList<int> GetOpenIndexByLevel(int level) => _opened.GetValueOrDefault(level) ?? [];

    /// <summary>What the player has got on a floor; null if it was nothing yet.</summary>
    public string? FoundOn(int level) => _found.GetValueOrDefault(level);

    /// <summary>He opens a suitcase.</summary>
    /// <param name="second">In a cottage, or after a Yawn.</param>
    /// <param name="place">Which of the four it is. What is in it doesn't depend on that.</param>
    public ForestPick CompleteCurLevel(bool second, int place = 0)
    {
        var floor = CurLevelData;
        if (!DuJie)
        {
            (SafeLevelCount, IsCurlevelSafe, OpenCase) = (Caught, true, new(place, "", 0));
            ModifyMonsterChance(add: false);
            return ForestPick.Yawn;
        }
        if (second && floor.IsSafeLevel) ModifyLuckyChance(add: true);
        var reward = floor.GetReward(Forest.type, GetCurLevelLuckyChance, GetOpenIndexByLevel(CurForestLevel).Append(-1).First());
        if (!_opened.TryGetValue(CurForestLevel, out var opened)) _opened[CurForestLevel] = opened = [];
        opened.Add(reward.Index);
        if (reward.IsLucky) ModifyLuckyChance(add: false);
        (HasGetLuckyReward, LastRewardData, OpenCase) = (reward.IsLucky, reward, new(place, reward.PrefabName, reward.Num));
        _found[CurForestLevel] = reward.PrefabName;
        AddReward(reward.PrefabName, reward.Num);
        if (SafeLevelCount > 0 && !floor.IsSafeLevel) SafeLevelCount--;
        if (!second && floor.IsSafeLevel) return ForestPick.Cottage;
        _isDone = true;
        return second ? ForestPick.Second : ForestPick.First;
    }

    public void GotoNextLevel()
    {
        if (IsFinalLevel) return;
        Arrive(CurForestLevel + 1);
        ModifyLuckyChance(add: true);
        ModifyMonsterChance(add: true);
    }

    /// <summary>He stays awake: this pick and the next one are safe.</summary>
    public void Revive()
    {
        (SafeLevelCount, IsCurlevelSafe) = (SafeAfterRevive, true);
        ReviveTimes++;
        ModifyLuckyChance(add: true);
    }

    public void RecordReviveGemCost(int cost) => ReviveGemCost += cost;

    public void RecordOpenBoxGemCost(int cost) => OpenedBoxGemCost += cost;

    /// <summary>All that waits at the top is his.</summary>
    public void AddTopPrizes()
    {
        foreach (string prize in TopPrizes) AddReward(prize, 1);
    }

    /// <summary>Whoever comes back to a floor that has given all it had stands on the next one, and has lost the luck of the way.</summary>
    public void Resume()
    {
        if (_isDone) Arrive(CurForestLevel + 1);
        else IsCurlevelSafe = SafeLevelCount > 0;
    }

    void Arrive(int level)
    {
        (CurForestLevel, _isDone, HasGetLuckyReward, OpenCase) = (level, false, false, null);
        IsCurlevelSafe = SafeLevelCount > 0;
    }

    void AddReward(string name, int count)
    {
        string thing = ForestPrefabConfig.GetForestObjPrefabName(Forest.type, name);
        _bag[thing] = _bag.GetValueOrDefault(thing) + count;
    }

    void ModifyLuckyChance(bool add)
    {
        var floor = CurLevelData;
        int change = add ? floor.LuckyRewardChanceUp : -floor.LuckyRewardChanceDown;
        if (floor.IsSafeLevel) _luckInCottages = Math.Clamp(_luckInCottages + change, 0, Always);
        else _luck = Math.Clamp(_luck + change, 0, Always);
    }

    /// <summary>The day's first climb is the gentlest.</summary>
    void ModifyMonsterChance(bool add)
    {
        var floor = CurLevelData;
        var (up, down) = ForestManager.IsFirstPlayToday ? (floor.MonsterChanceUp1, floor.MonsterChanceDown1) : (floor.MonsterChanceUp2, floor.MonsterChanceDown2);
        _yawns = Math.Clamp(_yawns + (add ? up : -down), 0, Always);
    }
}

/// <summary>What a pick has led to.</summary>
public enum ForestPick
{
    First,
    Yawn,

    /// <summary>There may be a second one.</summary>
    Cottage,
    Second,
}

/// <summary>What the player is asked where he stands.</summary>
public enum ForestStage
{
    /// <summary>To pick one of four.</summary>
    Floor,

    /// <summary>Whether he stays awake.</summary>
    Yawn,

    /// <summary>To pick one of the other three.</summary>
    Awake,

    /// <summary>Whether he wants a second one, for dew.</summary>
    Cottage,

    /// <summary>Nothing: he has arrived.</summary>
    Top,
}

/// <param name="Index">The suitcase that it belongs to.</param>
/// <param name="IsLucky">It comes from the better table.</param>
public sealed record ForestReward(string PrefabName, int Num, int Index, bool IsLucky);

/// <param name="Place">Which of the four it is.</param>
/// <param name="PrefabName">What was in it; empty for a Yawn.</param>
public sealed record ForestCase(int Place, string PrefabName, int Num);
