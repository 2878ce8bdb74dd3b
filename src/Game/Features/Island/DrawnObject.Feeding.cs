namespace Corvalis.Brambleton;

/// <summary>On the island, something that is put on a castle, a site or a mine is given to it.</summary>
public partial class DrawnObject
{
    /// <returns>Who stands on its target block and takes it.</returns>
    [NotBuilt]
    public DrawnObject? TryFeedingTargetCell() => null;

    [NotBuilt]
    public void TryFeedingTargetMateCell_PlayAnimation(DrawnObject target) { }

    /// <returns>Whether somebody on its target block has taken it.</returns>
    bool TryFeed()
    {
        var hungry = Game.InDemonIsland ? TryFeedingTargetCell() : null;
        if (hungry) TryFeedingTargetMateCell_PlayAnimation(hungry);
        return hungry;
    }

    /// <summary>The castles that it can be given to. What is a piece of a castle suits them all.</summary>
    public List<CastleObject> HungryCastles()
    {
        if (HasCategory(CategoryID.allcastle) && CastleUp.Count > 0) return [.. CastleUp.Values.Where(static castle => castle)];
        var hungry = CastleObject.CanFeedingCastleUp(this);
        return hungry ? [hungry] : [];
    }
}
