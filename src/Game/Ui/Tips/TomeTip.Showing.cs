namespace Corvalis.Brambleton;

/// <remarks>When a tip is told. One at a time, and never over a panel, a lesson or a drag: there it waits.</remarks>
public sealed partial class TomeTip
{
    /// <summary>The thing on the board that told the latest one.</summary>
    static Component_TomeTipObj? s_mostRecentTomeTipObjectComponent;

    /// <summary>Whether it is still worth telling. What has no other occasion waits as long as it takes.</summary>
    Func<bool> _isNews = static () => true;

    public static bool AnyTutorialShowing => CommonUISystem.Exists && Dialog.IsShowing;

    static UIPanel_TomeTipDialog Dialog => CommonUISystem.Instance.TomeTipWindowComponent;

    public bool IsTold => Game.TutorialOn || ForceEvenIfTutorialIsOff || IsGuideControlTip;

    /// <param name="showNow">Its moment was chosen already.</param>
    /// <returns>Whether it is shown now.</returns>
    public static bool ShowDialog(string dialogID, bool showNow = false) => GetTip(dialogID) is { IsTold: true } tip && tip.Show(showNow: showNow);

    /// <summary>The tip that a kind of thing has for whoever selects it.</summary>
    public static bool ShowDialog(MatchObjectDefinition def, Func<bool> isSo) => GetTip(def.Selected_GameTip) is { IsTold: true } tip && tip.ShowWhile(isSo, def);

    /// <param name="showNow">Even over a panel.</param>
    public static bool ShowGameTip(GameTipTypeID tip, MatchObjectDefinition? def = null, bool showNow = false) =>
        GetTip(tip) is { IsTold: true } found && found.Show(def, showNow);

    /// <summary>Advice on what he sees just now, and will see again. If he plays on, he hears it the next time.</summary>
    /// <param name="isSo">Whether what it speaks of is so, and in sight.</param>
    public static bool ShowGameTip(GameTipTypeID tip, Func<bool> isSo) => GetTip(tip) is { IsTold: true } found && found.ShowWhile(isSo);

    public static bool IsCanShowGameTip(GameTipTypeID tip) => GetTip(tip) is { IsTold: true, IsCanShow: true };

    public static void SetGuideControl(string id)
    {
        if (GetTip(id) is { } tip) tip.IsGuideControlTip = true;
    }

    public static void HideDialog() => Dialog.Hide();

    public bool IsCanShow => IsGuideControlTip || (!IsKnown && !AnyTutorialShowing);

    bool IsKnown => OnlyOnce && TipsShownBefore.Contains(ID) && !DEBUG.Tips_AllowRepeats;

    bool ShowWhile(Func<bool> isSo, MatchObjectDefinition? def = null)
    {
        const float SecondsOfNews = 10;

        double end = Clock.Time + SecondsOfNews;
        _isNews = () => Clock.Time < end && isSo();
        return isSo() && Show(def);
    }

    public bool Show(MatchObjectDefinition? def = null, bool showNow = false) => Show(null, tipRequestedManuallyByPlayer: false, def, showNow);

    /// <param name="tomeTipObjectComponent">What tells it, if it stands on the board.</param>
    /// <returns>Whether it is shown now.</returns>
    public bool Show(Component_TomeTipObj? tomeTipObjectComponent, bool tipRequestedManuallyByPlayer, MatchObjectDefinition? def, bool showNow)
    {
        if (Game.GameState == GameStateID.InFriendCamp || Game.CurrentLevel is not { State: LevelStateID.Playing }) return false; // nor into a win or a defeat
        if (!IsGuideControlTip)
        {
            if (!IsTold && !tipRequestedManuallyByPlayer) return false;
            if (!IsCanShow) return false;
            bool isBusy = !tipRequestedManuallyByPlayer && (tomeTipObjectComponent ? Calm.IsAtWork : !Calm.HasPaused);
            if ((Calm.IsReading || UI_TutorManager.IsTutoring || isBusy) && !showNow)
            {
                if (!tomeTipObjectComponent)
                    Turns.Ask(new(Moment.Free, () => Show(null, tipRequestedManuallyByPlayer, def, showNow: true)) { Who = this, IsDue = () => _isNews(), TakesView = true });
                return false;
            }
        }
        s_mostRecentTomeTipObjectComponent = tomeTipObjectComponent;
        ResetCurrentStep();
        CommonUISystem.Instance.mainPanel.HushArrows();
        Dialog.SetData(this, def);
        Dialog.Show();
        Whisper();
        Sounds.Play(static it => it.SFX_OpenTomeTip);
        return true;
    }

    /// <summary>Somebody clears his throat.</summary>
    public static void Whisper() => Sounds.Play($"ElfWhisper_0{Globals.RandomInt(1, 3)}");
}
