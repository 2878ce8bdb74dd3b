/*
 * Taps its way through the main panel's widgets and calls look after each press. Everything runs
 * as lazy steps: each yield hands a frame back to the caller, and the game has to advance in
 * between. Go presses a button, turns the tabs of the panel on top, has Close empty the screen,
 * and goes back to the starting level if the button led away from it.
 */
using System.Collections;

namespace Corvalis.Brambleton.Desktop;

/// <summary>Opens everything that stands on the screen, one after the other, turns all its pages, and closes it again.</summary>
sealed class PlayTour(PlayHand hand, Action look)
{
    const int FramesToOpen = 60, FramesToTurn = 30, FramesToClose = 30, MostLayers = 10;

    /// <summary>Several buttons may lead to the same panel.</summary>
    readonly HashSet<Type> _turned = [];

    public IEnumerable Go()
    {
        string home = Game.CurrentLevelID;
        var shelf = CommonUISystem.Instance.mainPanel.OfferShelf;
        // The widgets are copied into a list first, as presses may change them during the walk; so
        // each is checked again before its turn.
        foreach (var button in Touchable(CommonUISystem.Instance.mainPanel))
        {
            if (!button || !button.SceneObject.Active) continue;
            for (var widget = button; widget; widget = widget.Around) UIShelf.Bring(widget);
            yield return null;
            shelf.IsOpen = TutorControl.IsIn(button, shelf);
            foreach (var step in Press(button, FramesToOpen)) yield return step;
            look();
            var panel = UIManager.GetLastShowingUI();
            // Add gives false for a type of panel met before, so its pages are skipped; without a
            // panel there are none.
            foreach (var page in panel && _turned.Add(panel.GetType()) ? panel.SceneObject.GetAll<UITab>().ToList() : [])
            {
                if (!page || !page.SceneObject.Active) continue;
                foreach (var step in Press(page, FramesToTurn)) yield return step;
                look();
            }
            foreach (var step in Close(button.Name)) yield return step;
            if (Scenes.Loaded == home || Game.CurrentLevelID == home && Game.IsPlayable) continue;
            foreach (var step in PlayRoad.GoTo(home)) yield return step;
        }
    }

    static List<Widget> Touchable(Component panel) => [.. panel.SceneObject.GetAll<Widget>().Where(static it => it.Tapped is not null)];

    IEnumerable Press(Widget widget, int framesAfter)
    {
        foreach (var step in hand.Tap(widget.PlaceOnScreen)) yield return step;
        for (int i = 0; i < framesAfter; i++) yield return null;
    }

    /// <summary>Whatever asks whether it really may go is told that it may. If it stays and asks again, it gets no answer.</summary>
    IEnumerable Close(string name)
    {
        for (int layer = 0; UIManager.HasUI; layer++)
        {
            if (layer == MostLayers) throw new PlayMistake($"{name} doesn't close.");
            // Layers 0 to 4 may tap okButton; from 5 on only Escape is struck, and at 10 the tour
            // gives up.
            var yes = layer < MostLayers / 2 && UIManager.GetLastShowingUI() is Component_Plume_ModalDialog2ButtonPlain ? Interface.Find("okButton") : null;
            if (yes) foreach (var step in Press(yes, framesAfter: 0)) yield return step;
            else Input.Strike(Key.Escape);
            for (int i = 0; i < FramesToClose; i++) yield return null;
        }
    }
}
