namespace Corvalis.Brambleton;

/// <summary>A hand taps on things of which nobody would guess that a tap is all they want, until the player has done it once.</summary>
[Listens(nameof(Listen))]
public static class TapGuide
{
    const float SecondsBetweenLooks = 2;
    const int FirstDays = 3;
    const string Daylight = "UI/Guide/Daylight";

    static readonly Lesson
        Glint = new("GlintLearnt", Patience: 3, static it => IsGlint(it) && IsWaiting(it) && !LocalDB.GetFlag(Morning!.Learnt), Daylight),
        Morning = new("MorningLearnt", Patience: 8, static it => !IsGlint(it) && IsWaiting(it), Daylight),
        Wind = new("WindLearnt", Patience: 0, static it => Component_WindCarried.Has(it) && it.m_metaCell is null && LocalDB.GetDayCountAfterFirstLogin() < FirstDays);

    static Component_TapHand? _hand;
    static Lesson? _shown, _awaited;
    static double _begin, _nextLook;

    /// <summary>The preferences that say what he has learnt.</summary>
    public static IEnumerable<string> Memories => [Glint.Learnt, Morning.Learnt, Wind.Learnt];

    /// <summary>Called in each frame.</summary>
    public static void Update()
    {
        if (_hand && !(IsFree && _hand!.Target is var target && target && CanPointAt(target, _shown!))) HideHand();
        if (_hand && _shown != Wind || Clock.Time < _nextLook) return;
        _nextLook = Clock.Time + SecondsBetweenLooks;
        if (Find() is { } found && IsFree) Await(found.Lesson, found.Thing);
        else _awaited = null;
    }

    /// <summary>He has caught something that the wind carried, with the hand or without.</summary>
    public static void OnCaught() => LocalDB.SetFlag(Wind.Learnt, true);

    static bool IsFree => (Game.InAHomeArea && Game.IsAtHome || Game.InAwayLevel) && Board.Exists && GuideHand.IsWelcome && GuideHand.IsFreeFor(HandOwner.Tap);

    static (Lesson Lesson, DrawnObject Thing)? Find()
    {
        foreach (var lesson in (ReadOnlySpan<Lesson>)[Glint, Morning, Wind])
            if (Find(lesson) is var thing && thing) return (lesson, thing!);
        return null;
    }

    static DrawnObject? Find(Lesson lesson)
    {
        if (LocalDB.GetFlag(lesson.Learnt)) return null;
        foreach (var (_, things) in DrawnObject.DrawnObjectLists)
            foreach (var thing in things)
                if (thing && !thing.Dead && !thing.InFog && CanPointAt(thing, lesson)) return thing;
        return null;
    }

    static bool CanPointAt(DrawnObject thing, Lesson lesson) => lesson.IsMeant(thing) && IsClearOfButtons(thing.DrawnCenter);

    /// <summary>They stand along the edges of the screen.</summary>
    static bool IsClearOfButtons(Vector2 place)
    {
        const float Edge = 330;
        var distance = Vector2.Abs(CameraManager.Instance.Camera.ToScreen(place) - Screen.Middle);
        return distance.X < Screen.Middle.X - Edge && distance.Y < Screen.Middle.Y - Edge;
    }

    static void Await(Lesson lesson, DrawnObject thing)
    {
        if (_awaited != lesson) (_awaited, _begin) = (lesson, Clock.Time);
        if (Clock.Time < _begin + lesson.Patience || _hand && _shown == lesson) return;
        _shown = lesson;
        _hand = GuideHand.Take<Component_TapHand>(HandOwner.Tap)!;
        _hand.Target = thing;
        if (lesson.Words != "") Component_FingelGuide.Say(_hand.SceneObject, lesson.Words);
    }

    static void HideHand()
    {
        _hand!.SceneObject.Destroy();
        (_hand, _awaited) = (null, null);
    }

    static void Listen() => GameActionHandler.OnAction += static (deed, thing) =>
    {
        if (deed != GameActionTypeID.Activate || !thing) return;
        if (thing.HasCategory(CategoryID.LifeOrbs) && !UI_TutorManager.IsTutoring) LocalDB.SetFlag((IsGlint(thing) ? Glint : Morning).Learnt, true);
        LessonsOfThings.Use(thing);
    };

    static bool IsGlint(DrawnObject thing) => thing.GetPrefabName() == "Life_Essence_Root";

    /// <summary>Daylight that lies about while land sleeps.</summary>
    static bool IsWaiting(DrawnObject thing) => thing.HasCategory(CategoryID.LifeOrbs) && thing.Idle && thing.m_metaCell is not null && Board.Instance.HasDeadCells;

    /// <param name="Learnt">Preference: he has done it himself, and not because a lesson left him nothing else.</param>
    /// <param name="Patience">Seconds in which he may find out by himself.</param>
    /// <param name="Words">The term for what it is good for; empty where he sees that.</param>
    sealed record Lesson(string Learnt, float Patience, Func<DrawnObject, bool> IsMeant, string Words = "");
}

/// <summary>The hand, which goes along with what it taps on.</summary>
public sealed class Component_TapHand : Component
{
    const float Round = 1.5f, Length = .3f, Height = 46, Reach = .05f, Lift = .25f;

    readonly UIFinger _finger = new() { Alpha = 0 }; // it is seen once it knows where to point
    float _time;

    public Component_TapHand() => Kit.Pin(SceneObject, .5f, .5f, _finger);

    public DrawnObject? Target { get; set; }

    /// <summary>How often it taps at a time.</summary>
    public int Taps { get; set; } = 1;

    protected override void OnUpdate()
    {
        if (!Target) return;
        _time += Clock.FrameTime;
        float phase = _time % Round / Length, lift = phase < Taps ? MathF.Abs(MathF.Cos(phase * MathF.PI)) : 1;
        var camera = CameraManager.Instance.Camera;
        var place = Target.SceneObject.Get<Collider>()!.Bounds; // what flies is seen above its foot
        _finger.Alpha = Input.IsDown ? 0 : 1;
        _finger.Tap(camera.ToScreen(place.Center), place.Size.Y * Reach * camera.Zoom, lift * MathF.Min(Height, place.Size.Y * Lift * camera.Zoom)); // never beside what it means
    }
}
