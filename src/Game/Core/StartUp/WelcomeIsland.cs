namespace Corvalis.Brambleton;

/// <summary>A small island that lives behind the last button of the loading screen. It is the game's own land, so all that draws a board is warm when the first place comes.</summary>
static class WelcomeIsland
{
    const string Name = "Welcome";
    const float Zoom = 7.2f;

    /// <summary>The room that it needs at this zoom, in pixels.</summary>
    const float Width = 1250;

    /// <summary>How far the view looks above the island, to leave the sky to the name.</summary>
    const float Above = 1.5f;

    /// <summary>Back row first: a blank is sea, a colon sleeps.</summary>
    static readonly string[] Map =
    [
        "   .T.::::: ",
        "  T..T..:M::",
        " ..f....r.::",
        "b.....c...t.",
        ".b.s.....T..",
        " ...s..e...y",
        "  s...e..p. ",
        "   ..f...   ",
    ];

    static Dictionary<char, string> Signs => new()
    {
        ['T'] = "Green_Tree_5", ['t'] = "Green_Tree_3", ['f'] = "Vuzozuzazed_2", ['b'] = "Bramble_1", ['s'] = "Green_Tree_2", ['M'] = "Mushroom_3",
        ['e'] = "Dragon_Crimson_0", ['c'] = "Dragon_Crimson_2_Root", ['r'] = "Dragon_Green_1_Root", ['y'] = "Dragon_Grass_1_Root", ['p'] = "Premium_1_Root",
    };

    public static void Build()
    {
        var camera = new SceneObject("Camera").Add<CameraManager>();
        var board = new SceneObject("Board").Add<Board>();
        board.LoadNewBoard(new(Name, ReadMap()), ReadMap());
        board.SceneObject.Add<LandView>();
        camera.ShowBoard(board);
        camera.Position2D += new Vector2(0, Above);
        camera.SceneObject.Add<Eye>();

        foreach (var (x, y, sign) in Squares())
            if (Signs.TryGetValue(sign, out string? template)) Put(template, ObjectTemplates.Pictures[template], new(x, y, 1, 1));
        ShowWhatMergesShow(camera.Position2D);
    }

    /// <summary>What the graphics card has drawn once behind the sky doesn't hold up the first merge.</summary>
    static void ShowWhatMergesShow(Vector2 place)
    {
        EffectRenderer.Play("ParticleRoot_MatchLow", place);
        new SceneObject("Word") { LocalPosition = new(place, 0) }.Add<WordsRenderer>(static it =>
            (it.Layer, it.Style, it.Text, it.Alpha) = (BoardLayer.Texts, new(Engine.Tokens.Small, Engine.Tokens.White, Engine.Tokens.Night), "z", .01f));
    }

    /// <summary>The first picture is painted before anybody knows how much room the window has.</summary>
    sealed class Eye : Component
    {
        protected override void OnUpdate() => CameraManager.Instance.Zoom = Zoom * MathF.Max(1, Width / Screen.Width);
    }

    static MapData ReadMap()
    {
        var map = new MapData(Map[0].Length, Map.Length);
        foreach (var (x, y, sign) in Squares())
        {
            if (sign == ' ') continue;
            map[MapTileLayerID.Ground, x, y] = new() { PrefabName = (x + y) % 2 == 0 ? "Cell_Grass_Light" : "Cell_Grass_Dark" };
            if (sign is ':' or 'M') map[MapTileLayerID.Death, x, y] = new() { DeadLevelValue = 1 };
        }
        return map;
    }

    static IEnumerable<(int X, int Y, char Sign)> Squares() =>
        Map.SelectMany((row, index) => row.Select((sign, x) => (x, Map.Length - 1 - index, sign)));

    /// <summary>Only a picture: nothing here may be found, harvested or saved.</summary>
    static void Put(string template, ObjectPicture picture, MetaCell cell)
    {
        var shown = new SceneObject(template) { LocalPosition = new(cell.Center, cell.Center.Y) };
        var sprite = BoardArt.SpriteOf(picture);
        if (MatchObjectDefinition.Definitions[template] is MonsterDefinition) shown.Add<CreaturePicture>(it => (it.Sprite, it.Breed) = (sprite, Breed.Of(template)));
        else shown.Add<ThingPicture>(it => (it.Sprite, it.Suppleness) = (sprite, .4f));
        shown.Add<ShadowRenderer>(it => (it.Width, it.Caster) = (picture.ShadowWidth, new SceneObject("Foot", shown)));
    }
}
