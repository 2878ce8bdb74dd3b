namespace Corvalis.Brambleton;

public sealed partial class Goal
{
    const string PurpleStar = "Purple_Star_1";
    const float SecondsOfFall = .15f;

    /// <summary>The star or thing that the player gets for it; empty if there is none.</summary>
    public string GetNormalRewardPrefab()
    {
        var stars = PrefabDB.kPrefabNames_FallenStars;
        if (OverrideStarRewardIndex >= 0 && OverrideStarRewardIndex < stars.Length) return stars[OverrideStarRewardIndex];
        return RewardPrefabName != "" ? RewardPrefabName : Game.CurrentLevel?.Data.GoalRewardPrefab ?? "";
    }

    /// <summary>The reward falls onto the board. With luck, a purple star takes the place of an ordinary one.</summary>
    public void DropReward() => Deal.Claim(!m_received, mark: ForceReceive, give: () =>
    {
        string reward = GetNormalRewardPrefab();
        bool isPurple = IsFallenStar(Game.CurrentLevel?.Data.GoalRewardPrefab ?? "") && PurpleStarManager.CanCreatePurpleStar();
        if (isPurple) DropStar(PurpleStar);
        if (IsFallenStar(reward))
        {
            if (!isPurple) DropStar(reward);
        }
        else if (reward != "")
        {
            Drop(reward, "ParticleRoot_EarthImpact");
            PlayImpact();
        }
    });

    /// <summary>Event levels give a thing for each goal, and say what it is.</summary>
    public void DropEventLevelReward() => Deal.Claim(!m_received, mark: ForceReceive, give: () =>
    {
        var dropped = Drop(RewardPrefabName, "ParticleRoot_ShopBuyImpact");
        if (dropped) FloatingText.CreateInfoText(Terms.Say("HUD/Gain", dropped.Definition.Name), InfoTextColorID.Green, dropped, TextAppearLocationID.Right);
        PlayImpact();
    });

    static bool IsFallenStar(string prefabName) => MatchObjectDefinition.GetDefinition(prefabName)?.HasCategory(CategoryID.NormalFallenStars) ?? false;

    static void DropStar(string prefabName)
    {
        var star = Drop(prefabName, "ParticleRoot_EarthImpact", SecondsOfFall);
        var fall = star ? star.SceneObject.Get<Element_GoalStar_Anim>() : null;
        if (fall) fall.Fall(SecondsOfFall);
        DelayInvoke.DelayDo(PlayImpact, SecondsOfFall, ignoreTimeScale: true);
    }

    /// <summary>In a level it strikes the ground; elsewhere it just appears.</summary>
    /// <param name="seconds">Until it is there.</param>
    static DrawnObject? Drop(string prefabName, string impact, float seconds = 0) => Game.CurrentLevel is { Data.Place.Lasts: false }
        ? DrawnObject.CreateInFreeCell(prefabName, impact, shakeCameraVerticalImpact: true, delayForAnim: seconds)
        : DrawnObject.CreateInFreeCell(prefabName);

    static void PlayImpact() => Sounds.Play(static it => it.SFX_StarImpact);
}
