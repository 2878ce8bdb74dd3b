/*
 * Shows how much money the player has left while the last showing panel holds a price in money.
 * BuildMoney has to run first; ShowMoney then counts its calls and searches the panel only on
 * every fifteenth, so the label can lag behind a panel that has just opened or closed.
 */
using System.Diagnostics.CodeAnalysis;
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <remarks>Beside prices in money stands how much of it the player has, if the store knows.</remarks>
public sealed partial class UIPanel_MainPanel
{
    readonly UILabel _money = Label("", Lead, White);
    Surface _moneyGlass;
    int _framesOfMoney;

    [MemberNotNull(nameof(_moneyGlass))]
    void BuildMoney()
    {
        const float BelowWindows = 10;

        _moneyGlass = new(static (canvas, place) => canvas.Glass(place, place.Height / 2), new(26, 10, 26, 10), _money);
        Pin(1, 1, _moneyGlass, BelowWindows);
        _moneyGlass.SceneObject.Active = false;
    }

    void ShowMoney()
    {
        const int FramesUntilNextLook = 15;

        if (++_framesOfMoney % FramesUntilNextLook != 0) return;
        var panel = UIManager.GetLastShowingUI();
        // An empty text stands for no panel, no money price or no known balance alike, and hides
        // the glass below.
        string left = panel && panel.SceneObject.GetAll<UIPrice>().Any(static price => price.IsMoney) ? VantorSdk.MoneyLeft : "";
        _moneyGlass.SceneObject.Active = left != "";
        _moneyGlass.SceneObject.Depth = OverPanel;
        _money.Text = left;
    }
}
