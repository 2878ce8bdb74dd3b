/*
 * Supplies named samples, each with an action that opens a panel. The sequence is lazy, and an
 * action does its work only when it is called. One made-up friend is shared by the samples of an
 * enumeration, so a dialog that changes him changes him for the others too.
 */
namespace Corvalis.Brambleton;

/// <summary>The older friends, whose service has none, and what belongs to them.</summary>
sealed class HubGallery : FeatureGallery
{
    protected override IEnumerable<(string Name, Action Open)> Samples
    {
        get
        {
            var somebody = new QVUserModel.Friend { Id = "1", Name = "Gudrun", DragonPower = 1234, StarCount = 56, ProfilePicUrl = "Profile_picture_3" };
            // Hands the tab its list directly, in place of a service's answer.
            yield return Panel<Component_Plume_FriendHub>("FriendHub", Component_Plume_FriendHub.Path, panel => panel.FriendsTab.OnFriendsLoaded([somebody]));
            yield return Panel<Component_Plume_FriendHub>("FriendInbox", Component_Plume_FriendHub.Path, panel =>
            {
                panel.OnInboxTabClicked();
                panel.InboxTab.OnResponse([new QVGiftRequestModel(somebody, null, "1", "Coin"), new QVFriendRequestModel(somebody, null, "2", "", 0)]);
            });
            yield return ("OldProfile", static () => UIManager.Show(Component_Plume_EditCampProfile.Path));
            yield return ("BlockOrReport", () => UIManager.Show(new ModalBlockOrReportDefinition(somebody, null)));
            yield return ("Unblock", () => UIManager.Show(new ModalBlockUnBlockDefinition(isBlockAction: false, somebody, null)));
            yield return ("Report", () => UIManager.Show(new ModalReportDefinition(somebody)));
            yield return ("Reported", static () => UIManager.Show(Component_Plume_ModalReportOkay.Path));
            yield return ("Warned", static () => UIManager.Show(Component_Plume_ModalReportReceived.Path));
            // No expireTime is set, so it stays at DateTime.MaxValue: the countdown is blank and
            // the panel doesn't close by itself.
            yield return ("Banned", static () => UIManager.Show(Component_Plume_ModalBanReceived.Path));
            yield return ("Leagues", LeagueSystem.ShowLeaguePanel);
            yield return ("Ranks", static () =>
            {
                // Starting at the present count tops the stages up to eight instead of adding
                // eight at each opening. For i = 3 the entry gets id 4, scores 30 to 40, stage 2
                // and four rewards; for i = 4 the stage is 0.
                for (int i = StageData.Count; i < 8; i++)
                    StageData.StageRewards.Add(new() { stageId = i + 1, startScore = i * 10, endScore = i * 10 + 10, stage = i % 3 == 0 ? i / 3 + 1 : 0, rewardName = "Vuzozuzazed_3", rewardCount = i + 1 });
                // Far above 80, the highest end score that the loop can make.
                StageActivity.Instance.SetStageScore(12_500);
                UIManager.Show(UIPanel_Rank.Path);
            });
        }
    }
}
