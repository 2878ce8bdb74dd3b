/*
 * Shows two cards, one filled from this machine and one from the game server's message, and
 * carries out the player's choice. InitFromDefinition has to run before a button is pressed, since
 * it stores the message whose Uid the download asks for. Keeping the local garden leads on to the
 * upload question; fetching the other goes through a confirmation, then a closed mask, a timer and
 * the download command. The timer is static, so StopWaiting can end the wait without having the
 * panel at hand.
 */
using Merge.Proto.ConnectGoogleProto;
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The game server has a garden for the player's account: he fetches it, or keeps the one here.</summary>
[Panel(Path)]
public sealed class Modal_CloudSaveFound : PopupUIBase, IModalDialog
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_CloudDataSave";

    /// <summary>Nobody waits longer behind a closed curtain.</summary>
    const float LongestJourney = 20;

    static Routine? _waiting;

    /// <summary>Pluck and stars.</summary>
    static string[] Figures => ["1f525", "2b50"];

    readonly SavedGameCard _local;
    readonly SavedGameCard _cloud;

    ConnectGoogle googleIdData = new();

    public Modal_CloudSaveFound() => Window("UI/SaveData/Two", 900, close: Hide, content: Column(Far,
        Text("UI/SaveData/Which"),
        Row(Gap, _local = new("1f4bb", "UI/SaveData/Here", Paper, Event_ButtonPress_KeepLocalSave, figures: Figures),
            _cloud = new("1f4be", "UI/SaveData/Cloud", Green, Event_ButtonPress_RetrieveCloudSave, figures: Figures))));

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        googleIdData = ((CloudSaveMismatchPopupDefinition)definition).Message;
        _local.Show("", $"{LevelDataManager.GetTotalDragonPowerInAllCamps()}", $"{LevelDataManager.TotalStarsEarned}");
        // SaveTime is an unsigned count of ticks. It is capped at DateTime.MaxValue.Ticks before
        // the cast, since a larger number would turn negative or lie beyond what a date can hold.
        string when = UIGlobal.TellMoment(new((long)Math.Min(googleIdData.SaveTime, (ulong)DateTime.MaxValue.Ticks)));
        _cloud.Show(when, $"{googleIdData.SavePower}", $"{googleIdData.SaveStars}");
    }

    /// <summary>
    /// Reached when the command can't be sent, and when the timer runs out after 20 seconds.
    /// Stopping the timer here keeps a failed sending from being reported a second time.
    /// </summary>
    public static void Event_RetrieveCloudSaveFailed()
    {
        ModelDownLoadAll.IsAwaited = false;
        StopWaiting();
        UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Message("UI/Net/Title", "UI/SaveData/Lost"));
    }

    /// <summary>Whatever was waited for has come.</summary>
    public static void StopWaiting()
    {
        _waiting?.Stop();
        UIMostTopInteractiveMask.Instance.Close();
    }

    void Hide() => UIManager.Instance.CloseUIPanel(this);

    void Event_ButtonPress_KeepLocalSave()
    {
        UIManager.Show(new CloudSaveMismatchPopupDefinition(CloudSaveMismatchPopupDefinition.Type.LOCAL_CHOICE, googleIdData), ShowUIType.ReplaceFirst);
    }

    void Event_ButtonPress_RetrieveCloudSave() => UIPanelMismatchDataConfirm.Ask(isCloud: true, Event_RetrieveCloudSave_Confirmed);

    void Event_RetrieveCloudSave_Confirmed()
    {
        UIMostTopInteractiveMask.Instance.Open();
        // The timer starts before the command is sent, so that a sending that fails at once finds
        // it and stops it. It ignores the time scale, so a halted game doesn't lengthen the wait.
        _waiting = DelayInvoke.DelayDo(Event_RetrieveCloudSaveFailed, LongestJourney, ignoreTimeScale: true);
        if (!CmdDownLoadCloudAll.Creator(googleIdData.Uid).Send()) Event_RetrieveCloudSaveFailed();
    }
}
