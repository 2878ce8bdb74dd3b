/*
 * Answers taps with something to see: a camera ride with fireworks, a shake, a dialog, a flying
 * number, or only a line in the log. No handler here credits anything, and CustomCall_PointsTapped
 * is the only one that uses up its object.
 */
namespace Corvalis.Brambleton;

/// <remarks>Taps that are mostly to be seen.</remarks>
public sealed partial class Component_OnTapBehavior
{
    /// <summary>Somebody great hatches: everybody looks, and two fireworks rise.</summary>
    public void CustomCall_MysteryEggTapped()
    {
        const float CloseUp = 2.5f, SecondsUntilFireworks = 1;
        OrrinTween.ShakeCamera_VerticalImpact();
        Sounds.Play(static it => it.SFX_LevelComplete_5);
        // The cinematic below starts from the camera's position, so the camera is sent to the
        // owner first.
        CameraManager.Instance.CenterAt(m_owner.DrawnObjectPosition2D);
        var cinematics = InLevel_UIEventHandler.Instance.QVCinematicController;
        // Only a cinematic that was started here is ended here; when the start is refused, one
        // that may be running is left alone.
        if (cinematics.TryStartCinematic(CameraManager.Instance.Position2D, zoom: CloseUp)) cinematics.EndCinematic(delay: 1.5f);
        // The fireworks are due at 1, before the delay of 1.5 for the cinematic's end is over. If
        // the scene changes first, they are dropped.
        Globals.WaitThenDo(SecondsUntilFireworks, static () => Globals.PlayFireworks(2), abortIfSceneChanges: true);
        OrrinTween.ShakeCamera_VerticalImpact();
    }

    public void CustomCall_ShakeCamera() => OrrinTween.ShakeCamera();

    public void CustomCall_LevelNumPackage() =>
        DEBUG.Log($">>>>>>>>>>>>>>>>>>>>>>>>>>>>>>> CustomCall_LevelNumPackage open : {m_owner.GetPrefabName()}");

    public void CustomCall_ScorePuzzle_Generator() => EngineLog.Error("Competition events are deprecated!");

    /// <summary>Tells why he sees a stand-in. Pictures don't come from afar here.</summary>
    public void CustomCall_TapTemporaryObject() => UIManager.Instance.OpenUIPanel(ModalGeneric1ButtonDefinition.Presets.Simple1Button(
        ScriptLocalization.Get("Dialogs/Missing_Art_Title"), ScriptLocalization.Get("Dialogs/Missing_Art_Offline_Desc"),
        Terms.Find("Script/Button_Okay"), obscureScreen: false, m_owner.Definition, showSpinningRaysForFocalObject: false, modalClosedCallback: null));

    /// <summary>Only a number flies up.</summary>
    public void CustomCall_PointsTapped()
    {
        // The cast drops a fraction, so a Strength of 7.9 shows as +7.
        int points = (int)m_owner.Strength;
        m_owner.Deselect();
        m_owner.TrySetToSetToDying(DeathReasonID.Tapped);
        Flasher.FlashWhite(m_owner);
        FloatingText.CreateBonusPointsText($"+{points}", points, FloatingTextManager.ChainTextPrefabs[0], m_owner.DrawnObjectPosition2D, m_owner.Definition.ItemLevel);
    }
}
