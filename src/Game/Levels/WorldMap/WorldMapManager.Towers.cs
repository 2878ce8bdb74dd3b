/*
 * Runs the towers on the hill map, from their saved state to the prize for a finished group.
 * InitDevodavTowers sets up what was saved, and a second later the towers at won levels become
 * active. After a fresh win, ShootDevodavTowerPulse activates the tower beside that level once the
 * pulse lands. Taps on an active tower lead to PlayDevodavTowerDestroySequence, which notes the
 * tower in _saved, hands out the prize if its group is done, and then celebrates or lets the guide
 * speak. Progress is counted from IsInBed on the towers, while the save holds level names.
 */
namespace Corvalis.Brambleton;

/// <remarks>The Yawns on the hill, and what they guard.</remarks>
public sealed partial class WorldMapManager
{
    const int LastTap = 3;
    const float SecondsUntilArrows = 1, SecondsOfPulse = 2, SecondsUntilFeast = 1.4f;

    /// <summary>Has somebody been woken who slept in the boat?</summary>
    public bool IsDuzoRescued => AreAllTowersDestroyed(TowerGroup.Duzo);

    /// <summary>
    /// A type without a single tower on the map has a count of 0 and so passes as destroyed.
    /// </summary>
    public bool AreAllTowersDestroyed(string type) => GetRemainingTowers(type) == 0;

    public int GetRemainingTowers(string type) => Land.Towers.Count(tower => tower.Type == type && !tower.IsInBed);

    /// <summary>Such as 1/3.</summary>
    public string GetTowersDestroyedProgress(string type) =>
        $"{Land.Towers.Count(tower => tower.Type == type && tower.IsInBed)}/{Land.Towers.Count(tower => tower.Type == type)}";

    static QVZezoHud Guide => WorldMap_UIEventHandler.Instance.Guide;

    /// <summary>
    /// The order of TowerGroup.All decides which group comes first. A group qualifies through one
    /// tower that is still up beside a won level.
    /// </summary>
    TowerGroup? NextGroup => TowerGroup.All.FirstOrDefault(group => Land.Towers.Any(tower => tower.Type == group.Type && !tower.IsInBed && tower.Location.WasWon));

    /// <param name="completed">Its Yawn only notices while the player looks.</param>
    void InitDevodavTowers(WorldMapLocation? completed)
    {
        // The towers come first, because the suitcase and the boat below are shown or hidden by
        // counting them. Without a saved list, no tower is in bed.
        foreach (var tower in Land.Towers) tower.Show(tower.Location.IsAwake, _saved.m_yawnsInBed?.Contains(NameOf(tower)) == true);
        Land.Suitcase.Show(TowerGroup.Suitcase);
        // The suitcase needs both: a tower of its group still up, and one of them visible on the
        // map.
        Land.Suitcase.SceneObject.Active = !AreAllTowersDestroyed(TowerGroup.LevelRewards) && Land.Towers.Any(static tower => tower.Type == TowerGroup.LevelRewards && tower.SceneObject.Active);
        Land.Boat.Show(TowerGroup.Boat);
        Land.Boat.SceneObject.Active = !IsDuzoRescued;
        Land.Boat.SceneObject.Add<QVFlying>().Init(displacementY: 9, animationDuration: 2, new(0, 0)).StartFlying();
        Guide.SceneObject.Active = worldMapLocations.Exists(static location => location.WasWon);
        // The map may be gone when the second is over, so the callback checks the manager before
        // it touches the towers.
        DelayInvoke.DelayDo(() =>
        {
            if (this) ShowArrowsOverActiveTowers(completed);
        }, SecondsUntilArrows);
    }

    void ShowArrowsOverActiveTowers(WorldMapLocation? except = null)
    {
        // The excepted level keeps its tower inactive until the pulse has landed. The call from
        // there has no exception, so that tower joins the others.
        foreach (var tower in Land.Towers) tower.IsActive = !tower.IsInBed && tower.Location.WasWon && tower.Location != except;
    }

    /// <summary>The win flies over to the Yawn beside it, which notices.</summary>
    void ShootDevodavTowerPulse(WorldMapLocation from)
    {
        // Many levels have no tower, or one already in bed; then the win sends no pulse.
        var tower = Land.Towers.FirstOrDefault(tower => tower.Location == from && !tower.IsInBed);
        if (!tower) return;
        Sounds.Play(static it => it.SFX_DevodavTowerHitByEnergyFull);
        Land.Throw("2600-fe0f", from.SceneObject.LocalPosition, tower.SceneObject.LocalPosition, SecondsOfPulse, () =>
        {
            UIEffect.Play("ParticleRoot_LifeParticleHitEnemy", tower.SceneObject);
            Guide.SetExpression(QVZezoHud.Expression.Worried);
            ShowArrowsOverActiveTowers();
        });
    }

