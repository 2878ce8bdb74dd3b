namespace Corvalis.Brambleton;

/// <summary>What a won level offers for the way home: three things that are free, three for dew, and a suitcase.</summary>
public sealed class BringHomeOffer
{
    /// <summary>Preference: the free things of a win that still lie there, from the moment in which the player saw them until the win is counted.</summary>
    const string LeftKey = "BringHome_Left";

    /// <summary>Preference: the suitcase that lies beside them, as long as there is no room for it.</summary>
    const string ChestKey = "BringHome_Chest";

    /// <summary>Preference: the first level whose reward the player took last, by its place in the order.</summary>
    public const string TakenReward = "Record_Level_GetReward_Index";

    const int Places = 3;
    const string Coin = "Magic_Coin_3_Root";

    readonly LevelData _level;
    readonly int _most = LevelDataManager.GetNumPickAndChooseRewardsAllowed();
    readonly bool _hasFirstDrop;

    /// <summary>Newcomers learn here that things can be taken home: the first are free.</summary>
    readonly bool _isLesson;

    /// <summary>Places that stay empty are none.</summary>
    readonly List<BringHomeThing?> _free = [], _priced = [];

    /// <summary>What is counted, and what of it is free.</summary>
    int _count, _freeCount;

    public BringHomeOffer(LevelData level)
    {
        _level = level;
        _hasFirstDrop = level is { EverCompleted: false, FirstDropReward: not null };
        _isLesson = level.levelIdxForTutor == 2 && UI_TutorManager.IsPending(TutorStep.SD_Rewards);
        if (_most < 1) return;
        OfferChest();
        OfferEggs();
        var things = DrawnObject.GetCanBringHomeList();
        OfferForced(things);
        OfferRest(things);
        if (Prefs.HasKey(LeftKey)) (_free, Chest, IsChestLucky) = ([.. Left], MatchObjectDefinition.GetDefinition(Prefs.GetString(ChestKey)), false);
    }

    public IReadOnlyList<BringHomeThing?> Free => _free;
    public IReadOnlyList<BringHomeThing?> Priced => _priced;
    public MatchObjectDefinition? Chest { get; private set; }

    /// <summary>Whether it is larger than what the level's card has shown.</summary>
    public bool IsChestLucky { get; private set; }

    int PricedCount => _count - _freeCount;

    /// <summary>What a winner gets who never came to choose, or was cut off while he did: all that was free and that he hasn't taken.
    /// He hasn't left his suitcase behind either.
    /// A level that offers nothing has at least its first reward.</summary>
    public static IEnumerable<string> TakeRest(LevelData level)
    {
        if (level.IsChallenge) return level.GetChallengeV2Data()?.Reward is { } prize ? Enumerable.Repeat(prize.PrefabName, IsDoubled(level) ? 2 : 1) : [];
        if (!InLevel_UIEventHandler.ShouldShowBringHomeMenu(level))
            return level is { EverCompleted: false, FirstDropReward: { } first } ? Enumerable.Repeat(first.PrefabName, level.FirstDropRewardCount) : [];
        var offer = new BringHomeOffer(level);
        if (offer.Chest is { } chest) ExtraPrize.Current?.Take(chest);
        return offer._free.OfType<BringHomeThing>().SelectMany(static thing => Enumerable.Repeat(thing.Definition.PrefabName, thing.Count));
    }

    /// <summary>The first prize of the first challenge comes twice, if the player likes.</summary>
    public static bool IsDoubled(LevelData level) => level.TimesWon == 0 && level.LevelID == Consts.LEVEL_START_4_CHALLENGE;

    /// <summary>The win is counted, and with it whatever was left.</summary>
    public static void Forget()
    {
        Prefs.DeleteKey(LeftKey);
        CrossOutChest();
    }

    /// <summary>From now on these are the things of this win, however often the game is started.</summary>
    public void Remember()
    {
        Left = _free.OfType<BringHomeThing>();
        Prefs.SetString(ChestKey, Chest?.PrefabName ?? "");
    }

