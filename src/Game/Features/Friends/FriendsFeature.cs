/*
 * Ties friends to the rest of the game through the hooks of Feature. OnDate asks for the social
 * data, and a good answer settles owed gifts and tells OnFriends to all features. OnDay and
 * OnFriends work as a pair over _isDayTold: a new day opens the report of likes, and the next
 * OnFriends sends it and closes it. OnVisit builds the HUD that OnLeaving destroys, and OnHill
 * picks friends to stand on the way.
 */
using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <summary>Friends, and their gardens.</summary>
sealed class FriendsFeature() : Feature(order: 900)
{
    SceneObject? _visitHud;

    /// <summary>Whether the publisher has heard how yesterday was.</summary>
    bool _isDayTold = true;

    protected override IEnumerable<string> Memories => [FriendGoods.AllOwed];

    /// <summary>Whoever gets a name keeps the friends that he has found without one.</summary>
    protected internal override void OnSignedIn()
    {
        if (LocalDB.lastFirebaseID is not { Length: > 0 } last || LocalDB.firebaseID == "" || last == LocalDB.firebaseID) return;
        // The present account must be a named one, and the last one Anonymous or Apple. Going from
        // Anonymous to Apple under a new id moves the friends; staying Anonymous doesn't.
        if (LocalDB.loginState is UserLoginState.None or UserLoginState.Anonymous) return;
        if (LocalDB.lastLoginState is UserLoginState.Anonymous or UserLoginState.Apple) FirestoreSocialDataManager.RequestMoveFriends(last);
    }

    /// <summary>
    /// A new day clears the flag; otherwise it keeps its value, so a report still due stays due.
    /// </summary>
    protected internal override void OnDay(bool isNew) => _isDayTold &= !isNew;

    /// <summary>Told after the rest of the last day: how many like the garden is known only now.</summary>
    protected internal override void OnFriends()
    {
        if (_isDayTold) return;
        _isDayTold = true;
        // The likes have to be sent before the count is reset, or the figure would be lost.
        QVAnalyticsHelper.TrackItems("friends_system", "likes_number", LocalDB.GetLikesCountOneday());
        LocalDB.ResetLikeCount();
    }

    protected internal override void OnHudReady()
    {
        var hud = CommonUISystem.Instance.mainPanel;
        hud.friendBtn.Way = UIPanel_MainPanel.ClickFriendBtn;
        hud.UpdateFrienState();
    }

    protected internal override void OnDate(int pluck)
    {
        if (Game.InAHomeArea && LocalDB.AreNeighboursUp(DrawnObject.TotalDragonPower)) FirestoreSocialDataManager.RequestSocialInit(isMask: false, static isThere =>
        {
            if (!isThere) return;
            FriendGoods.Settle();
            // Asked for without a callback, so OnFriends is told without waiting for this list.
            FirestoreSocialDataManager.RequestGetFriendList(null);
            Tell(static it => it.OnFriends());
        });
    }

    protected internal override void OnPluck()
    {
        if (CommonUISystem.IsPluckCounted) CommonUISystem.Instance.mainPanel.UpdateFrienState();
    }

    protected internal override void OnLesson(TutorStep lesson)
    {
        if (lesson == TutorStep.Tip_Friend) QVAnalyticsHelper.TrackItems("friends_system", "unlock_friends", 1);
    }

    protected internal override void OnDayOver(List<object> figures)
    {
        QVAnalyticsHelper.TrackItems("friends_system", "help_tips", LocalDB.GetFriendHelpCount());
        LocalDB.ResetFriendHelpIDs();
        QVAnalyticsHelper.TrackItems("friends_system", "help_reward", LocalDB.GetFriendHelpRewardCount());
        LocalDB.ResetFriendHelpRewardCount();
    }

    protected internal override void OnVisit()
    {
        Patience.CountVisit();
        if (SaveData_Level.CurrentLoadedData?.m_cameraData is { } view) CameraManager.Instance.InitFromSaveData(view);
        _visitHud = new("Visit", UIManager.GetUIParent(UILayer.Background));
        var card = new UIPanel_FriendCamp();
        Pin(_visitHud, 0, 0, card);
        Pin(_visitHud, 0, 1, new UIHudButton("26fa", "HUD/Camp", card.OnExist, 148));
        card.RefreshUI();
    }

    /// <summary>Friends who have about as many stars as the player stand together, a little behind him.</summary>
    protected internal override void OnHill(HillLand hill)
    {
        int stars = LevelDataManager.TotalStarsEarned, awake = hill.Locations.Count(static it => it.IsAwake);
        var friends = FirestoreSocialDataManager.MyFriendDic.Values.Where(static friend => friend.Star > 0).OrderBy(friend => Math.Abs(friend.Star - stars)).Take(Component_Plume_FriendNode.Most).ToArray();
        // With fewer than two places awake, the upper bound awake - 1 below would fall under 1,
        // and Math.Clamp throws if its bounds are crossed.
        if (friends.Length == 0 || awake < 2) return;
        var node = new Component_Plume_FriendNode();
        node.Init([.. friends.Select(static friend => friend.Avatar)]);
        // Scales the nearest friend's stars to the places awake. With 10 awake, 50 stars and a
        // friend's 40, 10 * 40 / 50 = 8 gives index 7. A friend with 60 would get 12, which is cut
        // to 9 and gives 8. Math.Max avoids dividing by zero stars.
        hill.Welcome(node, Math.Clamp(awake * friends[0].Star / Math.Max(1, stars), 1, awake - 1) - 1);
    }

    protected internal override void OnLeaving()
    {
        if (_visitHud) _visitHud.Destroy();
    }
}
