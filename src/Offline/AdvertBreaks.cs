namespace Corvalis.Brambleton.Offline;

/// <summary>Stands in for adverts: a short break, and then the reward.</summary>
sealed class AdvertBreaks
{
    AdvertBreak? _running;

    /// <summary>There is one at a time.</summary>
    public bool IsReady => !_running || _running.Over is null;

    public void Show(string tag, int rewardId)
    {
        if (!IsReady)
        {
            Tell(tag, rewardId, hasSeenAll: false);
            return;
        }
        _running = new SceneObject("Advert", UIManager.GetUIParent(UILayer.MostTop)).Add<AdvertBreak>();
        _running.Over = hasSeenAll => Tell(tag, rewardId, hasSeenAll);
    }

    static void Tell(string tag, int rewardId, bool hasSeenAll) =>
        VantorSdkListener.Post("onReceiveReward", $"{(hasSeenAll ? 0 : 1)}|{rewardId}|{tag}");
}
