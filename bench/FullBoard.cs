namespace Corvalis.Brambleton.Bench;

/// <summary>A board of 1,600 cells with 500 objects and 40 creatures.</summary>
static class FullBoard
{
    const int Side = 40;
    const int Things = 500;
    const int Creatures = 40;
    const int SettlingFrames = 300;

    /// <summary>Puts each kind there is beside the next, so that nothing merges.</summary>
    public static void Open()
    {
        var map = new MapData(Side, Side);
        Game.Open(Consts.LEVEL_HOME); // so everything is read
        string[] creatures = [.. MatchObjectDefinition.Definitions.Values.OfType<MonsterDefinition>().Select(it => it.PrefabName)];
        string[] things = [.. MatchObjectDefinition.Definitions.Values.Where(IsPlain).Select(it => it.PrefabName).Except(creatures)];
        for (int i = 0; i < Side * Side; i++)
        {
            var (x, y) = (i % Side, i / Side);
            map[MapTileLayerID.Ground, x, y] = new() { PrefabName = (x + y) % 2 == 0 ? "Cell_Grass_Light" : "Cell_Grass_Dark" };
            if (i % 3 != 0 || i / 3 >= Things + Creatures) continue;
            string[] kinds = i / 3 % 13 == 0 && i / 39 < Creatures ? creatures : things;
            map[MapTileLayerID.Entities, x, y] = new() { PrefabName = kinds[i / 3 % kinds.Length] };
        }
        Level.Open(new(Consts.LEVEL_HOME, map));
        for (int i = 0; i < SettlingFrames; i++) FrameLoop.Step();
    }

    /// <summary>Sites and glass cases are nothing without what is in them.</summary>
    static bool IsPlain(MatchObjectDefinition it) => it is { WidthInTiles: 1, HeightInTiles: 1 }
        && !it.PrefabName.StartsWith("BuildSite", StringComparison.Ordinal) && !it.Categories.Contains(CategoryID.Dupe);
}
