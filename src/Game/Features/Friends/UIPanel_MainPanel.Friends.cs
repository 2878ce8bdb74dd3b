namespace Corvalis.Brambleton;

/// <remarks>Friends come to those whose creatures have pluck enough.</remarks>
public sealed partial class UIPanel_MainPanel
{
    const float LongestWaitForFriends = 5; // seconds

    internal static void ClickFriendBtn()
    {
        BouncingArrow.Disable(HelpArrowTypeID.Friends);
        if (!LocalDB.AreNeighboursUp(HomePower))
        {
            UIManager.ShowUIFloatingText(Terms.Say("UI/Friend/Opens", LocalDB.UnlockFriendPower), picture: "1f525");
            return;
        }
        if (WaitToInitSocial) return;
        WaitToInitSocial = true;
        var giveUp = DelayInvoke.DelayDo(static () => AnswerFriendBtn(isThere: false), LongestWaitForFriends, ignoreTimeScale: true);
        FirestoreSocialDataManager.RequestSocialInit(isMask: true, isThere =>
        {
            giveUp?.Stop();
            AnswerFriendBtn(isThere);
        });
    }

    /// <summary>As long as nobody answers, tips and queued panels wait, too. So an answer that comes too late counts no more.</summary>
    static void AnswerFriendBtn(bool isThere)
    {
        if (!WaitToInitSocial) return;
        WaitToInitSocial = false;
        UIMostTopInteractiveMask.Instance.Close();
        if (isThere)
        {
            UIManager.Instance.OpenUIPanel(UIPanel_Friend.Path, UILayer.Normal);
            return;
        }
        UIManager.ShowUIFloatingText(Terms.Find("UI/DataLoadingFailed"));
        UIManager.Instance.ProgressCallBack();
    }
}
