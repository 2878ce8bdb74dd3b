namespace Corvalis.Brambleton;

/// <summary>What is on for a while in a place of its own, such as a feast. The button and the panel for all of that know it by this, and so does the post, which sends things there.
/// Features bring theirs along in their own folders; the game finds them by itself.</summary>
/// <param name="order">Of its card among the others.</param>
public abstract class Happening(int order)
{
    static Happening[]? s_all;

    public static Happening[] All => s_all ??= [.. OneOfEach.Of<Happening>().OrderBy(static it => it.Order)];

    int Order => order;

    /// <summary>The one that a letter is about.</summary>
    public static Happening? Of(MailCategory letter) => Array.Find(All, it => it.Letters == letter);

    /// <summary>Whether the player has come far enough for it. It may have no days just now.</summary>
    public abstract bool IsOpen { get; }

    /// <summary>Whether he goes there day by day. Then he finds the way in the same place.</summary>
    public virtual bool IsDaily => false;

    /// <summary>Whether something waits there for him: not only that it is on, which its card says.</summary>
    public virtual bool HasNews => false;

    /// <summary>A name for all that he should hear of: that it has been announced or has begun, say, or is nearly over.</summary>
    public virtual IEnumerable<string> News => [];

    /// <summary>The largest ones lend the button their sign; null for all others.</summary>
    public virtual string? Sign => null;

    /// <summary>Whether the server has said when it is.</summary>
    public virtual bool IsKnown => true;

    /// <summary>Asks the server for that.</summary>
    public virtual void Ask() { }

    public abstract RemoteItem MakeCard();

    // ---- What is sent there while he is elsewhere ----

    /// <summary>Letters that are about it.</summary>
    protected virtual MailCategory? Letters => null;

    /// <summary>What the ship is told.</summary>
    public virtual RewardFromType Cargo => RewardFromType.None;

    /// <summary>Whether somebody is there to take it.</summary>
    public virtual bool TakesCargo => true;

    /// <summary>A thing may look there as nowhere else.</summary>
    public virtual string NameOf(string thing) => thing;

    /// <summary>Keeps things for him that no ship brings.</summary>
    public virtual void Keep(IReadOnlyList<GoodsData> goods) { }

    /// <summary>What was kept.</summary>
    public virtual IEnumerable<string> Waiting => [];

    /// <summary>What was given to him in this run, and is on its way there.</summary>
    public List<FlyToShipData> Coming { get; } = [];
}
