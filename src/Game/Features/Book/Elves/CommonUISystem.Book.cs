namespace Corvalis.Brambleton;

public sealed partial class CommonUISystem
{
    /// <summary>The merges that waited in the book of bramblings when the player was last told; none before the first time.</summary>
    public static int ElfBookNum { get; set; } = -1;
}
