using System.IO.Compression;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton.Offline;

/// <summary>Lays out the neighbours' gardens: the player's own map, as far as their pluck has lifted its fog. It makes the records that the game itself would have saved.</summary>
sealed class GardenMaker
{
    const string WhereHome = Consts.LEVEL_HOME;
    const int DaysToReplant = 7;

    /// <summary>What grows in a bed, from the first step to the last.</summary>
    static readonly string[][] Chains =
    [
        Steps("Vuzozuzazed_{0}", 7), Steps("Green_Tree_{0}", 8), ["Bramble_1", "Fruit_Grapes", .. Steps("Bramble_{0}", 8)[2..]],
        Steps("Mushroom_{0}", 8), Steps("Hill_{0}", 8), Steps("RainbowFlower_{0}", 7), Steps("Clock_{0}", 8), Steps("Dream_{0}", 8),
    ];

    static readonly string[] Folks = ["Crimson", "Rock", "Green", "Grass", "Butterfly", "Owl", "Pegasus", "Tribal", "Rooster", "Sharp", "Gargoyle"];

    readonly Lazy<MapData> _map = new(static () => MapData.Load(WhereHome) ?? throw new FileNotFoundException($"{WhereHome} has no map."));

    /// <summary>The documents of a visit.</summary>
    public JsonObject Pack(Neighbour it, int pluck, int likes)
    {
        var garden = new Garden(it, pluck, _map.Value);
        return new()
        {
            [WhereHome] = Pack(garden.Level),
            ["_ownedMonsters"] = Pack(garden.Folk),
            ["ChangeClothes"] = Pack(Dress(it)),
            ["PlayerMetaData"] = Write(new SaveData_PlayerMetaData
            {
                homeDragonPower = pluck,
                gardenName = it.Garden,
                avatarUrl = it.Face,
                totalStar = Neighbourhood.StarsOf(it),
                userExtraInfo = About(it, likes),
            }),
        };
    }

    /// <summary>What he lets others see of himself.</summary>
    public static JsonObject Introduce(Neighbour it, int likes)
    {
        var card = Write(About(it, likes));
        (card["tag"], card["likes"], card["friendcount"]) = (it.Tag, likes, FriendsOf(it));
        return card;
    }

    public static int FriendsOf(Neighbour it) => it.Card?.friendCount ?? Neighbour.All.Length;

    public static SaveData_RankUserExtraInfo About(Neighbour it, int likes)
    {
        if (it.Card is { } card) return card;
        int pluck = Neighbourhood.PluckOf(it);
        return new()
        {
            campName = it.Garden,
            avatarUrl = it.Face,
            elfPower = pluck,
            homeStar = Neighbourhood.StarsOf(it),
            maxUnlockedLevelIdx = Math.Clamp((int)(LevelManager.TryGetUnLockMaxLevel() * it.Pluck), 1, Math.Max(1, LevelDataManager.LevelIndexInfoDict.Count)),
            playGameTime = (int)(LocalDB.GetUserPlayTime() * it.Pluck),
            wonderItems = [.. Of(CategoryID.Wonders).Where(wonder => it.ToSee.Contains(wonder)).Select(static wonder => new GoodsData(GoodsType.Item, wonder, 1))],
            castleItemNames = [.. Of(CategoryID.castle).Take((int)it.Pluck - 1)],
            friendTag = it.Tag,
            likeCount = likes,
        };
    }

    /// <summary>Everybody's little one has a hat, and some wear more.</summary>
    static SaveData_ClothesData Dress(Neighbour it)
    {
        var wardrobe = ClothesChangeInfo.Columns.ReadAll(ClothesChangeManager.ClothesChangeFileName).ToLookup(static piece => piece.clothType);
        ClothesTypeID[] kinds = Calendar.Draw(it.Key, 0) % 2 == 0 ? [ClothesTypeID.Hat] : [ClothesTypeID.Hat, ClothesTypeID.Glasses, ClothesTypeID.Stockings];
        return new() { wearClothesList = [.. kinds.Select(kind => wardrobe[kind].ElementAt((int)(Calendar.Draw(it.Key, (int)kind) % wardrobe[kind].Count())).GetSaveData())] };
    }

    static IEnumerable<string> Of(CategoryID category) =>
        MatchObjectDefinition.Definitions.Values.Where(kind => kind?.HasCategory(category) == true).Select(static kind => kind!.PrefabName);

