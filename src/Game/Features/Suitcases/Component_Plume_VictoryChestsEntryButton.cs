/*
 * Puts a button on the HUD that opens the suitcase room, shows the time left and counts the
 * suitcases that wait for a tap. ShowChestHUD decides whether it is visible and sets its depth and
 * taps; ShowChestHUDTween then slides it, and TweenFinished puts it back in its place. While it is
 * updated, UpdateStatus refreshes the figures about once a second. Both static methods work on the
 * main panel's button, so an instance held by another panel is left alone by them.
 */
namespace Corvalis.Brambleton;

/// <summary>Leads to the suitcases that won levels have brought, and says how they stand.</summary>
public sealed class Component_Plume_VictoryChestsEntryButton : HudFeature
{
    const string Sliding = "Slide";
    const float Width = 120;

    readonly UIHudButton _button;
    double _nextLook;
    bool wasJustUnlocking;

    /// <summary>Its place, while it slides.</summary>
    Vector3? victoryBtnPosition;

    public Component_Plume_VictoryChestsEntryButton() : base(HudGroup.Shelves, order: 30) =>
        Whole = _button = new UIHudButton("1f9f3", "HUD/Suitcases", Event_Pressed, Width);

    static bool IsThere => VictoryChestManager.FeatureIsActive && LevelDataManager.LevelData.ContainsKey(Consts.LEVEL_Grasslands_2)
        && LevelDataManager.UnlockedBoxRewardsYet();

    public static void ShowChestHUD(bool shouldShowInLevel, bool showFront, bool enableButton)
    {
        var hud = CommonUISystem.Instance.mainPanel;
        // Inside an away level it stays hidden unless the caller asks for it; at home IsThere
        // alone decides.
        bool isShown = IsThere && (shouldShowInLevel || !Game.InAwayLevel);
        hud.victoryChestsInventory.SceneObject.Active = isShown;
        if (isShown) hud.SetVictoryChestDepth(showFront, enableButton);
    }

    /// <summary>It slides to its place from above, or away.</summary>
    /// <param name="TweenStyle">1 to come, 0 to go.</param>
    public static void ShowChestHUDTween(int TweenStyle)
    {
        const float Way = .2f, SecondsToCome = 3.8f, SecondsToGo = 1;

        if (!IsThere || TweenStyle is not (0 or 1)) return;
        var entry = CommonUISystem.Instance.mainPanel.victoryChestsInventory;
        if (!entry)
        {
            EngineLog.Error("The way to the suitcases is missing on the HUD.");
            return;
        }
        var button = entry._button.SceneObject;
        Tween.Stop(button, Sliding);
        // A slide that breaks in on another takes the stored place, because the current position
        // would be somewhere on the way. With a screen 1000 high, the button comes from 200 above
        // its place and goes to 200 below it.
        var (place, above) = (entry.victoryBtnPosition ?? button.LocalPosition, new Vector3(0, Way * Screen.Size.Y, 0));
        entry.victoryBtnPosition = place;
        button.LocalPosition = TweenStyle == 1 ? place + above : place;
        Tween.Move(button, Sliding, TweenStyle == 1 ? SecondsToCome : SecondsToGo, TweenStyle == 1 ? place : place - above).Done = entry.TweenFinished;
    }

    public override void OnPlaceReady() => ShowChestHUD(shouldShowInLevel: false, showFront: false, enableButton: true);

    /// <summary>Hides itself again where it has nothing to do.</summary>
    public bool CheckActiveState()
    {
        if (!IsThere) SceneObject.Active = false;
        return IsThere;
    }

    protected override void OnUpdate()
    {
        if (Clock.RealTime < _nextLook) return;
        _nextLook = Clock.RealTime + 1;
        UpdateStatus();
    }

    static void Event_Pressed() => UIManager.Instance.OpenUIPanel(Component_Plume_ModalVictoryChestRoom.Path, UILayer.PopupNear, hideOpenUI: false);

    void TweenFinished()
    {
        // After going, the button lies off its place, so it is set back before the stored place is
        // dropped; the next slide then starts from a true position.
        _button.SceneObject.LocalPosition = victoryBtnPosition!.Value;
        victoryBtnPosition = null;
        // This holds for coming too: in an away level the button vanishes again once it has
        // arrived.
        if (Game.InAwayLevel) SceneObject.Active = false;
    }

    /// <summary>Counts what waits for a tap. Of those that are locked, one can be begun.</summary>
    void UpdateStatus()
    {
        var unlocking = VictoryChestManager.GetChestCurrentlyUnlocking();
        _button.TimeLeft = unlocking is null ? "" : UIGlobal.GetFormatTime(unlocking.TimeToUnlockInSeconds);
        var suitcases = VictoryChestManager.chestsInventory;
        bool canBegin = unlocking is null && suitcases.Any(static it => it.GetState() == VictoryChestState.Locked);
        // Two ready and three locked ones give 3 while none is unlocking, as the locked ones add
        // just one together; with one unlocking they give 2.
        _button.News = suitcases.Count(static it => it.GetState() == VictoryChestState.Ready) + (canBegin ? 1 : 0);
        // Compares with the look before, so the sound comes once, when the running one is gone,
        // and not at the first look.
        if (wasJustUnlocking && unlocking is null) Sounds.Play(static it => it.SFX_VictoryChest_TimerHitsZero);
        wasJustUnlocking = unlocking is not null;
    }
}

public sealed partial class UIPanel_MainPanel
{
    public Component_Plume_VictoryChestsEntryButton victoryChestsInventory { get; } = new();

    /// <param name="enableBtn">Whether the chests can be opened meanwhile.</param>
    public void SetVictoryChestDepth(bool showFront, bool enableBtn)
    {
        Raise(victoryChestsInventory, showFront);
        victoryChestsInventory.SceneObject.TakesTaps = enableBtn;
    }
}
