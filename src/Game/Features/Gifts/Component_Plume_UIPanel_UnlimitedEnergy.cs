/*
 * Offers a stretch of time in which nobody tires, or shows how much of it is left. InitPanel only
 * keeps the popup to close; what is visible is decided in OnEnabled from LocalDB and
 * UI_ElvesLimitlessWork. Beginning goes through Deal.Claim, after which the popup closes and the
 * HUD button is checked again.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The page on which a newcomer keeps everybody awake for a while.</summary>
public sealed class Component_Plume_UIPanel_UnlimitedEnergy : UIAssembly
{
    /// <summary>Preference: 1 once the player has begun a long day.</summary>
    const string Clicked = "Player_UnlimitedClick";

    readonly UILabel dayLeft = Label("", Body, Soft);
    readonly UIButton OKBtn;
    readonly UIButton NextDay;
    readonly UIButton _notNow;
    readonly UICountdown _timeLeft = new(static () => (long)CommonUISystem.Instance.mainPanel.BuffMonitor.GetLimitlessTimeLeft().TotalSeconds, "HUD/Awake");
    PopupUIBase? PopupUiBase;

    public Component_Plume_UIPanel_UnlimitedEnergy()
    {
        OKBtn = Button(Green, "UI/Awake/Begin", Event_LimitlessClicked, 380, "1f31e");
        NextDay = Button(Grey, "UI/EnergyInfo/Tomorrow", static () => { }, 380);
        // Only a notice in the shape of a button, so it is disabled and its action is empty.
        NextDay.IsEnabled = false;
        _notNow = Button(Blue, "Script/Button_Cancel", Leave, 300);
        Whole = Column(Far, Icon("1f31e", 240, 8), Text("UI/Awake/Body", Lead), dayLeft, Row(Gap, _timeLeft, _notNow, OKBtn, NextDay));
    }

    /// <summary>Somebody is tired, so the player is asked.</summary>
    public bool IsQuestion => OKBtn.SceneObject.Active && UI_ElvesLimitlessWork.IsWanted;

    /// <param name="owner">Closes when it begins.</param>
    public void InitPanel(PopupUIBase owner) => PopupUiBase = owner;

    protected override void OnEnabled()
    {
        // Stands before the reads of days and times left, which all come from the same class.
        UI_ElvesLimitlessWork.InitLocalData(force: false);
        dayLeft.Text = Terms.Find(UI_ElvesLimitlessWork.DaysLeft > 1 ? "UI/Awake/DaysLeft" : "UI/Awake/LastDay");
        bool isRunning = LocalDB.isELF_LimitlessWork, canBegin = !isRunning && UI_ElvesLimitlessWork.IsLimitlessAvailable;
        _timeLeft.SceneObject.Active = isRunning;
        OKBtn.SceneObject.Active = dayLeft.SceneObject.Active = canBegin;
        // IsQuestion looks at whether OKBtn is active, so this has to follow the line that sets
        // it.
        _notNow.SceneObject.Active = IsQuestion;
        // Promises tomorrow only if another day is left, and either a stretch is running or times
        // remain that can't be used yet. With DaysLeft at 1 it stays hidden, even during a running
        // stretch.
        NextDay.SceneObject.Active = !canBegin && UI_ElvesLimitlessWork.DaysLeft > 1 && (isRunning || UI_ElvesLimitlessWork.TimesLeft > 0);
    }

    /// <summary>He only wanted to look.</summary>
    void Leave()
    {
        if (PopupUiBase) UIManager.Instance.CloseUIPanel(PopupUiBase, firstUIShowTween: false);
    }

    public void Event_LimitlessClicked()
    {
        // The preference outlives the run, so the event is sent for the first tap only.
        if (Prefs.GetInt(Clicked) == 0)
        {
            Prefs.SetInt(Clicked, 1);
            QVAnalyticsHelper.FirebaseTrackEvent("teach9_get_freelife");
        }
        // Availability is asked again at the tap, as it may have changed since the page was drawn.
        // The result isn't used: the popup closes either way.
        Deal.Claim(UI_ElvesLimitlessWork.IsLimitlessAvailable, mark: UI_ElvesLimitlessWork.UpdateLW, give: static () =>
        {
            RewardItemSystem.FlyUnlimitedWork();
            RewardItemSystem.EnableUnlimitedWorkSystem(UI_ElvesLimitlessWork.LimitlessInterval, laterShowUI: true);
        });
        if (PopupUiBase) UIManager.Instance.CloseUIPanel(PopupUiBase);
        CommonUISystem.Instance.mainPanel.FreeRewardsBtn.CheckStatus();
    }
}