    /// <summary>The player has it.</summary>
    public static void CrossOut(BringHomeThing thing)
    {
        var left = Left.ToList();
        left.RemoveAt(left.FindIndex(it => (it.Definition, it.Count) == (thing.Definition, thing.Count)));
        Left = left;
    }

    public static void CrossOutChest() => Prefs.DeleteKey(ChestKey);

    /// <summary>He wants nothing more of it.</summary>
    public static void LeaveRest() => Left = [];

    /// <returns>False if there is none, or no room for it among the others.</returns>
    public bool TakeChest()
    {
        if (Chest is null || ExtraPrize.Current is not { HasRoom: true } extra) return false;
        extra.Take(Chest);
        CrossOutChest();
        return true;
    }

    static IEnumerable<BringHomeThing> Left
    {
        get => from thing in Prefs.GetString(LeftKey).Split(';')
            let parts = thing.Split(',')
            where MatchObjectDefinition.ContainsKey(parts[0])
            select new BringHomeThing(MatchObjectDefinition.Definitions[parts[0]]!, int.Parse(parts[1]), IsFree: true);
        set => Prefs.SetString(LeftKey, string.Join(';', value.Select(static it => $"{it.Definition.PrefabName},{it.Count}")));
    }

    void OfferChest()
    {
        if (ExtraPrize.Current is not { } extra || !_level.HasTimedChests || !LevelDataManager.UnlockedBoxRewardsYet()) return;
        IsChestLucky = Globals.Chance(Globals.k_rareEggChance);
        Chest = extra.Find(_level, IsChestLucky);
    }

    void OfferEggs()
    {
        if (_isLesson) Offer(_level.FreeRewardEgg, isFree: true);
        else
        {
            bool isFree = Globals.Chance(BrambletonAppConfig.RETENTION_CHESTS_ENABLED
                ? Globals.k_pickAndChoose_BasicEggIsFreeChance_VictoryChest
                : Globals.k_pickAndChoose_BasicEggIsFreeChance);
            if (isFree || Globals.Chance(Globals.k_pickAndChoose_ChanceOfBasicEggIfNotFree)) Offer(DrawEgg(), isFree);
            if (_level.PremiumReward is not null && Globals.Chance(_level.PremiumRewardChance)) Offer(_level.PremiumReward, isFree: false);
        }
        OfferNestChest();
    }

    /// <summary>Comes on top, and isn't counted.</summary>
    void OfferNestChest()
    {
        if (!Globals.Chance(LevelData.k_chanceOfFreeEggChest)) return;
        if (DrawEgg() is not { } egg || DrawnObject.GetCampDragonPower() < egg.LEVEL_EGG_Proxy_MinDragonPower) return;
        var chest = Globals.Chance(LevelData.k_chanceOfFreeEggVaultInsteadOfChest)
            ? EggNestChestMap.TryGetVaultDefinition(egg.PrefabName)
            : EggNestChestMap.TryGetChestDefinition(egg.PrefabName);
        if (chest is not null) Place(new(chest, 1, IsFree: true));
    }

    /// <summary>Some things always want to come along.</summary>
    void OfferForced(List<DrawnObject> things)
    {
        for (int i = things.Count - 1; i >= 0; i--)
        {
            var thing = things[i];
            if (!thing.Definition.ForceIntoTakeHomeList) continue;
            things.RemoveAt(i);
            bool costsNothing = thing.Definition.TakeHomeCost == 0, isFree = _isLesson || costsNothing;
            bool hasRoom = isFree ? _freeCount < Places && (_count < _most || PricedCount >= Places) : _count < _most && PricedCount < Places;
            if (!hasRoom) continue;
            Place(new(thing.Definition, 1, isFree, thing));
            _count++;
            if (costsNothing) _freeCount++;
        }
    }

