namespace Corvalis.Brambleton;

/// <summary>What a feature adds to the prizes of a won level, and keeps in a place of its own. The game finds it by itself.</summary>
public abstract class ExtraPrize
{
    static ExtraPrize[]? s_all;

    /// <summary>The one that is given these days.</summary>
    public static ExtraPrize? Current => Array.Find(s_all ??= [.. OneOfEach.Of<ExtraPrize>()], static prize => prize.IsOn);

    protected abstract bool IsOn { get; }

    /// <summary>Why one has to stay behind, and what helps.</summary>
    public string WhyNoRoom => Terms.Find(CanMakeRoom ? "UI/Level/OneIsReady" : "UI/Level/NoRoom");

    /// <summary>Whether he can take another one with him.</summary>
    public abstract bool HasRoom { get; }

    /// <summary>Whether there would be room if he took out what waits for him.</summary>
    public abstract bool CanMakeRoom { get; }

    /// <summary>Whether he has begun to unpack one, and needn't be told any more.</summary>
    public abstract bool IsKnown { get; }

    /// <returns>Null if the level has none.</returns>
    public abstract MatchObjectDefinition? Find(LevelData level, bool isBig);

    /// <summary>Without room, it waits until there is some. Whoever calls saves.</summary>
    public abstract void Take(MatchObjectDefinition prize);

    /// <summary>Leads to those that he has.</summary>
    public abstract void ShowOthers();

    /// <summary>He sees what he can take, and where this would go.</summary>
    public virtual void OnOffered() { }
}
