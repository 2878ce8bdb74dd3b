using static Corvalis.Brambleton.MatchStateID;

namespace Corvalis.Brambleton;

public partial class DrawnObject
{
    /// <summary>The fog from under which it has come, as the map tells when it is new.</summary>
    public FogGroupID BornUnder { get; internal set; }

    MatchStateID _matchState;

    public MatchStateID MatchState => _matchState;

    public MatchStateID State => _matchState;

    public bool Idle => _matchState == MatchStateID.Idle;

    public bool InTappableState => Idle;

    public bool IsDying => _matchState is Dying or Death;

    public bool IsFlyingToUI => _matchState == FlyingToUI;

    public bool IsFlyingToWorld => _matchState == FlyingToWorld;

    /// <summary>A panel takes things from the board, but not this one.</summary>
    protected bool IsLeftBehind => UIManager.DropPlace is { } panel && !panel.Wants(this);

    /// <summary>Somebody else has it in his hands, or it is no object of the game at all.</summary>
    bool IsTakenUp =>
        _matchState is BeingCarried or ReservedForMatch or ReservedByEnemy or Matching or Dying or Death
            or MatchStateID.Icon or Keyhole or DrawOnly or Sorting or DroppingFromShip;

    /// <summary>It has a place, and will be there in a moment.</summary>
    bool IsLanding => _matchState is SwoopingToCell or JumpToCell or Sorting or DroppingFromShip || m_spawnReplaceEffect;

    /// <summary>The only way to change the state. It wakes the object.</summary>
    /// <param name="delayTime">Seconds before a jump.</param>
    /// <param name="callback">Called at its end.</param>
    public void SetMatchState(MatchStateID newState, float delayTime = 0, Action? callback = null)
    {
        if (_matchState == ExChange) DetachProgressBar();
        _matchState = newState;
        WakeUp();
        if (newState == JumpToCell) Start_JumpToCell(delayTime, callback);
    }

    /// <param name="checkTutorial">Whether the lesson that runs has a say.</param>
    public bool IsInASelectableState(bool checkTutorial = true)
    {
        if (!Definition.Selectable || InFog || Dead) return false;
        if (autoMatching || autoSorting || m_spawnReplaceEffect) return false;
        if (checkTutorial && !IsAllowedByLesson())
        {
            DEBUG.Log("DrawnObject, Select, Catched!!!");
            return false;
        }
        return Idle && !IsGiftOutOfTurn;
    }

    /// <summary>Presents wait while something else is taught.</summary>
    bool IsGiftOutOfTurn => UI_TutorManager.IsTutoring && UI_TutorManager.currentTutorStep != TutorStep.Tip_TapBubble
        && (ShipRoot ? UI_TutorManager.currentTutorStep != TutorStep.Tip_ItemStore : HasCategory(CategoryID.LootOrbs) && UI_TutorManager.currentTutorStep != TutorStep.Tip_GetLevelElf2);

    public bool IsInADraggableState()
    {
        if (!Definition.Draggable || Isolated || m_spawnReplaceEffect || IsLeftBehind) return false;
        if (UI_TutorManager.IsTutoring && TouchGate.Of(UI_TutorManager.currentTutorStep) is not { LetsDrag: true } && !TouchGate.LetsPlayOn && !TouchGate.AllowsAhead(this)) return false;
        return m_metaCell is not { HasCell: true, Anchor.IsSticky: true } && IsCanDrag() && IsInASelectableState();
    }

    /// <summary>Whether the player would expect to lift it, even if it has no time for him.</summary>
    public bool LooksLiftable => Definition.Draggable && !Dead && !InFog && !Isolated;

    /// <summary>Whether its own work lets it go.</summary>
    public virtual bool IsCanDrag() => true;

    /// <summary>Whether it can still grow with what it is given.</summary>
    public virtual bool IsUpLevel => false;

    /// <param name="ignoreSellable">Asks only whether it is free.</param>
    public bool IsInASellableState(bool ignoreSellable = false)
    {
        if (!SceneObject || !m_root.Active || Game.InAnEventArea_Type2_ScorePuzzle) return false;
        if (!ignoreSellable && !Game.Place.Buys(Definition)) return false;
        return IsInAKillableState() && _matchState != Dying;
    }

    public bool IsInAKillableState() =>
        _matchState is not (BeingCarried or ReservedForMatch or Matching or Death or MatchStateID.Icon or DrawOnly or Sorting or DroppingFromShip);

    public bool BeingIsAttackable() =>
        _matchState is MatchStateID.Idle or SwoopingToCell or SwoopingToOffGridLocation or PostSwoopStillSelected;

    public bool CanSpawnObjectsRightNow() => Idle && !Dead && !InFog;

    public bool ShouldCheckForSpriteFlip() => !IsTakenUp;

    public virtual bool CanBringHome() => Definition.CanTakeHome && _matchState is not (Dying or Death or MatchStateID.Icon or DrawOnly);

    /// <summary>Whether it is still there; whoever asks for one that isn't has made a mistake.</summary>
    public bool Verify()
    {
        if (this) return true;
        EngineLog.Error(
            "Error: DrawnObject has been destroyed (gameobject is null), but something is attempting to access it with DrawnObject.Verify().");
        return false;
    }

    public bool HasSavablePosition() => _matchState is not (MatchStateID.Icon or DrawOnly);

    /// <summary>At home, some lessons let the player touch only what they are about. Between others he has to wait, but the eggs that come next he may merge by himself.</summary>
    bool IsAllowedByLesson()
    {
        if (!Game.InAHomeArea || Game.GameState != GameStateID.InLevel) return true;
        return UI_TutorManager.IsTutoring ? TouchGate.Allows(this) : !IsLessonNear || TouchGate.AllowsAhead(this);
    }

    /// <summary>Whether nothing may be touched until the next lesson has begun.</summary>
    public static bool IsLessonNear =>
        UI_TutorManager.IsPending(TutorStep.SD_MergeStep3)
        || UI_TutorManager.IsPending(TutorStep.Tip_SoulEgg2) && !UI_TutorManager.IsPending(TutorStep.Tip_SoulEgg1);
}