    void OfferRest(List<DrawnObject> things)
    {
        if (_level.FreeCoin1 is not null && _freeCount < Places && _count < _most) OfferCoins();
        List<MatchObjectDefinition> nests = [];
        if (!_isLesson)
        {
            Draw(_level.ExaltedReward_Nest, Globals.k_pickAndChoose_ExaltedNestChance);
            Draw(_level.EliteReward_Nest, Globals.k_pickAndChoose_EliteNestChance);
        }
        OfferByChance(_level.FreeReward_Chance1);
        OfferByChance(_level.FreeReward_Chance2);
        foreach (var nest in nests) Place(new(nest, 1, IsFree: false));
        if (!UI_TutorManager.IsPending(TutorStep.Tip_HomeLevelGoal)) GoalManager.InitActiveGoalsWithSaveFileData(Consts.LEVEL_HOME);
        if (_count >= _most || _level.CreationLootDisabled) return;
        OfferThingsOfTheBoard(things);
        FillUp();

        void Draw(MatchObjectDefinition? nest, float chance)
        {
            if (_count >= _most || nest is null || !Globals.Chance(chance)) return;
            nests.Add(nest);
            _count++;
        }
    }

    void OfferByChance(MatchObjectDefinition? reward)
    {
        if (_freeCount >= Places || _count >= _most - 1 || LevelData.k_countRangePerNormalFreeItem is not { } range) return;
        int count = range.Random();
        Offer(reward, isFree: true, count >= 3 && Globals.CoinFlip() ? 2 : count);
    }

    /// <summary>The best that stands about; too many are thinned out by chance, but a creature is kept.</summary>
    void OfferThingsOfTheBoard(List<DrawnObject> things)
    {
        List<DrawnObject> creatures = [];
        while (things.Count > _most - _count)
        {
            var left = Globals.RemoveRandomElement(things)!;
            if (left.IsAMonster) creatures.Add(left);
        }
        if (PricedCount < Places && creatures.Count > 0) OfferThing(Globals.RandomElement(creatures)!);
        foreach (var thing in things)
        {
            if (_count >= _most || PricedCount >= Places) break;
            OfferThing(thing);
        }
    }

    void FillUp()
    {
        while (_freeCount < Places && (_count < _most || PricedCount >= Places) && OfferCoins()) { }
        if (_count >= _most && PricedCount >= Places) return;
        bool hasMore;
        do
        {
            hasMore = Offer(_level.RareRewardEgg, isFree: false);
            if (_count < _most) hasMore |= Offer(_level.PremiumReward, isFree: false);
        }
        while (hasMore && _count < _most);
    }

    bool OfferCoins() => _level.FreeCoin1 is { } coin
        ? Offer(coin, isFree: true, _level.FreeCoin_CountRange?.Random() ?? 1)
        : Offer(MatchObjectDefinition.GetDefinition(Coin), isFree: true);

    void OfferThing(DrawnObject thing)
    {
        Place(new(thing.Definition, 1, IsFree: false, thing));
        _count++;
    }

    /// <returns>False if the level names no such thing.</returns>
    bool Offer(MatchObjectDefinition? kind, bool isFree, int count = 1)
    {
        if (kind is null) return false;
        Place(new(kind, count, isFree));
        _count++;
        if (isFree) _freeCount++;
        return true;
    }

    /// <summary>On the first win, one thing takes the first place whatever was meant for it, and in the very first level it is the only one.</summary>
    void Place(BringHomeThing thing)
    {
        var places = thing.IsFree ? _free : _priced;
        if (places.Count == Places) return;
        if (!thing.IsFree) places.Add(LevelDataManager.UnlockedBoxRewardsYet() ? thing : null);
        else if (!_hasFirstDrop) places.Add(thing);
        else if (places.Count == 0) places.Add(new(_level.FirstDropReward!, _level.FirstDropRewardCount, IsFree: true));
        else places.Add(_level.LevelIndex == 1 ? null : thing);
    }

    MatchObjectDefinition? DrawEgg() => Globals.Chance(Globals.k_rareEggChance) ? _level.RareRewardEgg : _level.FreeRewardEgg;
}

/// <summary>Something to take home.</summary>
/// <param name="Thing">Stands on the board of the level; without one it is made at home.</param>
public sealed record BringHomeThing(MatchObjectDefinition Definition, int Count, bool IsFree, DrawnObject? Thing = null);
