using static Corvalis.Brambleton.TutorStep;

namespace Corvalis.Brambleton;

public sealed partial class Component_FogArea
{
    /// <summary>Lifts it if it is ready; else it says what it asks for.</summary>
    public void Tapped()
    {
        if (m_inCompletionPhase || UIManager.IsPacking) return;
        if (isKeyedFog) Modal_MysticCloudLock.Show(this);
        else if (IsAnyPremiumType) OfferLand();
        else if (isIslandFog) TryPayIslandPower();
        else if (IsReady)
        {
            if (IsIslandStartLand) BeginIslandStory();
            Unfog();
            return;
        }
        else if (isLeafActivityFog) TellAboutLeaves();
        else InLevel_UIEventHandler.TryShowFogGoalInfoPanel(this);
        ShakeSign();
    }

    /// <summary>A ship has run aground there.</summary>
    static void BeginIslandStory()
    {
        if (UI_TutorManager.currentTutorStep == Tip_DemonIsland1)
        {
            UI_TutorManager.UpdateTutorState(Tip_DemonIsland1, isPending: false);
            UI_TutorManager.GoNextTutor();
        }
        else if (UI_TutorManager.GetTutorState(Tip_DemonIsland2) && Game.InAHomeArea && !UI_TutorManager.IsTutoring)
        {
            DemonIslandManager.StartBrokenShip();
            UI_TutorManager.RunTutorWithTutorStep(Tip_DemonIsland2);
        }
    }

    void TellAboutLeaves()
    {
        if (LeafActivityManager.CheckActivityOpened()) UIManager.Instance.OpenUIPanel("Prefabs/Plume/MapleLeaf/UIPanel_MapleLeaf_LandInfo", UILayer.Normal);
        else UIGlobal.ShowLeafActivityNoOpenTip(DragonPowerIcon);
    }

    void IGameObjectInputListener.On_GameObject_Tapped() => Tapped();
}
