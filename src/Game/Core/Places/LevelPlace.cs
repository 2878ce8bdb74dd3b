namespace Corvalis.Brambleton;

/// <summary>A numbered level, which ends once it is won.</summary>
public sealed class LevelPlace : Place
{
    protected override bool Has(LevelData level) => level is { IsAHomeArea: false, IsChallenge: false, EventType: EventTypeID.NONE };

    public override void OnCreated(DrawnObject thing) => Game.CurrentLevel?.WarnSoonOfWin(thing);

    public override void OnHeld(DrawnObject thing, bool isHeld)
    {
        if (isHeld) Game.CurrentLevel?.WarnOfWin(thing);
    }

    /// <summary>A tap puts bricks into the purse, though the level may be won with them.</summary>
    protected override string? WhyToKeep(DrawnObject thing) =>
        thing.HasCategory(CategoryID.StoneBricks) && Game.CurrentLevel?.Data.LeadsToWin(thing.Definition) == true ? "SceneUI/ToLevelWin/Needed" : null;
}
