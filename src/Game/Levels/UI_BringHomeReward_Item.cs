/*
 * One thing to take home, with its picture, name and a button for taking it. SetInfo fills it and
 * may be called again for another thing; a press marks it as taken and then tells the owner
 * through the action given at construction.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Something that may be taken home: free, or for dew.</summary>
public sealed class UI_BringHomeReward_Item : UIAssembly
{
    const float Width = 232;

    readonly UIPrize m_drawnMainIcon;
    readonly UILabel m_labelName = Label("", Small);
    readonly UIPrice buyButton;
    readonly Action _picked;

    /// <param name="picked">Called when it was taken.</param>
    public UI_BringHomeReward_Item(Action picked)
    {
        _picked = picked;
        m_drawnMainIcon = new(136);
        buyButton = new(Event_Pressed, Width - 32, 72);
        var name = new Surface(static (_, _) => { }, default, m_labelName) { Width = Width, Height = 36 };
        Whole = Column(6, m_drawnMainIcon, name, buyButton);
    }

    /// <summary>
    /// The picture's state is the only record of the pick, so SetInfo can also undo it.
    /// </summary>
    public bool IsPicked => m_drawnMainIcon.State == PrizeState.Taken;

    /// <param name="cost">In dew; 0 is free.</param>
    public void SetInfo(string prefabName, int count, int cost, bool isPicked = false)
    {
        m_drawnMainIcon.Show(prefabName, count, isPicked ? PrizeState.Taken : PrizeState.Coming);
        m_labelName.Text = MatchObjectDefinition.Definitions[prefabName]!.Name;
        // With cost 0 the button says a word; with 25 it asks for 25 of the Premium currency.
        if (cost == 0) buyButton.Say("UI/BringHome/Take", Green);
        else buyButton.Ask(CurrencyID.Premium, cost);
        buyButton.Alpha = isPicked ? 0 : 1;
    }

    void Event_Pressed()
    {
        // Set before the owner is told, since the owner reads IsPicked in that very call and would
        // otherwise miss this pick.
        m_drawnMainIcon.State = PrizeState.Taken;
        buyButton.Alpha = 0;
        _picked();
    }
}
