namespace Corvalis.Brambleton;

/// <summary>The goals of the place, one below the other, and the tallies of stars and pluck, which stand beside the purse.</summary>
public sealed partial class UI_GoalContainer : Widget
{
    const int SlotCount = 3;

    readonly Column _slots;

    public UI_GoalContainer()
    {
        GoalButtons_Group = [.. Enumerable.Range(0, SlotCount).Select(static i => new GoalSlot(() => InLevel_UIEventHandler.GoalTapped(i)))];
        Hold(_slots = Kit.Column(Tokens.Gap, [.. GoalButtons_Group]));
        StarTally_Obj = Kit.Column(Tokens.Near, StarTally_Label, ElfTally_Label);
        StarTally_Label.Tapped = InLevel_UIEventHandler.StarTallyTapped;
        ElfTally_Label.Tapped = static () => UIManager.Instance.OpenUIPanel(UIPanel_GoalFogInfo_ElfPowerPanel.Path);
    }

    /// <summary>All stars that the player has won, from levels and goals. Those on the hill have a plainer picture.</summary>
    public UITally StarTally_Label { get; } = new("1f31f") { Name = "Disc_Star", IsWide = true };

    /// <summary>The pluck of all his creatures.</summary>
    public UITally ElfTally_Label { get; } = new("1f525") { Name = "Disc_ElfPower", IsWide = true };

    public Column StarTally_Obj { get; }

    protected override Vector2 Measure(float room) => _slots.Want(room);

    protected override void Arrange(Vector2 size) => Put(_slots, SKRect.Create(size.X, size.Y));
}
