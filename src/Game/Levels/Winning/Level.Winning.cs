namespace Corvalis.Brambleton;

/// <remarks>The celebration of a win: what still sleeps wakes up, guests go home, stars fall, and the player takes something home.</remarks>
public sealed partial class Level
{
    const float k_win_pauseBeforeHealDeadLand = 2;

    /// <summary>Bramblings go on harvesting, so daylight may never end.</summary>
    const float MostSecondsOfSettling = 8;

    const float SecondsBetweenDeeds = .2f, SecondsBetweenGuests = .6f;

    /// <summary>However large the level is, each part of the celebration takes no longer.</summary>
    const float MostSecondsOfDeeds = 2;

    /// <summary>So much faster it goes for somebody who taps.</summary>
    const float Hurry = 5;

    const float k_win_pauseBeforeLevelCompleteBanner = 1.5f, SecondsOfBanner = .7f;
    const int k_winSpawn_minEmptyTilesToLeave = 5;

    /// <summary>So many new things are a bunch of flowers; all over the land, they look like a mistake.</summary>
    const int MostNewThings = 18;

    LevelCompleteStateID m_completedState;

    /// <summary>Set from the win on, until the level itself wakes and makes things, or the stars are counted.</summary>
    bool _isWinSettling;
    float _secondsOfSettling;

    /// <summary>How far the player has come with the goals that he hasn't reached: the celebration wakes what he has left asleep.</summary>
    (string Picture, string Count, bool IsLand)[] _missed = [];

    bool _isHurried;

    /// <summary>Where the level was won. The celebration spreads from there.</summary>
    Vector2 _heart;
    int _newThings;

    List<Cell> m_deadCells = [];
    List<DrawnObject> m_decayedObjects = [];
    List<Monster> m_summonedMonsters = Guests;
    int m_winSpawnLifeOnEmptyTilesUntilThisManyRemain;
    LootTable? m_winSpawnTable;

    /// <summary>While he buys something in a level, its win waits for him.</summary>
    public static bool isOpenPremiumShopOrAD { get; set; }

    static List<DrawnObject> DecayedObjects =>
        [.. DrawnObject.GetAllDrawnObjects().Where(static it => it && it.IsInAKillableState() && it.Definition.IsDecayObject)];

    /// <summary>The player has seen all, and taken what he wanted.</summary>
    public void BringHomeMenuDone() => m_completedState = LevelCompleteStateID.ReturnToWorldMap;

