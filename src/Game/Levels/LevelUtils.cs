namespace Corvalis.Brambleton;

public static class LevelUtils
{
    public static LevelStats levelStats = new();
}
