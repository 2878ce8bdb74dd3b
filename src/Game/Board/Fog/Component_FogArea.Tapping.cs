namespace Corvalis.Brambleton;

public sealed partial class Component_FogArea
{
    /// <summary>Lifts it if it is ready; else it says what it asks for.</summary>
    public void Tapped()
    {
        if (m_inCompletionPhase || UIManager.IsPacking) return;
        if (isKeyedFog) Modal_MysticCloudLock.Show(this);
        else if (IsAnyPremiumType) OfferLand();
        else if (IsReady && !isIslandFog)
        {
            Feature.Tell(it => it.OnFogTapped(this));
            Unfog();
            if (Kind == GameActionTypeID.DragonPower && Game.InAHomeArea) Feature.Tell(it => it.OnFogLifted(m_fogGroup));
            return;
        }
        else if (isIslandFog || isLeafActivityFog) Feature.Tell(it => it.OnFogTapped(this));
        else InLevel_UIEventHandler.TryShowFogGoalInfoPanel(this);
        ShakeSign();
    }

    /// <summary>Fog answers wherever it is touched. Where no sign hangs yet, it says which fog goes first.</summary>
    public void TappedBesideSign()
    {
        if (IsFogAreaVisibility) Tapped();
        else if (LiftsByPower && _board.FindMinFirstFogAreaInAHomeArea() is var first && first)
        {
            first.ShakeSign();
            UIManager.ShowUIFloatingText(Terms.Say("Board/FogInTurn", first.m_fogGoal!.TimesToComplete));
        }
    }

    void IGameObjectInputListener.On_GameObject_Tapped() => Tapped();
}
