using static Corvalis.Brambleton.HudPlace;

namespace Corvalis.Brambleton;

/// <summary>Says in which kinds of places a part of the HUD is shown. Whoever adds a part adds its line.</summary>
static class HudRules
{
    static readonly (Func<UIPanel_MainPanel, Widget> Part, HudPlace Places, Func<bool>? Condition)[] All =
    [
        (static hud => hud.settingBtn, Everywhere, null),
        (static hud => hud.recoverGameDataBtn, Home, CanRecoverGame),
        (static hud => hud.Bar_Coins, Everywhere, null),
        (static hud => hud.Bar_Stone, default, null),
        (static hud => hud.Bar_Premium, Everywhere, null),
        (static hud => hud.Bar_Energy, Home, null),
        (static hud => hud.Bar_IslandEnergy, Island, null),
        (static hud => hud.Bar_IslandPower, Island, null),
        (static hud => hud.GoalContainer, Everywhere, null),
        (static hud => hud.TopLevelGoal, HudPlace.Level, static () => Game.CurrentLevel is { Data.HasWinCondition: true }),
        (static hud => hud.TopLevelTime, HudPlace.Level, static () => Game.InAChallengeArea),
        (static hud => hud.Obj_PointsArea, Home, null),
        (static hud => hud.plume_profile, Home | Island, HasBegun),
        (static hud => hud.friendBtn, Home, null),
        (static hud => hud.mailBtn, Home, HasWonALevel),
        (static hud => hud.saveBtn, Home, static () => !CanRecoverGame()), // one way to the account is enough
        (static hud => hud.helpBtn, Home | Island, VantorSdk.IsAIHelpInitialized),
        (static hud => hud.mergeAssistantBtn, Everywhere, static () => Game.Place.HasMagic),
        (static hud => hud.Obj_DragonBookButton, Home, static () => IsDone(TutorStep.Tip_DragonBook)),
        (static hud => hud.UberShopButton, Home | HudPlace.Level, IsShopThere),
        (static hud => hud.btn_Home_ChooseLevel, Home, AreLevelsThere),
        (static hud => hud.btn_Level_Exit, Away, null),
    ];

    /// <param name="place">None before the first place is there: then only what is shown everywhere is.</param>
    public static void Apply(UIPanel_MainPanel hud, HudPlace place)
    {
        foreach (var (part, places, condition) in All)
            part(hud).SceneObject.Active = (places == Everywhere || (places & place) != 0) && (condition is null || condition());
        foreach (var feature in hud.Features)
            if (feature.ComesWithRules) feature.SceneObject.Active = (feature.Places & place) != 0 && feature.IsDue;
    }

    public static void HideAll(UIPanel_MainPanel hud)
    {
        foreach (var (part, _, _) in All) part(hud).SceneObject.Active = false;
    }

    /// <summary>Until he knows the book, a player without an account may have one elsewhere.</summary>
    static bool CanRecoverGame() =>
        LocalDB.loginState is UserLoginState.None or UserLoginState.Anonymous && Game.GameState == GameStateID.InLevel
        && !IsDone(TutorStep.Tip_DragonBook) && Game.CurrentLevel!.Data.FogGoals.ContainsKey(FogGroupID.A);

    /// <summary>Of all levels, only challenges have one.</summary>
    static bool IsShopThere() => Game.InAHomeArea ? IsDone(TutorStep.Tip_ItemStore) : Game.InAChallengeArea && ChallengeLevelController.HasShop;

    /// <summary>Who has hatched comes first, and then the first fog, which his pluck lifts.</summary>
    internal static bool HasBegun() => IsDone(TutorStep.SD_MergeStep3) && (Game.CurWaitInQueueFlyPower == 0 || !IsFirstFogThere);

    static bool IsFirstFogThere => Board.Exists && Board.Instance.GetFogArea(FogGroupID.A) is var fog && fog && !fog.IsLifting;

    /// <summary>From the first fog on, but not between the two lessons on Dream Eggs.</summary>
    static bool AreLevelsThere() => HasBegun() && (!IsDone(TutorStep.Tip_SoulEgg1) || IsDone(TutorStep.Tip_SoulEgg2));

    static bool HasWonALevel() => LevelDataManager.WasWon(Consts.LEVEL_START_1);

    static bool IsDone(TutorStep lesson) => !UI_TutorManager.IsPending(lesson);
}
