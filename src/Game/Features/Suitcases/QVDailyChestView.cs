/*
 * Hangs a progress bar on the doorstep, lays a picture of the daily box there while one is due,
 * and handles the tap that claims it. OnStarted attaches the bar, whose update calls UpdateMeter;
 * this asks QVDailyChestsManager about once a second and adds or removes the picture. A tap on the
 * bar goes to the doorstep itself. CustomCall_OnDailyChestPlinthTapped then lets the manager
 * decide whether a box is given, and creates the real thing from the callback.
 */
namespace Corvalis.Brambleton;

/// <summary>Shows on the doorstep whether today's box is there, and when the next one comes.</summary>
public sealed class QVDailyChestView : Component, IDragPart, ICaller
{
    const float ChestSize = .62f, SizeOfInvitation = 1.1f;

    /// <summary>Units below its upper edge: what stands behind it can be seen.</summary>
    const float OnTheDoor = -.5f;

    DrawnObject _doorstep = null!;
    SceneObject? Chest;
    double _nextLook;

    public bool StandsFast => true;

    Vector2? ICaller.Room => Callers.Doorstep;

    protected override void OnStarted()
    {
        _doorstep = SceneObject.Get<DrawnObject>()!;
        // Without the bar UpdateMeter is not called, so an icon or a friend's doorstep shows no
        // box either.
        if (_doorstep.IsIcon || Game.GameState == GameStateID.InFriendCamp) return;
        _doorstep.AttachProgressBar("WorldUI_Slider_AlarmBonus", OnTheDoor).CallOnUpdate(UpdateMeter).CallOnTap(_doorstep.Tapped);
    }

    void UpdateMeter(Component_ProgressMeter meter)
    {
        if (Clock.RealTime < _nextLook) return;
        _nextLook = Clock.RealTime + 1;
        bool isDue = QVDailyChestsManager.IsDailyChestUnlocked;
        CommonUISystem.Instance.mainPanel.Hint_DailyChest.BindObject(_doorstep.Position2D);
        // With 5 hours 45 minutes of 23 hours left this is 0.75. The floor is for a clock set
        // back, where more than the whole interval remains.
        meter.Value = Math.Max(0, QVDailyChestsManager.GetFractionOfTimeLeft());
        meter.Text = isDue ? $"{Terms.Find("Script/Chest_Room_Collect")} ({Terms.Say("Suitcase/Number", QVDailyChestsManager.GetTotalChestsCollected() + 1)})"
            : Terms.Say("Script/Event_Camp_Side_Button_Before", UIGlobal.GetFormatTime((long)QVDailyChestsManager.GetTimeUntilDailyChestUnlocked().TotalSeconds));
        meter.SceneObject.Scale = new(isDue ? SizeOfInvitation : 1);
        meter.IsTouchable = isDue;
        // Nothing to do while picture and state agree. Destroy does not clear the field, so the
        // test relies on a destroyed object counting as false. If Lay found no sprite, it is tried
        // again at the next look.
        if (isDue == (Chest is var chest && chest)) return;
        if (isDue) Chest = Lay(QVDailyChestsManager.GetIdOfNextDailyChest());
        else if (chest) chest.Destroy();
    }

    /// <summary>In front of the door.</summary>
    SceneObject? Lay(string prefabName)
    {
        if (PrefabDB.GetSpriteFromPrefab(prefabName) is not { } sprite) return null;
        var box = _doorstep.Renderer.Sprite.Box;
        // The longer side decides, so tall and wide boxes both fit. On a doorstep 2 wide, a sprite
        // of 1 by 4 is scaled by 0.31 and stands 1.24 high, which is 62% of the width.
        float scale = ChestSize * box.Width / Math.Max(sprite.Box.Width, sprite.Box.Height);
        var made = new SceneObject("Chest", SceneObject) { LocalPosition = new(box.MidX - box.Width * .2f, 0, -.01f), Scale = new(scale) };
        made.Add<ThingPicture>(it => (it.Sprite, it.Look) = (sprite, _doorstep.Renderer.Look));
        if (QVDailyChestsManager.IsShowLight()) EffectRenderer.Play("ParticleRoot_ShopBuyImpact", _doorstep.Position2D);
        return made;
    }
}

public sealed partial class Component_OnTapBehavior
{
    /// <summary>Takes in what somebody has left there.</summary>
    public void CustomCall_OnDailyChestPlinthTapped() => m_tapBehaviorSuccess = QVDailyChestsManager.TryClaimChest(chest =>
    {
        var box = DrawnObject.CreateAtPointAndSwoopToFreeCell(chest, m_owner.DrawnObjectPosition2D, particles: "ParticleRoot_ShopBuyImpact", shakeCameraVerticalImpact: true);
        Feature.Tell(static it => it.OnDoorstep());
        // The features have been told by now; what follows needs the box as its place.
        if (!box) return;
        FloatingText.CreateInfoText(Terms.Say("HUD/Gain", MatchObjectDefinition.GetDefinition(chest)?.Name), InfoTextColorID.Green, box, TextAppearLocationID.Below); // over the door it says when the next one comes
        Sounds.Play(static it => it.SFX_Moon_GachaHit);
        CameraManager.Instance.Greet(box);
    });
}