    /// <summary>Daylight of the last merges is on its way, or sinking in.</summary>
    static bool IsWaking => Board.Instance.HasDeadCells
        && (DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.LifeParticles).Count > 0 || Board.Instance.DeadCells.Exists(static cell => cell.DeathComponent!.IsWaking));

    /// <summary>Whatever happens from now on, the win is his.</summary>
    void BeginWin()
    {
        (LevelComplete, _isWinSettling) = (true, true);
        _heart = FindHeart();
        ChallengeLevelController.Deactivate();
        InLevel_UIEventHandler.HideNonLevelWinUI();
        if (MusicManager.Exists) MusicManager.AudioPlayer.FadeOut(MusicFadeAfterWin, 0, pauseAfterFade: false);
        if (DecayedObjects.Count == 0 && !Board.Instance.HasDeadCells) SetToUnsummonDelayState();
        else GoOn(LevelCompleteStateID.PauseBeforeHealDeadLand, k_win_pauseBeforeHealDeadLand);
        DelayInvoke.DelayDo(SaveWin, 0);
    }

    /// <summary>The last of what was wanted stands there, and the player gets to see it.</summary>
    Vector2 FindHeart()
    {
        var winner = DrawnObject.GetAllDrawnObjects().FindLast(it => it && !it.IsDying && it.Definition.PrefabName == Data.LevelCompletion_PrefabName);
        if (!winner) return CameraManager.Instance.Position2D;
        CameraManager.Instance.Greet(winner!);
        return winner!.Position2D;
    }

    /// <summary>A moment later, since the winning merge is still being cleared away.</summary>
    void SaveWin()
    {
        if (Game.CurrentLevel == this && Data.Saves && !Game.IsChangingScenes) QVSaveLoad.SaveLevel(this);
    }

    /// <summary>Each step waits for its time, whatever panel is open. A tap hurries them until the banner comes.</summary>
    void Update_Complete()
    {
        if (isOpenPremiumShopOrAD) return;
        _isHurried |= InputManager.InputJustPressed(KeyInputID.MainAction);
        bool isHurried = _isHurried && m_completedState <= LevelCompleteStateID.LevelWinBanner;
        bool isTime = m_stateDelay.IsUpdateDone(isHurried ? Hurry * Clock.FrameTime : Clock.FrameTime);
        switch (m_completedState)
        {
            case LevelCompleteStateID.PauseBeforeHealDeadLand:
                _secondsOfSettling += Clock.FrameTime;
                if (!isTime || IsWaking && _secondsOfSettling < MostSecondsOfSettling) break;
                EndSettling();
                m_deadCells = [.. Board.Instance.DeadCells.OrderBy(cell => Vector2.Distance(cell.Center, _heart))];
                LevelUtils.levelStats.noOfTilesHealedByAutomaticallyAtEnd = m_deadCells.Count;
                GoOn(LevelCompleteStateID.HealDeadLand, PauseFor(m_deadCells.Count));
                break;
            case LevelCompleteStateID.HealDeadLand:
                HealDeadLand(isTime);
                break;
            case LevelCompleteStateID.BringDeadThingsToLife:
                BringDeadThingsToLife(isTime);
                break;
            case LevelCompleteStateID.CreateLifeOnEmptyTiles:
                CreateLifeOnEmptyTiles(isTime);
                break;
            case LevelCompleteStateID.UnSummon:
                SendGuestsHome(isTime);
                break;
            case LevelCompleteStateID.ReturnToWorldMap:
                ReturnHomeAsWinner();
                break;
            default:
                if (isTime) Update_WinScreen();
                break;
        }
    }

    void EndSettling()
    {
        if (!_isWinSettling) return;
        _isWinSettling = false;
        _missed = [.. Data.ActiveStarGoals.Where(static goal => !goal.m_completed).Select(static goal => (goal.IconPrefabName, goal.CountLabelText.Replace(" ", ""), GoalSearch.IsAboutLand(goal)))];
    }

    void HealDeadLand(bool isTime)
    {
        if (m_deadCells.Count == 0)
        {
            m_decayedObjects = [.. DecayedObjects.OrderBy(it => Vector2.Distance(it.Position2D, _heart))];
            GoOn(LevelCompleteStateID.BringDeadThingsToLife, PauseFor(m_decayedObjects.Count));
        }
        else if (isTime)
        {
            m_stateDelay.Reset();
            var cell = TakeFirst(m_deadCells);
            if (cell.Dead) cell.DeathComponent!.InstantHeal(s_winDeadTileRestorePointsMult);
        }
    }

    void BringDeadThingsToLife(bool isTime)
    {
        if (m_decayedObjects.Count == 0)
        {
            PrepareNewLife();
            GoOn(LevelCompleteStateID.CreateLifeOnEmptyTiles, PauseFor(MostNewThings));
        }
        else if (isTime)
        {
            m_stateDelay.Reset();
            var decayed = TakeFirst(m_decayedObjects);
            if (!decayed || !decayed.IsInAKillableState() || MasterObjectMover.Instance.IsDragObject(decayed)) return;
            if (decayed.Definition.TransformOnLevelWinLootTable!.DropPrefab() is { } next)
                decayed.DestroyAndReplaceWith(MatchObjectDefinition.GetDefinition(next), wasConstructed: false);
        }
    }

    void PrepareNewLife()
    {
        int empty = Board.Instance.EmptyCells.Count;
        m_winSpawnTable = null;
        if (empty <= k_winSpawn_minEmptyTilesToLeave) return;
        m_winSpawnLifeOnEmptyTilesUntilThisManyRemain = Globals.RandomInt(k_winSpawn_minEmptyTilesToLeave, empty);
        EffectRenderer.Play("ParticleRoot_NeighborHealPulse", _heart);
        m_winSpawnTable = Globals.TryGetLoot(Globals.RandomElement(PrefabDB.kPrefabNames_DeathToLife)!);
    }

    /// <summary>Where nothing finds room any more, nobody waits for it.</summary>
    void CreateLifeOnEmptyTiles(bool isTime)
    {
        bool isWanted = m_winSpawnTable is not null && _newThings < MostNewThings && Board.Instance.EmptyCells.Count > m_winSpawnLifeOnEmptyTilesUntilThisManyRemain;
        if (isWanted && !isTime) return;
        m_stateDelay.Reset();
        var made = isWanted && m_winSpawnTable!.DropPrefab() is { } name
            ? DrawnObject.CreateInFreeCell(name, "ParticleRoot_SpawnLife", allowLootOrb: false, searchCenter: _heart)
            : null;
        if (!made) SetToUnsummonDelayState();
        else SingHigher(made, 1 + _newThings++ / 2);
    }

    /// <summary>Each pair of new things has a note of its own.</summary>
    static void SingHigher(DrawnObject made, int note)
    {
        if (!AudioManager.Exists) return;
        var audio = AudioManager.Instance;
        audio.PlayAt_ItemLevelBased(audio.SFX_Bundle_Match3_Object, BundlePlayTypeID.BasedOnItemLevel, made.DrawnObjectPosition2D, note);
    }

    void SetToUnsummonDelayState()
    {
        m_summonedMonsters = Guests;
        GoOn(LevelCompleteStateID.UnSummon, SecondsBetweenGuests);
    }

    void SendGuestsHome(bool isTime)
    {
        if (m_summonedMonsters.Count == 0) GoOn(LevelCompleteStateID.LevelWinBanner, k_win_pauseBeforeLevelCompleteBanner);
        else if (isTime)
        {
            m_stateDelay.Reset();
            var guest = TakeFirst(m_summonedMonsters);
            if (guest) OwnedMonsterManager.UnSummon(guest);
        }
    }

    static float PauseFor(int deeds) => Math.Min(SecondsBetweenDeeds, MostSecondsOfDeeds / Math.Max(1, deeds));

    void GoOn(LevelCompleteStateID next, float seconds) => (m_completedState, m_stateDelay) = (next, new(seconds));

    static T TakeFirst<T>(List<T> waiting)
    {
        var first = waiting[0];
        waiting.RemoveAt(0);
        return first;
    }
}
