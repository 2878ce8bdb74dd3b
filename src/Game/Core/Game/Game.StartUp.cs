using System.Diagnostics;

namespace Corvalis.Brambleton;

/// <remarks>How everything is read behind the loading screen.</remarks>
public sealed partial class Game
{
    const float SecondsToFirstReport = 10;

    static bool _hasStartedLoading;

    /// <summary>Whether all definitions and the player's data are there.</summary>
    public static bool IsLoaded { get; private set; }

    /// <summary>Off if the player's saved games can't be opened: nobody may play without them, and lose what he has.</summary>
    public static bool CanStart { get; set; } = true;

    /// <summary>Whether that is because they are damaged or gone: then nobody should just try again, nor begin a new town unasked.</summary>
    public static bool AreSavesDamaged { get; set; }

    /// <summary>Where they should be, if nothing can be written there.</summary>
    public static string? ProtectedPlace { get; set; }

    /// <summary>The saved games can't be opened.</summary>
    public static void Refuse(SaveStoreException trouble)
    {
        (CanStart, AreSavesDamaged) = (false, trouble.Trouble is StoreTrouble.Damaged or StoreTrouble.Gone);
        if (trouble.Trouble == StoreTrouble.NotWritable) ProtectedPlace = trouble.Path;
    }

    /// <summary>Begins at the very beginning, as a double click does.</summary>
    public static void StartUp()
    {
        GameScenes.Define();
        Scenes.Load(GameScenes.AppLoader);
    }

    protected override void OnStarted()
    {
        if (CanStart) LocalDB.ReqeustCountryName();
        else if (!AreSavesDamaged) ShowFatalFailurePopup();
    }

    /// <summary>Steps are done back to back, but for those after which the loading screen is drawn.</summary>
    static IEnumerator<Wait?> Coroutine_LoadGameData()
    {
        yield return null;
        var times = new List<string>();
        int next = 0;
        while (next < StartUpSteps.All.Length)
        {
            var step = StartUpSteps.All[next];
            long begin = Stopwatch.GetTimestamp();
            bool isDone = Take(step, next + 1);
            times.Add($"{step.Label} {Stopwatch.GetElapsedTime(begin).TotalMilliseconds:0.0}");
            if (isDone) next++;
            if (!isDone || step.EndsFrame) yield return null;
            if (_isAsking) yield return Wait.Until(static () => !_isAsking);
        }
        if (GameLoader.Exists) GameLoader.Instance.TryShowDebugLoadText("ALL SCRIPTS INITIALIZED");
        DEBUG.Log($"Start-up steps, in milliseconds: {string.Join(", ", times)}");
        Instance.StartRoutine(BeginRun());
    }

    /// <summary>All is read: once the player agrees, the first place can come.</summary>
    static IEnumerator<Wait?> BeginRun()
    {
        LoadScript.CleanUpAfterLoad();
        MatchObjectDefinition.CleanUpAfterLoad();
        AskForPrivacy();
        do yield return null;
        while (privacyState < 1);

        IsLoaded = true;
        AdjustEvents.OnLaunch();
        OnGameLoad();
        yield return null;

        CheckDay();
        yield return Wait.Seconds(SecondsToFirstReport);
        while (GameState != GameStateID.InLevel) yield return null;
        QVAnalyticsHelper.UpdateNewDayStatus();
    }

    /// <summary>A step that fails is skipped, and its share of the bar stays empty.</summary>
    /// <returns>False if it has to be called again.</returns>
    static bool Take(StartUpStep step, int number)
    {
        if (GameLoader.Exists) GameLoader.Instance.TryShowDebugLoadText(step.Label);
        try
        {
            float share = step.Work();
            LoadScript.IncLoadProgress(step.Bar, share);
            return share >= 1;
        }
        catch (Exception exception)
        {
            EngineLog.Error($"[InitializeNextScript error]scriptCount:::{number}, error msg:::{exception.Message}, error stack trace:::{exception.StackTrace}");
            foreach (string file in step.Restores) QVSyncManager.Instance?.SetAside(file);
            return true;
        }
    }

    static void OnGameLoad()
    {
        VantorSdkListener.OnCloudFunctionResult -= OnCloudFunctionCallBack;
        VantorSdkListener.OnCloudFunctionResult += OnCloudFunctionCallBack;
        GroupLibData.RequestAllData();
    }

    /// <summary>Takes the answers of functions that run in the cloud.</summary>
    static void OnCloudFunctionCallBack(string answer) => CloudFunction.Take(answer);

    /// <summary>What the game looks at at the start, since a day may have passed, and again when midnight has.</summary>
    static void CheckDay()
    {
        _today = Clock.LocalDate.Date;
        LevelDataManager.LevelData.GetValueOrDefault(Consts.LEVEL_HOME)?.WindLootData?.ForgetNewLoot();
        LocalDB.CheckNewDay();
        if (LocalDB.isSubscribeNewDay()) LocalDB.UpdateSubscribeReceiveState(false);
        NotificationManager.CancelAllNotification();
        if (LocalDB.GetLoginDayCount() <= 1 && LocalDB.isNewDay) return;
        LocalDB.UpdateLoginRewardNotReceivedPushedState(true);
        LocalDB.UpdateVideoShopPushedState(true);
    }
}
