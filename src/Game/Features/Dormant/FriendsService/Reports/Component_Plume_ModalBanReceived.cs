using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Tells the player that others are spared his company, and for how long.</summary>
[Panel(Path)]
public sealed class Component_Plume_ModalBanReceived : PopupUIBase, IModalDialog
{
    public const string Path = "Prefabs/Plume/GameUI/Modal_BanReceived";

    readonly UILabel countDownLabel = Label("", Title);

    public Component_Plume_ModalBanReceived() => Window("Dialogs/Ban_Title", 760, close: OnExitClicked, content: Column(Far,
        Wide(Row(Far, Messenger(), Fill(Text("Dialogs/Ban_Desc", left: true)))), countDownLabel, Button(Green, "Script/Button_Okay", OnExitClicked, 300)));

    /// <summary>When he may come back, in the server's time.</summary>
    public DateTime expireTime { get; set; } = DateTime.MaxValue;

    public void InitFromDefinition(ModalDialogDefinition definition) { }

    protected override void OnEnabled() => StartRoutine(CountDown());

    /// <returns>Whether there is still something to wait for.</returns>
    public bool UpdateCountdownLabel()
    {
        var left = expireTime - Clock.UtcDate.AddSeconds(QVServices.GetTimerService().RemoteLocalTimeDelta);
        if (left <= TimeSpan.Zero)
        {
            OnExitClicked();
            return false;
        }
        countDownLabel.Text = expireTime == DateTime.MaxValue ? "" : Write(left);
        return true;
    }

    /// <summary>The two or three largest units.</summary>
    public static string Write(TimeSpan left) => left switch
    {
        { TotalDays: >= 1 } => $"{left.Days}d {left.Hours}h {left.Minutes}m",
        { TotalHours: >= 1 } => $"{left.Hours}h {left.Minutes}m",
        _ => $"{left.Minutes}m {left.Seconds}s",
    };

    IEnumerator<Wait?> CountDown()
    {
        while (UpdateCountdownLabel()) yield return Wait.Seconds(1);
    }

    void OnExitClicked() => UIManager.Instance.CloseUIPanel(this);
}
