namespace Corvalis.Brambleton;

/// <summary>A way from the map of the hill to another place. Features bring theirs along in their own folders.</summary>
public abstract class MapWay(string picture, string name)
{
    public static IEnumerable<MapWay> All => OneOfEach.Of<MapWay>();

    public virtual string Picture => picture;

    /// <summary>The term of one word.</summary>
    public string Name => name;

    public virtual bool IsThere => true;

    public abstract void Go();
}
