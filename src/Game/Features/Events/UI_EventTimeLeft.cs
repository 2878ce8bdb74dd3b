/*
 * Shows the event's countdown and, once it reaches zero, takes the points at hand, then closes the
 * UI with the way home as the callback. OnPlaceReady rearms this for each place.
 */
using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <summary>How long the event lasts. When it is over, the player goes home.</summary>
public sealed class UI_EventTimeLeft : HudFeature
{
    bool _isOver;

    public UI_EventTimeLeft() : base(HudGroup.Tallies, order: 260, HudPlace.Event) => Whole = new UICountdown(static () => Feast.Here?.SecondsLeft ?? 0);

    public override void OnPlaceReady() => (SceneObject.Active, _isOver) = (Feast.Here is { End: > 0 }, false);

    protected override void OnUpdate()
    {
        // An event without an end (End of 0) also has to be kept out here. _isOver lets the ending
        // run once, though this is asked on each update.
        if (_isOver || Game.GameState != GameStateID.InLevel || LocalDB.GetServerSecTimeNow() <= 0 || Feast.Here is not { End: > 0, SecondsLeft: 0 }) return;
        _isOver = true;
        Feast.TakePointsAtHand();
        UIManager.Instance.CloseAllUI(Game.Request_LoadHome);
    }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_EventTimeLeft EventTimeLeft { get; } = new();
}
