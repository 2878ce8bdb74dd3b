namespace Corvalis.Brambleton;

/// <summary>The skipper comes each day, and has his list from the first win on.</summary>
sealed class TraderFeature() : Feature(order: 10)
{
    const float SecondsUntilThanks = 3;

    protected override IEnumerable<string> Memories => [DailyQuestManager.FirstClassDays];

    protected internal override void OnLoaded(SaveData_PlayerData? saved) => DailyQuestManager.Load(saved?.m_dailyQuestData);

    protected override void OnSaving(SaveData_PlayerData record) => record.m_dailyQuestData = DailyQuestManager.GetSaveDataObject();

    /// <summary>Whoever has helped a friend is back.</summary>
    protected internal override void OnArriving(LevelData place)
    {
        if (!place.Place.IsPlayed) return;
        DailyQuestManager.ConsumeHelpDataInLevel();
        Game.CurrentLevel!.BringHomeQuestHelpItem_CheckAndDrop();
    }

    protected internal override void OnDate(int pluck) => DailyQuestManager.CheckSeason();

    protected internal override void OnHome(bool isNewcomer)
    {
        if (!isNewcomer) DailyQuestManager.OnEnterCamp(forceSpawn: !HasShip);
    }

    protected internal override void OnVisit() => DailyQuestManager.OnEnterCamp(forceSpawn: !HasShip);

    /// <summary>Whoever brings him what he wishes for, to his ship or to the bubble over it, means to give it.</summary>
    protected internal override void OnDropped(DrawnObject thing, Vector2 point)
    {
        if (Game.InAHomeArea && !UI_TutorManager.IsTutoring && DailyQuestManager.HasQuest && thing.GetPrefabName() == DailyQuestManager.RequestedItem)
            Component_DailyQuest_Ship.TakeGiftAt(point);
    }

    /// <summary>The bay in which he lies.</summary>
    protected override Vector2? GetSight() => DailyQuestManager.OpenQuestID != "" ? new(7, 9) : null;

    protected internal override IEnumerable<Turn> GetGreetings() => [DailyQuestManager.LastList];

    /// <summary>The first level opens his list, in both of its forms.</summary>
    protected internal override void OnWon(LevelData level)
    {
        if (level.TimesWon != 1 || level.LevelID != LevelManager.FormOf(Consts.LEVEL_START_1)) return;
        if (LevelManager.Level_BTest) DailyQuestManager.VipRewardGroupIndex = -1;
        DailyQuestManager.ResetBP();
    }

    /// <summary>One of them may have finished the quest of the day.</summary>
    protected internal override void OnFriends()
    {
        if (FirestoreSocialDataManager.SelfTaskHelpData is not { HelpCompleted: true, QuestID: not "" } help) return;
        if (help.QuestID != DailyQuestManager.OpenQuestID || help.EndTime != DailyQuestManager.GetNextRefreshTimeUTC()) return;
        DailyQuestManager.CompleteQuestByFriend();
        DelayInvoke.DelayDo(() => Turns.Ask(Moment.Gift, () => UIManager.Instance.OpenUIPanel(new FriendLikeModalDefinition(help), UILayer.Normal)), SecondsUntilThanks);
    }

    static bool HasShip => DrawnObject.GetAllDrawnObjects().Any(static it => it.GetPrefabName() == MapElementsManager.DailyQuestPrefabName);
}

public sealed partial class UIPanel_MainPanel
{
    public Homeland_GiftHint Hint_Ballon { get; } = new("26f5", DailyQuestManager.CheckAnyRewardCanReceive);
}

public sealed partial class Level
{
    /// <summary>What the skipper has for whoever has helped a friend.</summary>
    internal void BringHomeQuestHelpItem_CheckAndDrop()
    {
        if (!Data.IsAHomeArea || DailyQuestManager.TakeHelpReward() is not { Length: > 0 } reward) return;
        var orb = LootOrb.Create(reward);
        if (!orb) return;
        orb.SetLabel("Dialogs/Friend_InviteFriendReward");
        DropLevelLootOrb(orb);
    }
}
