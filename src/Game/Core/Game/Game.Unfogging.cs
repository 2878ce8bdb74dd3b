namespace Corvalis.Brambleton;

/// <summary>At home, the player sees his creatures' power fly to the fog that it lifts. Where he can't see the fog, the view goes along and comes back, and nothing else can be done for these two seconds.</summary>
public sealed partial class Game
{
    /// <summary>Power flies to fog that it will lift: the view belongs to the game until it has.</summary>
    public static bool IsFlyDragonToUnFog { get; private set; }

    /// <summary>There is much more to lift, so it goes faster.</summary>
    public static bool IsSpeedUpFlyAndUnfogTime { get; set; }

    public static int CurFlyDragonPowerIconCount { get; private set; }

    /// <summary>Gained while a panel was open; it flies when that is closed.</summary>
    public static int CurWaitInQueueFlyPower { get; private set; }

    /// <summary>After a flight the player plays for a while. What hatches meanwhile flies along with the next, unless he taps the fog himself.</summary>
    const float SecondsBetweenFlights = 45;

    const float SecondsBetweenLooks = 1;

    /// <summary>Fog that he can't see waits so long until he looks up, or goes there himself. Then it lifts without him.</summary>
    const float LongestWait = 60;

    static double? _latestFlight;

    /// <summary>Since when he could be taken along, if he didn't play on.</summary>
    static double? _waitsSince;

    /// <summary>The side to which the next flight bends.</summary>
    static int FlyDragonIconDirect = 1;

    /// <summary>What was in the air has gone with the place before.</summary>
    public static void ForgetFlightsToFog()
    {
        (CurFlyDragonPowerIconCount, CurWaitInQueueFlyPower, _waitsSince) = (0, 0, null);
        EndFlightToFog();
    }

    /// <summary>Fog that was paid for in a level, or in the last run, lifts when the player comes home.</summary>
    public static void CheckToUnfogInHomeAreaOnEnterHome()
    {
        var area = NextFogArea();
        if (!area || !area.m_fogGoal!.m_completed) return;
        Turns.Ask(new(Moment.Free, () =>
        {
            if (!area || area.IsLifting) return;
            var start = OpeningCloudManager.CameraEndPos;
            CurWaitInQueueFlyPower = 0; // it is part of the total, and flies along
            if (!area.IsInSight) BeginFlightToFog();
            area.ForceSetTextAndProgressMeter(0);
            FlyDragonIconToFogArea(start, area, DrawnObject.TotalDragonPower, cameraFollow: IsFlyDragonToUnFog, showPower: false);
        }) { TakesView = true });
    }

    /// <param name="startPos">Where the power was gained.</param>
    /// <param name="addPower">Is part of the total already.</param>
    public static void CheckToUnfogInHomeAreaAfterAddDragonPower(Vector3 startPos, int addPower)
    {
        var area = NextFogArea();
        if (!area) return;
        var start = new Vector2(startPos.X, startPos.Y + 1);
        if (CurWaitInQueueFlyPower > 0) CurWaitInQueueFlyPower += addPower;
        else if (DrawnObject.TotalDragonPower < area.m_fogGoal!.TimesToComplete)
            FlyDragonIconToFogArea(start, area, addPower, cameraFollow: false, showPower: true);
        else if (IsFlyDragonToUnFog && (UIManager.HasUI || UI_TutorManager.IsTutoring)) area.AddDragonPower(addPower); // nobody would see it fly
        else if (IsFlyDragonToUnFog) FlyDragonIconToFogArea(start, area, addPower, cameraFollow: false, showPower: true);
        else
        {
            CurWaitInQueueFlyPower += addPower;
            DelayInvoke.DelayDo(
                () => Turns.Ask(Moment.Seen, () => FlyWaitingPower(start)), // who has hatched comes first
                (float)Math.Max(0, (_latestFlight + SecondsBetweenFlights ?? 0) - Clock.Time));
        }
    }

    public static void FlyDragonIconToFogArea(Vector2 startPos, Component_FogArea fogArea, int addPower, bool cameraFollow, bool showPower)
    {
        CurFlyDragonPowerIconCount++;
        var flight = new PowerFlight(startPos, fogArea, FlyDragonIconDirect, cameraFollow, IsSpeedUpFlyAndUnfogTime);
        FlyDragonIconDirect = -FlyDragonIconDirect;
        flight.Start(showPower ? Terms.Say("UI/Visit/Pluck", addPower) : "", () =>
        {
            CurFlyDragonPowerIconCount--;
            if (fogArea) fogArea.AddDragonPower(addPower);
        });
    }

    /// <summary>Gives view and interface back to the player. He stays with the new land: he has just won it, and wants to look around there.</summary>
    public static void EndFlightToFog()
    {
        if (!IsFlyDragonToUnFog) return;
        (IsFlyDragonToUnFog, IsSpeedUpFlyAndUnfogTime) = (false, false);
        _latestFlight = Clock.Time;
        if (CommonUISystem.Exists)
        {
            CommonUISystem.Instance.BlockAllInputEvent(false);
            CommonUISystem.Instance.mainPanel.ShowMainPanelAnimation();
        }
    }

    /// <summary>The player may have lifted the fog himself meanwhile, and then it goes to the next.</summary>
    static void FlyWaitingPower(Vector2 start)
    {
        if (Calm.IsEngrossed)
        {
            Turns.Ask(Moment.Seen, () => FlyWaitingPower(start));
            return;
        }
        int power = CurWaitInQueueFlyPower;
        var area = NextFogArea();
        if (!area || power < 1)
        {
            CurWaitInQueueFlyPower = 0;
            return;
        }
        bool isFar = !IsFlyDragonToUnFog && !area.IsInSight && DrawnObject.TotalDragonPower >= area.m_fogGoal!.TimesToComplete;
        bool isFollowed = isFar && CameraManager.Instance.IsViewFree && !Feature.Any(static it => it.LeadsToFog);
        if (isFar && !isFollowed && Clock.Time < (_waitsSince ??= Clock.Time) + LongestWait)
        {
            DelayInvoke.DelayDo(() => Turns.Ask(Moment.Seen, () => FlyWaitingPower(start)), SecondsBetweenLooks);
            return;
        }
        (CurWaitInQueueFlyPower, _waitsSince) = (0, null);
        if (isFollowed) BeginFlightToFog();
        else area.LiftsUnseen = isFar;
        FlyDragonIconToFogArea(start, area, power, isFollowed, showPower: true);
    }

    static void BeginFlightToFog()
    {
        IsFlyDragonToUnFog = true;
        if (CommonUISystem.Exists)
        {
            CommonUISystem.Instance.mainPanel.HideMainPanelAnimation();
            CommonUISystem.Instance.BlockAllInputEvent(true);
        }
        CameraManager.Instance.ClearFollowTarget();
    }

    /// <summary>The one that power lifts next, if it isn't lifting yet.</summary>
    static Component_FogArea? NextFogArea()
    {
        if (!Place.IsPlayed) return null;
        var next = Board.Instance.FindMinFirstFogAreaInAHomeArea();
        return next && !next.IsLifting ? next : null;
    }
}