    static string[] Steps(string name, int count) => [.. Enumerable.Range(1, count).Select(step => string.Format(System.Globalization.CultureInfo.InvariantCulture, name, step))];

    static JsonObject Write(SaveRecord record)
    {
        using var text = JsonBuffer.Of(record.Export);
        return JsonNode.Parse(text.Written)!.AsObject();
    }

    static string Pack(SaveRecord record)
    {
        using var text = JsonBuffer.Of(record.Export);
        using var packed = new MemoryStream();
        using (var zip = new GZipStream(packed, CompressionLevel.Fastest)) zip.Write(text.Written);
        return Convert.ToBase64String(packed.ToArray());
    }

    /// <summary>One garden while it is laid out. It looks the same for a week.</summary>
    sealed class Garden
    {
        /// <summary>Where whoever comes looks first.</summary>
        const int MiddleX = 26, MiddleY = 13;

        const float CameraDepth = -10, CameraSize = 5.2f;

        const int FirstGuid = 1000;

        /// <summary>Whoever has less hasn't begun to plant.</summary>
        const float LeastPluck = .5f;

        readonly Neighbour _owner;
        readonly MapData _map;
        readonly HashSet<(int X, int Y)> _free = [];
        readonly List<SaveData_DrawnObject> _things = [];
        readonly int _pluck, _week = Calendar.Today / DaysToReplant;
        int _drawn;

        public Garden(Neighbour owner, int pluck, MapData map)
        {
            (_owner, _pluck, _map) = (owner, pluck, map);
            var goals = LevelDataManager.LevelData[WhereHome]!.FogGoals;
            var open = goals.Values.Where(goal => goal.GoalType == GameActionTypeID.DragonPower && goal.TimesToComplete <= pluck).OrderBy(static goal => goal.TimesToComplete)
                .Select(static goal => goal.FogGroup).ToList();
            var asleep = open.LastOrDefault();
            List<SaveData_Cell> cells = [];
            var fog = new FogGroupID[map.m_widthInCells][];
            var beds = open.Prepend(FogGroupID.NONE).ToDictionary(static group => group, static _ => new List<(int X, int Y)>());
            for (int x = 0; x < fog.Length; x++)
            {
                fog[x] = new FogGroupID[map.m_heightInCells];
                for (int y = 0; y < fog[x].Length; y++)
                {
                    var group = map[MapTileLayerID.Fog, x, y]?.FogGroup ?? FogGroupID.NONE;
                    bool isOpen = beds.TryGetValue(group, out var bed);
                    fog[x][y] = isOpen ? FogGroupID.NONE : group;
                    if (!isOpen || map[MapTileLayerID.Ground, x, y] is null) continue;
                    bool sleeps = group != FogGroupID.NONE && group == asleep;
                    cells.Add(new() { m_xIndex = x, m_yIndex = y, m_exists_deathComponent = sleeps, m_deathSaveData = sleeps ? SleepAt(x, y) : null });
                    bed!.Add((x, y));
                    if (!sleeps) _free.Add((x, y));
                }
            }
            ShowWhatThereIsToSee();
            if (_owner.Pluck >= LeastPluck) foreach (var (group, bed) in beds) Plant(bed, isFirst: group == FogGroupID.NONE);
            var view = Board.MapGridToWorld(MiddleX + .5f, MiddleY + .5f);
            Level = new()
            {
                m_cameraData = new() { m_position = new(view, CameraDepth), m_orthographicSize = CameraSize },
                m_boardData = new() { m_cellsData = cells, m_fogMapData = new() { m_fogGroupIDMap = fog } },
                m_drawnObjectsData = _things,
            };
            Invite();
        }

        public SaveData_Level Level { get; }
        public SaveData_OwnedMonsters Folk { get; } = new();

        /// <summary>The highest step of a chain that such a garden has.</summary>
        int HighestStep => Math.Clamp((int)Math.Log2(_pluck / 4f) + 1, 1, 7);

        SaveData_DeathComponent? SleepAt(int x, int y) =>
            _map[MapTileLayerID.Death, x, y] is { } tile && Component_FilledWithDeath.DeadLevels.TryGetValue(tile.DeadLevelValue, out var sleep)
                ? new() { m_deadLevel = sleep.Level, m_HP_Target = sleep.HP, m_maxHP = sleep.HP, m_revivalPoints = sleep.RevivalScore, m_revivalPointsMultiplier = 1 } : null;

