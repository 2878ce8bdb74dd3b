using static Corvalis.Brambleton.GameActionTypeID;

namespace Corvalis.Brambleton;

/// <summary>Shows the board's fog, lets it burst where it lifts, and lets out of each bank stick what is worth the trouble.</summary>
public sealed class FogView : Component
{
    /// <summary>What one wishes for looks larger than it is.</summary>
    const float SeenFromAfar = 1.3f;

    readonly Board _board = Board.Instance;
    readonly Dictionary<(int X, int Y), FogGroupID> _squares;
    readonly Dictionary<FogGroupID, uint> _colors;
    readonly FogBanks _banks;
    readonly List<Wish> _wishes;
    readonly Dictionary<Wish, ThingPicture> _pictures = [];
    readonly Dictionary<(int X, int Y), ThingPicture> _seenThrough = [];
    readonly List<FogBurst> _bursts = [];
    readonly Mesh _pieces = new();
    Fog? _fog;
    bool _hasChanged;
    bool _isLaid;

    public FogView()
    {
        _squares = _board.m_fogMap.FogAreas.Values
            .SelectMany(static area => area.Fog, static (area, square) => (square, area.m_fogGroup))
            .ToDictionary(static it => it.square, static it => it.m_fogGroup);
        _colors = _board.m_fogMap.FogAreas.ToDictionary(static area => area.Key, static area => ColorOf(area.Value.Kind));
        _wishes = [.. _squares.GroupBy(static square => square.Value, static square => square.Key)
            .Select(FindWish).OfType<Wish>().OrderBy(static wish => wish.Middle.Y)];
        _banks = new(_board.m_fogMap, _squares.Keys, (x, y) => _board.m_mapData[MapTileLayerID.Ground, x, y] is not null);
        for (int row = 0; row <= _wishes.Count; row++)
        {
            AddRow(row, isFront: false);
            AddRow(row, isFront: true);
        }
        foreach (var wish in _wishes) AddWish(wish);
        AddPainter((BoardLayer.Things, BelowAllFog), canvas =>
        {
            LayIfNeeded();
            Fog.DrawThin(canvas, (float)Clock.Time);
        });
        AddPainter((BoardLayer.Fog, 2 * _wishes.Count + 1), DrawBursts);
        Arrange();
        ShowWhatShinesThrough();
    }

    int BelowAllFog => PlaceOf(0, isFront: false).Order - 1;

    /// <summary>Made when it is first drawn: a game without a window needs none.</summary>
    Fog Fog => _fog ??= new(_banks, _wishes, group => _colors.GetValueOrDefault(group, 0xFFFFFFu), IsThin, BoardArt.Land);

    /// <summary>How often all of it was laid anew: what lies over it has to follow.</summary>
    public int Layings { get; private set; }

    /// <summary>Lays a bank over itself, in another colour.</summary>
    public void LayOver(Mesh mesh, FogGroupID bank, SKColor color) => Fog.LayOver(mesh, bank, color);

    /// <summary>The next picture does it otherwise.</summary>
    public void LayIfNeeded()
    {
        if (_isLaid) return;
        Fog.Lay();
        _isLaid = true;
        Layings++;
    }

    protected override void OnCreated()
    {
        _board.CellChanged += OnCellChanged;
        _board.m_fogMap.HasThinned += OnThinned;
    }

    protected override void OnUpdate()
    {
        _bursts.RemoveAll(static it => it.IsOver);
        if (_hasChanged) Arrange();
        _hasChanged = false;
    }

    protected override void OnDestroyed()
    {
        _board.CellChanged -= OnCellChanged;
        _board.m_fogMap.HasThinned -= OnThinned;
        _pieces.Dispose();
        _fog?.Dispose();
    }

    /// <summary>White lifts by power, peach is bought, blue costs dew, and lilac wants a key. The island's mist has a breath of the sea.</summary>
    static uint ColorOf(GameActionTypeID kind) => kind switch
    {
        PremiumLand or PremiumLand2 or PremiumLand3 or PremiumLand0 or IslandPremiumLand1 or IslandPremiumLand2 => 0xFFE3C4,
        GemLand1 or IslandGemLand1 or IslandGemLand2 => 0xCFEBFF,
        LeafActivity => 0xFFC9A4,
        GameActionTypeID.CloudDungeon => 0xFFF4FF,
        IslandPower => 0xE9FFF8,
        _ => 0xFFFFFF,
    };

    /// <summary>The finest thing under a bank, if it is large enough to be seen.</summary>
    Wish? FindWish(IEnumerable<(int X, int Y)> bank)
    {
        const int SmallestStep = 5;
        var (x, y, kind) = bank.Select(square => (square.X, square.Y, _board.m_mapData[MapTileLayerID.Entities, square.X, square.Y]?.Definition))
            .MaxBy(static it => it.Definition?.ItemLevel ?? 0);
        return kind is null || kind.ItemLevel < SmallestStep ? null : new(x, y, LandGrid.At(x + kind.WidthInTiles / 2f, y + kind.HeightInTiles / 2f), kind);
    }

