/*
 * Adds the film button to the purchase question. OfferFilm decides whether the button shows and
 * remembers the kind of film, and Click_AdBtn later uses that kind to choose the dialog and its
 * reward. Only the chest film leads to LowerPrice, which lowers this question's own price through
 * a saved count.
 */
namespace Corvalis.Brambleton;

/// <remarks>Films in place of dew.</remarks>
public abstract partial class PurchaseQuestion
{
    ADRewardType m_ADRewardType;

    void OfferFilm(ModalDialogDefinition question)
    {
        m_ADRewardType = question.adRewardType;
        bool isOffered = question.showAdButton && m_ADRewardType != ADRewardType.WaitForSet && m_currencyCost > 0
            && AdManager.CanShowAD();
        adButton.SceneObject.Active = isOffered;
        if (isOffered) adButton.Text = Terms.Find(m_ADRewardType switch
        {
            ADRewardType.Energy => "Script/RV_Chalice_GetDialog_Header",
            ADRewardType.SleeperTime => "Script/RV_Wake_GetDialog_Header",
            ADRewardType.LevelTime => "SceneUI/AD/AddTime/Desc",
            ADRewardType.ReduceOpenChestCost => "Script/RV_Chest_GetDialog_Header",
            _ => "Script/RV_VideoRewards_Button",
        });
    }

    void Click_AdBtn()
    {
        switch (m_ADRewardType)
        {
            case ADRewardType.ReduceOpenChestCost:
                ModalDefinition_AD.Ask("Script/RV_Chest_GetDialog_Header", "Script/RV_Chest_GetDialog_Body", ADTag.Chest, LowerPrice, layer: UILayer.Normal);
                break;
            case ADRewardType.SleeperTime:
                ModalDefinition_AD.Ask("Script/RV_Wake_GetDialog_Header", "SceneUI/AD/AwakeElf/Desc", ADTag.WakeUpElf, Component_MonsterHome.WakeForFilm, layer: UILayer.Normal);
                break;
            case ADRewardType.Energy:
                // Closed directly and not through Answer, so neither the confirm nor the cancel
                // callback is run from here.
                UIManager.Instance.CloseUIPanel(this);
                ModalDefinition_AD.Ask("Script/RV_Chalice_GetDialog_Header", "SceneUI/AD/AddEnergy/Desc", ADTag.Energy, static () => Deal.Close(Currencies.GiveCup), layer: UILayer.PopupFront);
                break;
            default:
                EngineLog.Error("ad type is incorrect");
                break;
        }
    }

    /// <summary>Each film takes off a drop.</summary>
    void LowerPrice()
    {
        // The price is worked out from this saved count at each read, so the next line already
        // sees the new one. With a full cost of 3 and two films counted, 1 is left; this film
        // makes it 0, the button goes and the refresh shows the free label.
        if (m_currencyCost > 0) Prefs.SetInt(DrawnObject.ReducedCost + _guid, Prefs.GetInt(DrawnObject.ReducedCost + _guid) + 1);
        if (m_currencyCost == 0) adButton.SceneObject.Active = false;
        RefreshPurchasePanel();
    }
}
