/*
 * Builds the frame around the hill map and keeps its counters and buttons up to date. The
 * constructor pins everything in place once, and UpdateUI later fills in the star counts and
 * decides which buttons are seen. WorldMapManager speaks through Guide and calls MakeRoom when its
 * level panel opens or closes, while taps on the guide and the home stars go back to that manager.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>What stands around the map of the hill: the stars, and the ways to other places.</summary>
public sealed class WorldMap_UIEventHandler : Singleton<WorldMap_UIEventHandler>
{
    const float WaySize = 148, SmallWay = 116;

    readonly UITally Label_StarCount = new("2b50", 190, 64);
    readonly UIButton _homeStars;
    readonly UIButton RateButtonObj;

    /// <summary>What stands at the right, where levels are told about.</summary>
    readonly SceneObject _beyond;

    public WorldMap_UIEventHandler()
    {
        Label_StarCount.Tapped = Event_StarCountPressed;
        Pin(SceneObject, 0, 0, Row(Gap, Label_StarCount, RateButtonObj = Round(Paper, Icon("1f49b", 42, 3), RateButtonClicked, 64)));
        Pin(SceneObject, 0, .17f, Guide = new(OnZezoHudTap));
        // The close button and the ways hang under _beyond, so switching that one object hides
        // them together.
        Pin(_beyond = new("Beyond", SceneObject), 1, 0, Round(Red, Sign.Cross, static () => Close(), 88));
        _homeStars = Button(Paper, "", static () => WorldMapManager.Instance.TellOfHome(), icon: "2b50", height: 64);
        Pin(SceneObject, 0, 1, Row(Near, new UIHudButton("26fa", "HUD/Camp", CampButtonClicked, WaySize), _homeStars));
        // IsThere is asked only here, so a way that opens later is missing until this object is
        // built anew. A single way gets the size 148, two or more get 116 each.
        MapWay[] ways = [.. MapWay.All.Where(static way => way.IsThere)];
        Pin(_beyond, 1, 1, Column(Far, [.. ways.Select(way => new UIHudButton(way.Picture, way.Name, way.Go, ways.Length > 1 ? SmallWay : WaySize))])); // one above the other, they lie beside the hill
    }

    public QVZezoHud Guide { get; }

    /// <summary>
    /// Until this has run, the home stars have no text. They stay hidden at a count of 0.
    /// </summary>
    public void UpdateUI()
    {
        Label_StarCount.Text = $"{LevelDataManager.TotalStarsEarned}/{LevelDataManager.TotalStarsPossible}";
        _homeStars.Text = $"{LevelDataManager.TotalHomeStarsEarned}";
        _homeStars.SceneObject.Active = LevelDataManager.TotalHomeStarsEarned > 0;
        RateButtonObj.SceneObject.Active = RatingPrompt.IsPutOff;
    }

    /// <summary>
    /// The manager calls this only when the panel's state changes, not in each update.
    /// </summary>
    public void MakeRoom(bool isTold) => _beyond.Active = !isTold;

    public void HideRateButton() => RateButtonObj.SceneObject.Active = false;

    /// <summary>
    /// A tap works as a switch: it hides a bubble that is open, else it asks the manager for a new
    /// one.
    /// </summary>
    void OnZezoHudTap()
    {
        Guide.SetExpression(QVZezoHud.Expression.Happy);
        if (Guide.IsSpeaking) Guide.HideGenericBubble();
        else WorldMapManager.Instance.ShowZezoQuestBubble();
    }

    static void Close() => UIManager.Instance.CloseUIPanel(UIManager.GetUIByPrefabName(UIPanel_WorldMap.Path));

    static void RateButtonClicked() => RatingPrompt.Show();

    /// <summary>The map is opened at home.</summary>
    static void CampButtonClicked() => UIManager.Instance.CloseAllUI();

    /// <summary>
    /// The map stays open beneath the dialog, because hideOpenUI is false.
    /// </summary>
    static void Event_StarCountPressed()
    {
        UIManager.Instance.OpenUIPanel(ModalGeneric1ButtonDefinition.Presets.Simple1Button(
            Terms.Find("Script/Dialog_LevelStarsEarned_Title"),
            Terms.Say("Script/Dialog_LevelStarsEarned_Body", LevelDataManager.TotalStarsEarned, LevelDataManager.TotalStarsPossible)), hideOpenUI: false);
    }
}
