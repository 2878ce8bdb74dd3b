/*
 * Looks over the board of an away level at most once a second for a living, fogless locked keyhole
 * and a key at rest, and lets a hand drag one to the other. Static fields carry keyhole, key and
 * hand from look to look. Once a keyhole found earlier turns out unlocked, a preference ends later
 * searches.
 */
namespace Corvalis.Brambleton;

/// <summary>A hand takes the first key to its keyhole, for whoever has never opened fog that way.</summary>
public static class KeyholeGuide
{
    const string Learnt = "KeyholeLearnt";
    const float SecondsBetweenLooks = 1;

    static Component_FingerMove? _hand;
    static Cell? _keyhole;
    static DrawnObject? _key;
    static double _nextLook;

    /// <summary>Called in each frame.</summary>
    public static void Update()
    {
        // Stands ahead of the one-second wait, so the hand goes in the first frame in which its
        // key is dead.
        if (_hand && !IsWanted) _hand!.SceneObject.Destroy();
        if (Clock.Time < _nextLook) return;
        _nextLook = Clock.Time + SecondsBetweenLooks;
        if (!Game.InAwayLevel || !Board.Exists || Prefs.GetInt(Learnt) == 1) return;

        // Tests the keyhole of the previous look, so it must come before the search overwrites the
        // field.
        if (_keyhole is { IsUnlocked: true }) Prefs.SetInt(Learnt, 1);
        _keyhole = Board.Instance.AllCells.Find(static cell => cell is { IsLockedKeyhole: true, Dead: false, Fogged: false });
        if (_hand || _keyhole is null) return;
        // Set before IsWanted reads it: without a key that is false, and Show isn't reached.
        _key = FindKey(_keyhole);
        if (IsWanted && !Input.IsDown && !Calm.IsEngrossed) Show(_key!, _keyhole);
    }

    /// <summary>No longer than the key lies elsewhere.</summary>
    static bool IsWanted => GuideHand.IsWelcome && _key && !_key!.Dead && _keyhole is { IsLockedKeyhole: true };

    static DrawnObject? FindKey(Cell keyhole) =>
        DrawnObject.GetDefObject(keyhole.KeyObjectDefinition!.PrefabName)?.Find(static it => it && it.Idle && !it.Dead && !it.InFog && it.m_metaCell is not null);

    static void Show(DrawnObject key, Cell keyhole)
    {
        _hand = GuideHand.Drag(HandOwner.Keyhole, key, keyhole.Center);
        if (_hand) UI_TutorCameraControl.BringIntoView([key.DrawnCenter, keyhole.Center]);
    }
}
