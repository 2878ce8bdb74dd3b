using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <summary>A piece of clothing, or a whole suit: worn, to be had, or for later.</summary>
public sealed class UI_ChangeClothesItem : UIAssembly
{
    /// <param name="below">What a suit consists of.</param>
    /// <param name="state">At the right end: a tick, a sign, a price.</param>
    public UI_ChangeClothesItem(string picture, string name, Widget? state = null, Widget? below = null)
    {
        var entry = new UIEntry(new UISlot(picture, 92), below, state);
        entry.Title.Text = Terms.Find(name);
        Whole = entry;
    }
}
