/*
 * Leads straight to the films page, but only at home, once the first level is won and films are
 * unlocked, and while the gifts button is hidden.
 */
namespace Corvalis.Brambleton;

/// <summary>The short way to the films at home.</summary>
public sealed class UI_VideoReward() : OfferButton(order: 330, "1f3ac", "HUD/Videos")
{
    public override void CheckStatus()
    {
        // Goes by that button's present state, so it should be updated first.
        bool isAmongGifts = CommonUISystem.Instance.mainPanel.FreeRewardsBtn.SceneObject.Active;
        SceneObject.Active = Game.InAHomeArea && !isAmongGifts && LevelDataManager.WasWon(Consts.LEVEL_START_1) && !Component_Plume_FreeRewards.AreFilmsLocked;
        Face.News = UI_FreeRewards_Btn.HasFilmGift ? 1 : 0;
    }

    public override void Event_BtnClicked() => UIManager.Show(Doors.Gifts, Doors.Films, UILayer.Popup);
}

public sealed partial class UIPanel_MainPanel
{
    public UI_VideoReward VideoRewardBtn { get; } = new();
}
