namespace Corvalis.Brambleton;

public sealed partial class Component_FogArea
{
    /// <summary>Lifts it if it is ready; else it says what it asks for.</summary>
    public void Tapped()
    {
        if (m_inCompletionPhase) return;
        if (IsAnyPremiumType) InLevel_UIEventHandler.TryShowPremiumLandFogGoalInfoPanel(this);
        else if (IsReady) Unfog();
        else InLevel_UIEventHandler.TryShowFogGoalInfoPanel(this);
        if (!IsReady || IsAnyPremiumType) ShakeSign();
    }

    void IGameObjectInputListener.On_GameObject_Tapped() => Tapped();

    void IGameObjectInputListener.On_GameObject_DoubleTapped() { }

    void IGameObjectInputListener.On_GameObject_Held() { }

    void IGameObjectInputListener.On_GameObject_Released() { }

    void IGameObjectInputListener.On_GameObject_Hovered() { }
}