        int Draw(int count) => (int)(Calendar.Draw($"{_owner.Key} {_drawn++}", _week) % count);

        /// <summary>It has the middle for itself; a handful lies about there.</summary>
        void ShowWhatThereIsToSee()
        {
            const int Handful = 9;
            int count = _owner.ToSee.Length > 2 ? Handful : _owner.ToSee.Length;
            for (int i = 0; i < count; i++)
            {
                int x = MiddleX + (count > 1 ? i % 3 * 2 - 1 : 0), y = MiddleY + (i / 3 - (count > 2 ? 1 : 0)) * 2;
                Put(_owner.ToSee[i % _owner.ToSee.Length], x, y);
            }
            for (int x = -2; x <= 3; x++)
                for (int y = -2; y <= 3; y++) _free.Remove((MiddleX + x, MiddleY + y));
        }

        /// <summary>Each bed has its kind, with paths between the rows.</summary>
        void Plant(List<(int X, int Y)> bed, bool isFirst)
        {
            var chain = isFirst && Array.Find(Chains, chain => chain.Contains(_owner.ToSee[0])) is { } own ? own : Chains[Draw(Chains.Length)];
            int highest = Math.Min(HighestStep, chain.Length);
            if (bed.Find(_free.Contains) is var corner && _free.Contains(corner)) TryPut($"MonsterHouse_{Math.Min(highest, 5)}", corner.X + 1, corner.Y + 1);
            foreach (var (x, y) in bed)
            {
                if (!_free.Contains((x, y)) || y % 3 == 0 || Draw(10) < 4) continue;
                TryPut(Draw(8) == 0 ? "PlainGrass" : chain[Math.Max(0, highest - 1 - Draw(3))], x, y);
            }
        }

        /// <summary>Bramblings that fit the garden walk about.</summary>
        void Invite()
        {
            const int Fewest = 5, Most = 15, Forms = 4;
            if (_owner.Pluck < LeastPluck / 2) return;
            int count = Math.Clamp(Fewest + _pluck / 15, Fewest, Most), form = Math.Clamp((int)Math.Log10(_pluck) + 1, 1, Forms);
            string[] kinds = [Folks[Draw(Folks.Length)], Folks[Draw(Folks.Length)], Folks[Draw(Folks.Length)]];
            for (int i = 0; i < count; i++)
            {
                string kind = $"Dragon_{kinds[i % kinds.Length]}_{Math.Max(1, form - Draw(2))}_Root";
                if (Record(kind, MiddleX + Draw(8) - 4, MiddleY + Draw(5) - 2) is not { } one) continue;
                (one.m_exists_monsterData, one.m_monsterData) = (true, new() { m_homeLevelID = WhereHome, m_currentLevelID = WhereHome });
                Folk.OwnedMonsters[one.m_guid] = one;
            }
        }

        void TryPut(string name, int x, int y)
        {
            if (MatchObjectDefinition.GetDefinition(name) is not { } kind) return;
            var block = from i in Enumerable.Range(0, kind.WidthInTiles) from j in Enumerable.Range(0, kind.HeightInTiles) select (x + i, y + j);
            if (block.All(_free.Contains)) Put(name, x, y);
        }

        void Put(string name, int x, int y)
        {
            if (Record(name, x, y) is not { } thing) return;
            _things.Add(thing);
            for (int i = 0; i < thing.m_widthInTiles; i++)
                for (int j = 0; j < thing.m_heightInTiles; j++) _free.Remove((x + i, y + j));
        }

        /// <returns>Null if there is no such thing.</returns>
        SaveData_DrawnObject? Record(string name, int x, int y) => MatchObjectDefinition.GetDefinition(name) is not { } kind ? null : new()
        {
            m_guid = (ulong)(FirstGuid + _things.Count + Folk.OwnedMonsters.Count),
            m_prefabName = name,
            m_exists_position = true,
            m_position = new(Board.MapGridToWorld(x + kind.WidthInTiles / 2f, y + kind.HeightInTiles / 2f), 0),
            m_widthInTiles = kind.WidthInTiles,
            m_heightInTiles = kind.HeightInTiles,
            m_requiresCellPlacement = kind.RequiresCellPlacement,
            m_isOriginalObjectInitialized = true,
        };
    }
}
