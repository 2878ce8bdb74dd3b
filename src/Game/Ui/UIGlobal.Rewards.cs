namespace Corvalis.Brambleton;

/// <remarks>How rewards come to the player, and what he can read about them.</remarks>
public static partial class UIGlobal
{
    const int BuffStep = 5;

    /// <summary>Sends a reward by ship, or lets it wait at home where there is no ship.</summary>
    public static void GiveReward(RewardItem reward, bool ShowTip = true)
    {
        if (Game.GoodsShipOn) SendByShip(reward);
        else RewardItem.AddItemToSaveHomeRewardList(reward);
        if (!ShowTip) return;
        string name = MatchObjectDefinition.Definitions.GetValueOrDefault(reward.PrefabName)?.Name ?? "";
        Toast.ShowTip(Terms.Say("SceneUI/Receive_Reward", name), InfoTextColorID.Green);
    }

    public static void ShowBuffWindow(RewardItemBuff? buff, bool hideFirstUI = false)
    {
        if (buff is null)
        {
            DEBUG.LogWarning("rewardItemBuff is null");
            return;
        }
        int value = buff.configBuffList.FirstOrDefault()?.buffValue ?? 0;
        var info = new ModalDefinition_BuffInfo(
            Terms.Find("UI/BuffTitle"), buff.buffText, buff.PrefabName, oldCount: Math.Max(value - BuffStep, 0), newCount: value);
        UIManager.Instance.OpenUIPanel(info, UILayer.PopupNear, ShowUIType.RemoveGenerialPopup, hideFirstUI);
    }

    /// <summary>Takes the colours of an icon away, as for what the player hasn't found yet, or gives them back.</summary>
    public static void SetDrawnIconColorToGray(DrawnObject icon, bool isGray = true)
    {
        var place = icon._iconOptions.container;
        if (place) place.Filter = isGray ? Pictures.Faded(.5f) : null;
        foreach (var effect in icon.m_root.GetAll<EffectRenderer>(inactive: true)) effect.SceneObject.Active = !isGray;
    }

    static void SendByShip(RewardItem reward)
    {
        GoodsShipManager.CollectToShip(reward.GetRewardFromType, [.. ShipCollectData.Many(reward.PrefabName, reward.Num)]);
        GoodsShipManager.TakeWaitingIcons(reward.GetRewardFromType);
    }
}
