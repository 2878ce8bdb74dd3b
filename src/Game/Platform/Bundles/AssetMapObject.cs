namespace Corvalis.Module.Services.AssetBundles;

/// <summary>A catalogue of bundles, as it lies on the server. Its members are called as they are there.</summary>
/// <param name="version">Names the server's folder that has them.</param>
public sealed record AssetMapObject(long version, AssetMapBundle[] bundles)
{
    public AssetMapBundle? Find(string name) => Array.Find(bundles, it => it.name == name);
}

/// <param name="crc">Of the whole file.</param>
/// <param name="assets">What it holds: paths below the resources folder.</param>
/// <param name="deps">Bundles without which it is of no use.</param>
public sealed record AssetMapBundle(string name, uint version, uint crc, long bytes, string[] assets, string[] deps);
