using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A card on the island's tab of the shop: a pot of tea, or a little each day for a week.</summary>
public sealed class Component_Plume_IslandMenu_Scroll_Item : UIAssembly
{
    readonly UICard _card;

    /// <param name="picture">The more tea, the larger.</param>
    public Component_Plume_IslandMenu_Scroll_Item(
        string picture, float size, string reward, Tone tone, string title, string note, UIPrice buyPrice, string left = "")
    {
        var rewardCount = Label("", Headline, White, Night);
        rewardCount.Text = reward;
        Whole = _card = new(Over(Sized(Icon(picture, size, 9), 230, 230), .84f, .86f, rewardCount), buyPrice) { Tone = tone, Note = Terms.Find(note), Left = left };
        _card.Title.Text = Terms.Find(title);
    }
}
