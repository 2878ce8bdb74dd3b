/*
 * Keeps the main panel's button for the small pass in step with MiniBattlePassSystem. OnPlaceReady
 * initializes the pass and calls CheckStatus, which sets visibility, progress and signals; a tap
 * and, until the pass has opened, a change in dragon power call it again. When the button is first
 * found open, it also has the diamond shop load the goods that match the pass. A tap opens either
 * the pass panel or the notice.
 */
namespace Corvalis.Brambleton;

/// <summary>The way into the small pass. It opens with the creatures' power.</summary>
[Listens(nameof(Listen))]
public sealed class UI_MiniBattlePass_Btn() : OfferButton(order: 110, "1f392", "HUD/Outing")
{
    /// <summary>
    /// Set by ShowShop and not reset here, so later checks don't reload the shop.
    /// </summary>
    bool ShowBefore;

    /// <summary>Before, there is nothing to announce.</summary>
    static bool CanBegin => Pass.SystemOpenByPower && !MiniBattlePassSystem.HasOpened;

    static MiniBattlePassSystem Pass => MiniBattlePassSystem.Instance;

    public override bool IsOfUse => true;

    public override (string Name, string Picture)? Entry => ("HUD/Outing", "1f392");

    /// <summary>It pays out suitcases full of them.</summary>
    public override bool BringsLeaves => true;

    protected override TimeSpan? TimeLeft => MiniBattlePassSystem.HasOpened ? Pass.TimeLeft() : null;

    protected override string NoTimeYet => Pass.SystemOpenByPower ? "UI/Goal/Start" : "Dialogs/Function_Locked_Title";

    public override void OnPlaceReady()
    {
        if (!Game.InAHomeArea) return;
        Pass.Initialize();
        CheckStatus();
        // Relies on CheckStatus having just set the visibility: a hidden button greets nobody.
        if (SceneObject.Active) Pass.Greet();
    }

    public override void CheckStatus()
    {
        Pass.GoOnWithNewcomer();
        bool isOpen = Game.InAHomeArea && Pass.UIIsOpen;
        // CanBegin goes along as a delegate, so whoever calls it later reads the state of that
        // moment.
        if (isOpen && CanBegin && UI_TutorManager.IsPending(TutorStep.Tip_MergeChallenge))
            UI_TutorManager.TeachInTurn(TutorStep.Tip_MergeChallenge, static () => CanBegin);
        SceneObject.Active = isOpen;
        if (isOpen) Pass.Join();
        if (isOpen && !ShowBefore) ShowShop();
        // Without an opened pass it is -1, which stays distinct from a real progress of 0.
        Face.Progress = isOpen && MiniBattlePassSystem.HasOpened ? Pass.ShownProgress : -1;
        Face.IsComplete = isOpen && MiniBattlePassSystem.HasOpened && Pass.IsGoldenRowLeft;
        // Before the opening it calls when the power suffices, afterwards when a finished task
        // still has its reward waiting.
        Face.IsCalling = isOpen && (MiniBattlePassSystem.HasOpened ? Pass.TaskFinishedButNotReceived : Pass.SystemOpenByPower);
        Face.News = isOpen && Pass.TaskFinishedButNotReceived ? 1 : 0;
    }

    public override void Event_BtnClicked()
    {
        // HasOpened alone isn't enough: while a forecast stands, the tap must lead to the notice.
        bool isRunning = MiniBattlePassSystem.HasOpened && !Pass.VerifyForecast();
        UIManager.Instance.OpenUIPanel(isRunning ? UIPanel_MiniBattlePass.Path : UIPanel_MiniBattlePass_Notice.Path, UILayer.Normal);
        CheckStatus();
    }

    /// <summary>It is known now what the pass is about, and with it there is something to buy.</summary>
    void ShowShop()
    {
        ShowBefore = true;
        var offers = CommonUISystem.Instance.mainPanel.BillingGroupBtn;
        offers.DiamondShopBtn.ForceReloadData();
        offers.CheckStatus();
    }

    static void Listen() => GameActionHandler.OnCount += static (deed, _) =>
    {
        // Once the pass has opened, power no longer decides whether it can begin. Exists is asked
        // before CheckStatus, which goes through Instance.
        if (deed != GameActionTypeID.DragonPower || !Game.InAHomeArea || !MiniBattlePassSystem.Exists || MiniBattlePassSystem.HasOpened) return;
        var button = CommonUISystem.Instance.mainPanel.MiniBattlePassBtn;
        button.CheckStatus();
        button.ShowTime();
    };
}

public sealed partial class UIPanel_MainPanel
{
    public UI_MiniBattlePass_Btn MiniBattlePassBtn { get; } = new();
}
