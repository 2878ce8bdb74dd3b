using XUtils;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Finishes a building of leaves that was merged. Somebody has to begin; then it takes its time, whoever is there.</summary>
public sealed class Component_LeafConstructible : UnfinishedSite, IDragPart, ISavedPart
{
    /// <summary>A film takes off so many seconds, if there are still enough left, and if the last one is long ago.</summary>
    public const int WatchVideoReduceSeconds = 900, ShowVideoBtnMinSeconds = 300, WatchVideoInterval = 300;

    /// <summary>So little costs nothing.</summary>
    public const int FreeBuildMaxSeconds = 30;

    const float WorkToBegin = .2f, DelayOfSave = .3f;

    /// <summary>When a film has hurried one of them, whichever it was.</summary>
    static double LastWatchVideoRealTime;

    DrawnObject _thing = null!;
    SceneObject? _sign;
    float _work;
    int startConstructServerTime, watchVideoTimes;

    /// <summary>It is an ordinary thing now.</summary>
    public bool Done { get; private set; } = true;

    /// <summary>Below 0 it is only still to be told of.</summary>
    public int SecondsLeft => startConstructServerTime + SecondsToBuild - WatchVideoReduceSeconds * watchVideoTimes - Now;

    public bool CanWatchVideo => watchVideoTimes == 0 && SecondsLeft >= ShowVideoBtnMinSeconds && Clock.Uptime - LastWatchVideoRealTime > WatchVideoInterval;

    int SecondsToBuild => (int)_thing.Definition.LeafActivityObjBuildSec;

    /// <summary>By the player's own clock, as the seasons.</summary>
    static int Now => (int)Tools.ConvertDateTimeToSecond4(Clock.LocalDate);

    /// <summary>Nothing can be done with it until it is finished.</summary>
    public void BeginSite() => (Done, _thing.Site) = (false, this);

    /// <summary>It has just been merged.</summary>
    public void WaitingForActivate()
    {
        if (Done) return;
        needActivate = true;
        ShowState();
        AskToBuild();
    }

    public override bool AddActivateProgress(float seconds) => (_work += seconds) > WorkToBegin;

    public override void InitBuildingState()
    {
        (needActivate, watchVideoTimes, startConstructServerTime) = (false, 0, Now);
        ShowState();
    }

    /// <summary>Somebody wants to know how it gets on.</summary>
    public void Tapped()
    {
        const int TooLate = 3;
        if (needActivate) AskToBuild();
        else if (!Done && SecondsLeft > TooLate && UIManager.Instance.OpenUIPanel(UIPanelLeafBuildSpeedUp.Path, UILayer.Normal) is UIPanelLeafBuildSpeedUp panel) panel.InitUIState(this);
    }

    public void WatchVideoSuccess()
    {
        watchVideoTimes++;
        LastWatchVideoRealTime = Clock.Uptime;
        Game.SaveLevelOrCamp(DelayOfSave);
    }

    /// <summary>It gives its ball if it was finished in its season: a lesson, or an empty garden, changes nothing about that.</summary>
    public void BuildingComplete()
    {
        if (Done) return;
        Done = true;
        var kind = _thing.Definition;
        var finished = DateTime.UnixEpoch.AddSeconds(Math.Min(Now, Now + SecondsLeft));
        if (LeafActivityManager.FindSeason(finished)?.type == kind.leafActivityType) DrawnObject.CreateLeafPointObj(kind.LeafActivityBuildCreateObjName, _thing.Position2D);
        _thing.PlaySound(static audio => audio.SFX_BuildingFinished);
        Detach();
        GameActionHandler.RegisterAction(GameActionTypeID.Find, _thing);
        Game.SaveLevelOrCamp(DelayOfSave);
    }

    /// <summary>An order holds, also if the player leaves before somebody has got here: its time has begun then.</summary>
    public void SaveTo(SaveData_DrawnObject record)
    {
        bool isOrdered = needActivate && _thing.HasUsers;
        record.leafConstructible = Done
            ? null
            : new() { needActivate = needActivate && !isOrdered, startConstructServerTime = isOrdered ? Now : startConstructServerTime, watchVideoTimes = watchVideoTimes };
    }

    /// <summary>Where no fog is left, nobody waits for it any more.</summary>
    public void RestoreFrom(SaveData_DrawnObject record)
    {
        if (record.leafConstructible is not { } data || LeafActivityManager.IsFinishAllFogMap) return;
        BeginSite();
        (needActivate, startConstructServerTime, watchVideoTimes) = (data.needActivate, data.startConstructServerTime, data.watchVideoTimes);
        if (!needActivate && startConstructServerTime < 1) startConstructServerTime = Now;
    }

    void IDragPart.OnDragStarted() => ShowSign(false);

    void IDragPart.OnDropped() => ShowSign(true);

    protected override void OnCreated() => _thing = SceneObject.Get<DrawnObject>()!;

    protected override void OnStarted() => ShowState();

    protected override void OnUpdate()
    {
        if (startConstructServerTime > Now) startConstructServerTime = Now; // the device's clock was set back
        if (!Done && !needActivate && startConstructServerTime > 0 && SecondsLeft < 0 && Game.GameState != GameStateID.InFriendCamp) BuildingComplete();
    }

    /// <summary>Half there; with a call for help over it, or with a clock.</summary>
    void ShowState()
    {
        if (Done || Game.GameState == GameStateID.InFriendCamp) return;
        _thing.SetLeafBuildAlpha(.5f);
        if (_sign) _sign.Destroy();
        if (needActivate) _sign = MakeCall();
        else if (startConstructServerTime > 0) _sign = Component_ProgressMeter.Create(_thing.m_root, "WorldUI_Slider_Build", _thing.TopOverRoot).CallOnUpdate(meter =>
        {
            meter.SecondsLeft = Math.Max(0, SecondsLeft);
            meter.Value = 1 - (float)SecondsLeft / Math.Max(1, SecondsToBuild);
        }).SceneObject;
    }

    void ShowSign(bool isShown)
    {
        if (_sign) _sign.Active = isShown;
    }

    /// <summary>Says how long it will take, and sends somebody.</summary>
    void AskToBuild() => WorldBubble.ShowOver(_thing, WorldBubble.Time(UIGlobal.GetFormatTime(SecondsToBuild)), new BubbleWay("1f9ab", Terms.Find("UI/Build/Go"), Green, () =>
    {
        if (this && needActivate) Monster.TrySendDragonToInteractWithTarget_FromDoubleTap(_thing);
    }));

    SceneObject MakeCall()
    {
        var call = new SceneObject("Call", _thing.m_root) { LocalPosition = new(0, _thing.TopOverRoot + .3f, -.1f) };
        call.Add<MarkerRenderer>(static it => (it.Size, it.Swing, it.Paint) = (new(.6f), .08f, static (canvas, box) =>
        {
            canvas.Candy(box.Inset(6), box.Width / 2, Yellow);
            canvas.Picture("1f528", box.Inset(14), 2);
        }));
        call.Add<MakesWay>(static it => it.Reach = new(default, new(.6f)));
        return call;
    }

    void Detach()
    {
        if (_sign) _sign.Destroy();
        _thing.Site = null;
        _thing.Deselect();
        _thing.LeafBuildChangeStateToBuildCompleted();
    }
}
