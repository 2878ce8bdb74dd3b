namespace Corvalis.Brambleton;

/// <summary>Whoever brings new things to today's shelf. His feature brings this along, and the game finds it by itself; without him there is no such shelf.</summary>
public abstract class ShelfSupplier
{
    static ShelfSupplier[]? s_all;

    public static ShelfSupplier? Current => Array.Find(s_all ??= [.. OneOfEach.Of<ShelfSupplier>()], static it => it.IsHere);

    protected abstract bool IsHere { get; }

    /// <summary>Until he comes again.</summary>
    public abstract TimeSpan TimeLeft { get; }

    /// <summary>The player has waited for it.</summary>
    public abstract void Renew();
}
