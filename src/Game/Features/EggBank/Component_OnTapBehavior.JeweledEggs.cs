namespace Corvalis.Brambleton;

public sealed partial class Component_OnTapBehavior
{
    /// <summary>It goes to the egg bank, where there is one with room for it.</summary>
    public void CustomCall_JeweledEggTapped()
    {
        if (!QVEggBankManager.IsFeatureActive() || !m_owner.Idle) return;
        var button = CommonUISystem.Instance.mainPanel.EggBankBtn;
        if (QVEggBankManager.IsFull())
        {
            button.ShowFullStatus();
            return;
        }
        Deal.Close(() =>
        {
            m_owner.TryFlyToUIAtScreenLocation(button.SceneObject);
            QVEggBankManager.AddEgg(updateNow: true);
        });
        button.OnPlaceReady();
    }
}