    void AddRow(int row, bool isFront) => AddPainter(PlaceOf(row, isFront), canvas =>
    {
        LayIfNeeded();
        Fog.Draw(canvas, row, isFront, (float)Clock.Time);
    });

    /// <summary>The front lies over all things, the rest below them.</summary>
    (int Layer, int Order) PlaceOf(int row, bool isFront) => isFront ? (BoardLayer.Fog, 2 * row) : (BoardLayer.Things, 2 * (row - _wishes.Count - 1));

    void AddWish(Wish wish)
    {
        if (PrefabDB.GetSpriteFromPrefab(wish.Definition.PrefabName) is not { } sprite) return;
        var picture = new SceneObject("Wish", SceneObject) { Scale = new(SeenFromAfar) };
        _pictures[wish] = picture.Add<ThingPicture>(it => it.Sprite = sprite);
    }

    void AddPainter((int Layer, int Order) place, Action<SKCanvas> draw) => SceneObject.Add<PaintRenderer>(it =>
    {
        (it.Layer, it.Order) = place;
        it.Paint = (canvas, camera) =>
        {
            camera.EnterWorld(canvas);
            draw(canvas);
            canvas.Restore();
        };
    });

    /// <summary>The higher the fog, the higher stands what sticks out.</summary>
    void Arrange()
    {
        _isLaid = false;
        _banks.FindNearestLand();
        foreach (var (wish, picture) in _pictures)
        {
            if (!picture) continue;
            var (layer, order) = PlaceOf(_wishes.IndexOf(wish), _banks.IsFront(wish.X, wish.Y));
            (picture.Layer, picture.Order) = (layer, order + 1);
            picture.SceneObject.LocalPosition = new(wish.Middle.X, -wish.Middle.Y + .2f + .2f * _banks.DepthOf(wish.X, wish.Y), 0);
        }
    }

    bool IsThin(FogGroupID group) => _board.m_fogMap.FogAreas.GetValueOrDefault(group) is var area && area && area.IsThin;

    void OnThinned()
    {
        _isLaid = false;
        ShowWhatShinesThrough();
    }

    /// <summary>What lies under thin fog isn't there yet, but it can be made out. What sticks out is seen anyway.</summary>
    void ShowWhatShinesThrough()
    {
        foreach (var area in _board.m_fogMap.FogAreas.Values)
            foreach (var (x, y) in area.Fog)
            {
                if (!area.IsThin) HideAt(x, y);
                else if (!_seenThrough.ContainsKey((x, y)) && !_wishes.Exists(wish => (wish.X, wish.Y) == (x, y))) ShowAt(x, y);
            }
    }

    void ShowAt(int x, int y)
    {
        if (_board.m_mapData[MapTileLayerID.Entities, x, y]?.Definition is not { } kind || PrefabDB.GetSpriteFromPrefab(kind.PrefabName) is not { } sprite) return;
        var middle = LandGrid.At(x + kind.WidthInTiles / 2f, y + kind.HeightInTiles / 2f);
        var picture = new SceneObject("Seen through fog", SceneObject) { LocalPosition = new(middle.X, -middle.Y, -middle.Y) };
        _seenThrough[(x, y)] = picture.Add<ThingPicture>(it =>
        {
            (it.Layer, it.Order) = (BoardLayer.Things, BelowAllFog - 1);
            (it.Sprite, it.Look) = (sprite, Moonlight.Of(_board.SleepBelowFog(x, y)));
        });
    }

    void HideAt(int x, int y)
    {
        if (_seenThrough.Remove((x, y), out var picture)) picture.SceneObject.Destroy();
    }

    void DrawBursts(SKCanvas canvas)
    {
        if (_bursts.Count == 0) return;
        _pieces.Clear();
        foreach (var burst in _bursts) burst.Lay(_pieces);
        _pieces.Draw(canvas, BoardArt.Land.Ink);
    }

    void OnCellChanged(int x, int y)
    {
        if (!_squares.TryGetValue((x, y), out var bank) || _board.m_fogMap.FoggedAt(x, y)) return;
        _squares.Remove((x, y));
        HideAt(x, y);
        _hasChanged = true;
        if (_fog != null) _bursts.Add(new(x, y, BoardArt.Land, Tints.Rgb(_colors[bank])));
        foreach (var (wish, picture) in _pictures)
            if (picture && (wish.X, wish.Y) == (x, y)) picture.SceneObject.Destroy();
    }
}
