/*
 * Lists samples as names with actions, for panels that show the player's real things. Samples is
 * empty until content is loaded, and adds OverTheBoard only while a board exists. The entries in
 * Panels open a panel or a shop, whereas the two over the board change what is there: ShowFullHud
 * alters the live HUD, and ShowSleepingHouse puts a house on the board.
 */
using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <summary>The panels whose looks are made and whose rules are still to come.</summary>
static class ScreenGallery
{
    const string Folder = "Prefabs/Plume/";

    /// <summary>They show real things, so there are none without content.</summary>
    public static IEnumerable<(string Name, Action Open)> Samples() =>
        MatchObjectDefinition.Definitions.ContainsKey("Treasure_Chest") ? [.. Panels(), .. Board.Exists ? OverTheBoard() : []] : [];

    static IEnumerable<(string Name, Action Open)> Panels()
    {
        yield return ("Goals", static () => UIManager.Show(new UIPanelData_NewTask(uiIndex: 0, allGoals: true)));
        // The list pattern takes the first star goal. An empty list doesn't match, so there is no
        // button then.
        if (GoalManager.StarGoals is [var goal, ..]) yield return ("GoalInfo", () => UIManager.Show(new ModalDefinition_GoalInfo(goal, isTask: false)));
        yield return ("Pluck", static () => UIManager.Show(UIPanel_GoalFogInfo_ElfPowerPanel.Path));
        yield return ("MorePluck", static () => UIManager.Show(UIPanel_GoalFogInfo_GoPanel.Path));
        yield return ("Shop", UberShopSystem.OpenUberShop);
        yield return ("DewStore", UberShopSystem.OpenPremiumShop);
        yield return ("Tasks", Opener("PremiumShop/UIPanel_DailyTask"));
        yield return ("Offers", Opener("PremiumShop/UIPanel_BillingGroup"));
        yield return ("FirstPack", Opener("PremiumShop/UIPanel_PrimaryPack"));
    }

    static IEnumerable<(string Name, Action Open)> OverTheBoard()
    {
        yield return ("FullHud", ShowFullHud);
        yield return ("SleepingHouse", ShowSleepingHouse);
    }

    /// <summary>
    /// Opens nothing yet, but returns the action for the press. "PremiumShop/UIPanel_DailyTask"
    /// becomes "Prefabs/Plume/PremiumShop/UIPanel_DailyTask".
    /// </summary>
    static Action Opener(string path) => () => UIManager.Show(Folder + path);

    /// <summary>The home camp when the player has everything.</summary>
    static void ShowFullHud()
    {
        var hud = CommonUISystem.Instance.mainPanel;
        Widget[] doors =
        [
            hud.plume_profile, hud.friendBtn, hud.mailBtn, hud.InfoldBtn, hud.LockScreenBtn, hud.mergeAssistantBtn,
            hud.Obj_DragonBookButton, hud.UberShopButton, hud.btn_Home_ChooseLevel,
        ];
        // Shows each door whatever the player has reached, and nothing in this method hides it
        // again.
        foreach (var door in doors) door.SceneObject.Active = true;
        (hud.mailBtn.News, hud.UberShopButton.News) = (3, 2);
        hud.InfoldBtn.UpdatePip();
        UIHudButton[] offers =
        [
            Offer("1f4cb", "HUD/Tasks", 2), Offer("1f381", "HUD/Gifts", 1), Offer("1f3ab", "HUD/Pass", 0, "12d 4h"),
            Offer("1f3f7-fe0f", "HUD/Offers", 0, "2d 5h"), Offer("1f9f3", "UI/Shop/Cases", 1), Offer("1f3a1", "HUD/Wheel"),
            Offer("1f341", "HUD/Leaves"), Offer("1f3c6", "HUD/Ranks"), Offer("2615", "HUD/Tea"), Offer("1f382", "HUD/Cake"),
            Offer("1f5dd-fe0f", "HUD/Key"), Offer("1f3ac", "HUD/Videos"),
        ];
        // The cast holds because the offers all come from Offer. The shelf reads News through it:
        // 2 for the tasks, 0 for the wheel.
        Pin(hud.SceneObject, 1, .45f, new UIShelf(3, 3, static it => ((UIHudButton)it).News, offers));
    }

    static UIHudButton Offer(string picture, string name, int news = 0, string timeLeft = "") =>
        new(picture, name, static () => { }) { News = news, TimeLeft = timeLeft };

    static void ShowSleepingHouse()
    {
        var house = DrawnObject.CreateInFreeCell("MonsterHouse_5");
        // No house, no sample: the bar, the camera and the smoke below all need its position.
        if (!house) return;
        // The bar's value and its text are set by hand and separately, so .4 and "4m" stay as they
        // are until something else changes them.
        var bar = Component_ProgressMeter.Create(house.SceneObject, "WorldUI_Slider_Sleep", height: 1.15f);
        (bar.Value, bar.Text, bar.Header) = (.4f, "4m", Terms.Find("UI/House/Asleep"));
        bar.TryInitSpeedUpButton(static () => { });
        var place = new Vector2(house.SceneObject.Position.X, house.SceneObject.Position.Y);
        CameraManager.Instance.CenterAt(place + new Vector2(-.6f, .5f));
        // Waits three seconds after the camera was sent there. The place is the one read at the
        // press, even if the house has been moved since.
        DelayInvoke.DelayDo(() => EffectRenderer.Play("ParticleRoot_ChimneySmoke", place + new Vector2(-.3f, .7f)), 3);
    }
}
