namespace Corvalis.Brambleton;

/// <remarks>On the first visit to the island, its bars come one after the other, each when there is something to say about it.</remarks>
public sealed partial class UIPanel_MainPanel
{
    const float GrowTime = .4f;

    /// <summary>Shows where the player finds out what the horn is for.</summary>
    public UIArrow Arrow_Orange_Bouncing => Bar_IslandPower.Arrow;

    internal static void ExplainHorns()
    {
        CommonUISystem.Instance.mainPanel.Arrow_Orange_Bouncing.SceneObject.Active = false;
        UIManager.Instance.OpenUIPanel(UIPanel_Rules_Horn.Path, UILayer.Normal, hideOpenUI: false);
    }

    public void HideDemonIslandTopUI()
    {
        foreach (var widget in (Widget[])[Bar_IslandEnergy, Bar_IslandPower, IslandWorkerUI])
        {
            Tween.Stop(widget.SceneObject, Popping);
            widget.SceneObject.Scale = Vector2.Zero;
        }
    }

    /// <summary>The first craftsman is on his way to the HUD.</summary>
    public void ShowWorkerAndEnergyUIForTutor()
    {
        const float WayOfCraftsman = .6f;

        DelayInvoke.DelayDo(() =>
        {
            Pop(Bar_IslandEnergy, isIn: true, GrowTime);
            Pop(IslandWorkerUI, isIn: true, GrowTime);
        }, WayOfCraftsman);
    }

    /// <summary>The horn that the player has just read about shows itself, and flies to its place.</summary>
    public void ShowHornFlyToUI()
    {
        const float Size = 90, FlightTime = .8f;

        var horn = Kit.Pin(SceneObject, .5f, .5f, new UIIcon(Horn, Size, 5)).SceneObject;
        horn.Scale = Vector2.Zero;
        new Sequence(horn)
            .ThenWait(.3f)
            .Then(() => Tween.Scale(horn, "Grow", GrowTime, new(2), Ease.OutBack))
            .ThenWait(.5f)
            .Then(() => Tween.Scale(horn, "Shrink", .3f, Vector2.One, Ease.InSine))
            .Then(() => Fly(horn, FlightTime))
            .ThenCall(() =>
            {
                horn.Destroy();
                Pop(Bar_IslandPower, isIn: true, GrowTime);
            })
            .Start();
    }

    Tween Fly(SceneObject horn, float seconds)
    {
        var bend = new Vector2(-200, -100);
        var end = Bar_IslandPower.Icon.Position.AsVector2();
        return Tween.Value(horn, "Fly", seconds, share => horn.LocalPosition = new(UIGlobal.Bezier(default, bend, end, share), 0), Ease.InSine);
    }
}
