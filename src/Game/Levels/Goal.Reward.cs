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
    public void DropReward()
    {
        m_received = true;
        string reward = GetNormalRewardPrefab();
        bool isPurple = IsFallenStar(Game.CurrentLevel?.Data.GoalRewardPrefab ?? "") && PurpleStarManager.CanCreatePurpleStar();
        if (isPurple) Drop(PurpleStar);
        if (reward != "" && !(isPurple && IsFallenStar(reward))) Drop(reward);
        Game.SaveLevelOrCamp(.3f);
    }

    /// <summary>Event levels give a thing for each goal, and say what it is.</summary>
    public void DropEventLevelReward()
    {
        m_received = true;
        var dropped = Drop(RewardPrefabName);
        if (dropped) FloatingText.CreateInfoText($"+{dropped.Definition.Name}!", InfoTextColorID.Green, dropped);
        Game.SaveLevelOrCamp(.3f);
    }

    static bool IsFallenStar(string prefabName) =>
        MatchObjectDefinition.Definitions.GetValueOrDefault(prefabName)?.Categories.Contains(CategoryID.NormalFallenStars) ?? false;

    /// <summary>In a level it strikes the ground; at home it just appears.</summary>
    static DrawnObject? Drop(string prefabName)
    {
        var dropped = Game.InAwayLevel
            ? DrawnObject.CreateInFreeCell(prefabName, "ParticleRoot_EarthImpact", shakeCameraVerticalImpact: true, delayForAnim: SecondsOfFall)
            : DrawnObject.CreateInFreeCell(prefabName);
        DelayInvoke.DelayDo(() => AudioManager.Instance.Play(AudioManager.Instance.SFX_StarImpact), SecondsOfFall, ignoreTimeScale: true);
        return dropped;
    }
}
