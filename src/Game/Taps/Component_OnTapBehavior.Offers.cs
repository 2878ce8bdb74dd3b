namespace Corvalis.Brambleton;

/// <remarks>Things on the board that offer something.</remarks>
public sealed partial class Component_OnTapBehavior
{
    /// <summary>The balloon that the wind has brought. If another one is still about, it goes.</summary>
    public void CustomCall_FlyADTapped()
    {
        if (UI_TutorManager.IsTutoring) return;
        QVAnalyticsHelper.FirebaseTrackEvent("freeballoon_video_show");
        UIManager.Instance.OpenUIPanel(Component_Plume_UIPanel_VideoBalloon.Path);
        var other = VideoBalloonRewardSystem.ADWindLoot;
        if (other && other != m_owner) other.DestroyDrawnObject();
        VideoBalloonRewardSystem.ADWindLoot = m_owner;
    }
}
