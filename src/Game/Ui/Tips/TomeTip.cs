namespace Corvalis.Brambleton;

/// <summary>A few words of advice, page by page. Who has read them is remembered.</summary>
[Sheet(k_DataResourceFileName)]
public sealed partial class TomeTip
{
    public const string k_DataResourceFileName = "Dialogs";

    public string ID = "";

    /// <summary>The level after which it is offered.</summary>
    public string m_showInWorldMapAfterLevel = "";

    /// <summary>Who has read it has won the level.</summary>
    public bool AutoWin;

    public bool OnlyOnce;

    /// <summary>Nothing else can be done before it was read.</summary>
    public bool LockInput;

    /// <summary>The thing that tells it goes afterwards.</summary>
    public bool DeleteOnDone;

    /// <summary>It is told even to those who want no tips.</summary>
    public bool ForceEvenIfTutorialIsOff;

    public static readonly SheetColumns<TomeTip> Columns = new()
    {
        { "Dialog ID", d => ref d.ID },
        { "Show In World Map After Level", d => ref d.m_showInWorldMapAfterLevel },
        { TomeTipStep.Columns, static d => d.Steps[0] },
        { "Auto Win?", d => ref d.AutoWin },
        { "Once Only?", d => ref d.OnlyOnce },
        { "Lock Input?", d => ref d.LockInput },
        { "Delete on Done?", d => ref d.DeleteOnDone },
        { "Force?", d => ref d.ForceEvenIfTutorialIsOff },
    };

    public TomeTip() => CurrentStep = Steps[0];

    public List<TomeTipStep> Steps { get; } = [new()];

    public TomeTipStep CurrentStep { get; private set; }

    /// <summary>The term of its header; a page without one keeps that of the page before.</summary>
    public string m_locKey_header { get; private set; } = "";

    /// <summary>Whether the player has read it, in this run or an earlier one.</summary>
    public bool EverViewed { get; private set; }

    /// <summary>Whether it was read to its end since it was last shown.</summary>
    public bool DialogComplete { get; private set; } = true;

    /// <summary>The guide shows it now, whatever else is said about it.</summary>
    public bool IsGuideControlTip { get; set; }

    public bool HasMultiplePages => NumPages > 1;

    public int NumPages => Steps.Count;

    public bool OnLastPage => CurrentStep.PageNumber == NumPages;

    public void ResetCurrentStep()
    {
        DialogComplete = false;
        m_locKey_header = "";
        Turn(Steps[0]);
    }

    /// <summary>The player has read a page.</summary>
    /// <param name="forceComplete">Leaves out those that are left.</param>
    public void Advance(bool forceComplete)
    {
        if (OnLastPage || forceComplete) Complete();
        else Turn(Steps[CurrentStep.PageNumber]);
        AudioManager.PlayDialogOpenedSound();
    }

    public void GoBackOnePage()
    {
        if (CurrentStep.PageNumber == 1) return;
        Turn(Steps[CurrentStep.PageNumber - 2]);
        AudioManager.PlayDialogOpenedSound();
    }

    /// <summary>It counts as read, without having been shown.</summary>
    public void ForceSaveCompletedState() => Remember();

    /// <summary>The one on double taps is tried out at once.</summary>
    public void TomeTipFinishedShowing()
    {
        if (!Game.InAwayLevel || !Consts.IsThirdLevel(Game.CurrentLevelID) || ID != $"{GameTipTypeID.Tip_DoubleTap}") return;
        foreach (string flower in new[] { "Vuzozuzazed_4", "Vuzozuzazed_3" })
            if (DrawnObject.GetDefObject(flower)?.Exists(static it => it.TryAddDoubleTapArrow()) == true) return;
    }

    void Turn(TomeTipStep page)
    {
        CurrentStep = page;
        if (page.m_locKey_header != "") m_locKey_header = page.m_locKey_header;
    }

    void Complete()
    {
        DialogComplete = EverViewed = true;
        Game.CurrentLevel?.TomeTipFinishedShowing();
        Remember();
        if (s_mostRecentTomeTipObjectComponent) s_mostRecentTomeTipObjectComponent.CompletedTheTip();
        if (AutoWin) Game.CurrentLevel?.SetState(LevelStateID.Complete);
        IsGuideControlTip = false;
    }

    void Remember()
    {
        if (TipsShownBefore.Contains(ID)) return;
        TipsShownBefore.Add(ID);
        QVSaveLoad.SaveTutorial(GetSaveDataObject());
    }
}
