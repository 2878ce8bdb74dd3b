namespace Corvalis.Brambleton;

/// <summary>What a craftsman does at a thing of the island. It ends at a date, whether the game runs or not, and what it brings comes as soon as somebody is there.</summary>
public sealed class IslandJob : Component
{
    /// <summary>So long the clock takes to run to an end that has come nearer.</summary>
    const float SecondsOfRush = 2;

    /// <summary>Nobody could read a clock that runs no longer.</summary>
    const int TooShortForAClock = 3;

    const string Struck = "Struck";

    Action _done = null!;
    int _length;
    Component_ClockTimer? _clock;
    Worker? _craftsman;
    WorkerObject? _helper;
    double _rushedUntil;
    int _leftBeforeRush;

    public Workplace Place { get; private set; } = null!;

    public JobKind Kind { get; private set; } = null!;

    public TimeStamp End { get; private set; } = null!;

    /// <summary>A device whose clock was set back would let the player wait for days.</summary>
    public int SecondsLeft
    {
        get
        {
            if (End.SecondsLeft > _length) MoveEnd(_length);
            return Math.Max(0, End.SecondsLeft);
        }
    }

    /// <summary>In dew; the last seconds are free.</summary>
    public int Price => UIUtils.GetSkipTimeCrystal(SecondsLeft);

    /// <summary>Somebody helps just now. She does it in two seconds, however long the job is.</summary>
    public bool HasHelper => _helper;

    public bool HasCraftsman => _craftsman is not null;

    bool IsRushing => Clock.Time < _rushedUntil;

    /// <param name="length">Seconds from its beginning to its end.</param>
    /// <param name="craftsman">None where somebody else does the work.</param>
    public static IslandJob Begin(Workplace place, JobKind kind, TimeStamp end, int length, Worker? craftsman, Action done)
    {
        var job = new SceneObject(nameof(IslandJob), place.m_root).Add<IslandJob>(it =>
            (it.Place, it.Kind, it.End, it._length, it._craftsman, it._done) = (place, kind, end, length, craftsman, done));
        if (kind.IsLong && length > TooShortForAClock) job._clock = Component_ClockTimer.Create(place, job);
        if (craftsman is not null) Beaver.Create(job.SceneObject, place);
        place.Renderer.Play(Struck, Beaver.Struck);
        if (kind.Glints) Component_Blink.Begin(job);
        return job;
    }

    /// <summary>A tap on the place: whoever has nearly waited long enough needs to wait no longer.</summary>
    public void Tapped()
    {
        if (!Kind.IsLong) return;
        if (Price == 0) FreeSkipTimeToFinish();
        else UIManager.Instance.OpenUIPanel(new UIPanelData_JumpTimePopup(this), UILayer.Normal);
    }

    /// <summary>Brings its end nearer. The clock shows how.</summary>
    public void Hurry(int secondsLeft, WorkerObject? helper = null)
    {
        (_leftBeforeRush, _rushedUntil) = (SecondsLeft, Clock.Time + SecondsOfRush);
        if (helper) _helper = helper;
        MoveEnd(Math.Max(0, secondsLeft));
        if (_clock) _clock.SetVeryFastEffect();
        Game.SaveLevelOrCamp();
    }

    /// <summary>Ends it at once, for nothing.</summary>
    public void FreeSkipTimeToFinish()
    {
        if (Price == 0 && !IsRushing) Finish();
    }

    /// <returns>False if the player can't pay for it. He has been told so.</returns>
    public bool SkipTimeToFinish()
    {
        int price = Price;
        if (price == 0) Finish();
        else if (!Currencies.CanAffordOrTip(CurrencyID.Premium, price, useInfoText: true)) return false;
        else Deal.Buy(CurrencyID.Premium, price, EnumEconSpendType.BUY_TIME, source: Place.Definition, give: () =>
        {
            LocalDB.UpdateGemSpendInOneDay(GemSpendTo.IslandBuild, price);
            Finish();
        });
        return true;
    }

    /// <summary>Everybody leaves, and nothing has come of it.</summary>
    public void Stop()
    {
        if (!Kind.CanBeStopped) return;
        Leave();
        Place.OnJobStopped(Kind);
        Game.SaveLevelOrCamp();
    }

    protected override void OnUpdate()
    {
        if (!Kind.IsClearing && Game.IsSimulationPaused()) return;
        int left = SecondsLeft;
        if (_clock) _clock.Show(left + (int)(ShareOfRush * Math.Max(0, _leftBeforeRush - left)), isFree: !IsRushing && Price == 0);
        if (IsRushing) return;
        if (left == 0) Finish();
        else LetHelperGo();
    }

    float ShareOfRush => IsRushing ? (float)(_rushedUntil - Clock.Time) / SecondsOfRush : 0;

    void Finish()
    {
        if (Place.Job != this) return; // two taps, or a tap in its last moment
        Leave(isFinished: true);
        _done();
        Sounds.Play("worker_finish");
        if (Place) Place.WakeUp();
        Game.SaveLevelOrCamp();
    }

    /// <summary>Everybody goes.</summary>
    public void Leave(bool isFinished = false)
    {
        Place.Job = null;
        _craftsman?.SetToIdle(Place);
        LetHelperGo(isFinished);
        Tween.Stop(Place.SceneObject, Struck);
        SceneObject.Destroy();
    }

    void LetHelperGo(bool isFinished = false)
    {
        if (_helper) _helper.SetToIdle(isFinished);
        _helper = null;
    }

    void MoveEnd(int secondsLeft)
    {
        End = new(secondsLeft);
        _craftsman?.SetToWork(Place, End);
    }
}
