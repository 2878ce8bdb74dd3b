namespace Corvalis.Brambleton;

/// <summary>The way to all that the player has found.</summary>
public sealed class UI_Discovery_new_Btn : HudFeature
{
    const float Width = 120;

    readonly UIHudButton _button;

    public UI_Discovery_new_Btn() : base(HudGroup.Shelves, order: 150) =>
        Whole = _button = new UIHudButton("1f4d6", "HUD/Book", Event_BtnClicked, Width);

    /// <summary>None before there is a HUD.</summary>
    public static UI_Discovery_new_Btn? Current => CommonUISystem.Exists ? CommonUISystem.Instance.mainPanel.DiscoveryNewBtn : null;

    /// <summary>Whether it knows if it belongs to this place.</summary>
    public bool hasCheckStaus { get; private set; }

    /// <summary>The fog may lift before the lesson, and then it comes at once.</summary>
    public override bool ComesWithRules => true;

    /// <summary>Newcomers have enough to look at.</summary>
    public override bool IsDue => Game.InDemonIsland
        ? !UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland_Task1)
        : (Game.InAHomeArea || Game.InAnEventArea) && (!Board.Instance.GetFogArea(FogGroupID.E) || !UI_TutorManager.IsPending(TutorStep.Tip_Discovery));

    /// <summary>Counts what waits to be looked up.</summary>
    public static void Refresh()
    {
        var button = Current;
        if (button) button.RefreshDiscoveryPipCount();
    }

    public override void OnPlaceReady() => CheckStatus();

    public void CheckStatus()
    {
        SceneObject.Active = IsDue;
        if (SceneObject.Active) RefreshDiscoveryPipCount();
        hasCheckStaus = true;
    }

    /// <summary>Levels fill the book of home, but show no count.</summary>
    public void RefreshDiscoveryPipCount()
    {
        if (Game.InDemonIsland) _button.News = DiscoveryBook.Island.News.Count();
        else if (Game.InAHomeArea || Game.InAnEventArea) _button.News = DiscoveryBook.OfThisPlace.News.Count();
    }

    public void Event_BtnClicked() => UIManager.Instance.OpenUIPanel(
        Game.InAnEventArea ? new DiscoveryMenuNewEventDefinition(null)
        : Game.InDemonIsland ? new DiscoveryMenuNewIslandDefinition(null)
        : new DiscoveryMenuNewDefinition(null));

    /// <summary>Something new has flown into it. The HUD may be hidden in that moment, and several may come at once.</summary>
    public void Swallow() => OrrinTween.PunchScale(_button.SceneObject, nameof(Swallow), .45f, .5f);
}

public sealed partial class UIPanel_MainPanel
{
    public UI_Discovery_new_Btn DiscoveryNewBtn { get; } = new();
}