    void OnDevodavTowerTap(Component_DevodavTower tower)
    {
        if (!tower.IsActive)
        {
            ShowZezoQuestBubble();
            return;
        }
        Sounds.Play(static it => it.SFX_Bundle_DevodavTowerDamaged);
        // With LastTap at 3, the sequence starts at a count of exactly 3; at any other count the
        // guide only looks excited.
        if (tower.TapCount == LastTap) PlayDevodavTowerDestroySequence(tower);
        else Guide.SetExpression(QVZezoHud.Expression.Excited);
    }

    /// <summary>What it has guarded is the player's in the same moment; what follows is only a picture.</summary>
    void PlayDevodavTowerDestroySequence(Component_DevodavTower tower)
    {
        tower.PlayDestroyAnim();
        (_saved.m_yawnsInBed ??= []).Add(NameOf(tower));
        // This must be counted after the tower went to bed: with two of three there before, the
        // third brings the remaining count to 0.
        bool isFinished = AreAllTowersDestroyed(tower.Type);
        // First throws if nothing matches, so each tower type needs its entry in TowerGroup.All.
        var group = TowerGroup.All.First(group => group.Type == tower.Type);
        Deal.Close(() =>
        {
            // The prize is given before Save, so that one save holds both the tower's name and the
            // prize.
            if (isFinished) BringHome(group.Prize);
            Save();
        });
        int inBed = Land.Towers.Count(other => other.Type == tower.Type && other.IsInBed);
        DelayInvoke.DelayDo(() =>
        {
            if (!this) return;
            if (isFinished) Celebrate(group);
            else ShowZezoQuestBubble();
        }, SecondsUntilFeast);
    }

    /// <summary>It waits in the garden, and mostly that lies right behind the map.</summary>
    static void BringHome(string name)
    {
        // Away from home the prize is only noted in the save. At home it is made and dropped at
        // once, and nothing drops if no object could be made.
        if (!Game.InAHomeArea) SaveLoad.AddItemToSavedBringHomeRewards(name, BringHomeFromType.Level);
        else if (DrawnObject.Create_SaveData(MatchObjectDefinition.Definitions[name]!) is { } made) Level.BringHomeItems_Drop([made], BringHomeFromType.Level);
    }

    void Celebrate(TowerGroup group)
    {
        Guide.SetExpression(QVZezoHud.Expression.Impressed);
        // Other groups free nobody, so nothing shrinks for them. The freed object is switched off
        // only when its tween is done, else the shrinking would not be seen.
        var freed = group.Type == TowerGroup.LevelRewards ? Land.Suitcase : group.Type == TowerGroup.Duzo ? Land.Boat : null;
        if (freed) Tween.Scale(freed.SceneObject, "Freed", .5f, default, Ease.InBack).Done = () => freed.SceneObject.Active = false;
        Sounds.Play(group.Sound);
        Component_VictoryPopup.Show(Terms.Find($"{group.Feast}_Header"), Terms.Find($"{group.Feast}_Bullets"), () =>
        {
            if (this) JumpToHighestUnlockedLevel();
        }, group.Picture);
    }

    /// <summary>The guide says whom the player could see to bed next. With nobody left, it speaks of the next level.</summary>
    public void ShowZezoQuestBubble()
    {
        var open = worldMapLocations.Find(static location => location.IsAwake && !location.WasWon);
        // Towers go before levels. With one of three in bed, the wish gets 2 and the progress
        // reads "1/3". With neither a tower nor an open level left, no bubble appears.
        if (NextGroup is { } next) Guide.ShowGenericBubble(next.Picture, Terms.Say(next.Wish, GetRemainingTowers(next.Type)), GetTowersDestroyedProgress(next.Type));
        else if (open && open.ActiveLevelData is var level)
            Guide.ShowGoalBubble(level.LevelCompletion_PrefabName, level.LevelCompletion_PrefabAmount, Terms.Say("UI/Map/Next", level.NameOnMap));
    }

    /// <summary>Both forms of a level have the same one.</summary>
    static string NameOf(Component_DevodavTower tower) => LevelDataManager.LevelIndexInfoDict[tower.Location.RegularLevel.LevelIndex].Level;
}
