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

    /// <summary>A tap puts bricks into the purse, and trades other things, though the level may be won with them.</summary>
    protected override string? WhyToKeep(DrawnObject thing) =>
        Game.CurrentLevel?.Data.LeadsToWin(thing.Definition) != true ? null
        : thing.HasCategory(CategoryID.StoneBricks) ? "SceneUI/ToLevelWin/Needed"
        : thing.Definition is { ConfirmOnTap: true, TapBehavior.DieOnTap: true } ? "SceneUI/ToLevelWin/Keep" : null;
}
