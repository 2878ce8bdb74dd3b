namespace Corvalis.Brambleton;

/// <remarks>What a panel shows as a prize is handed over from there.</remarks>
public static partial class RewardItemSystem
{
    /// <summary>Gives the player what a panel shows, once. It is booked at once; pictures of it fly from there to where it goes.</summary>
    /// <param name="isDue">Whether he has earned it and not got it yet.</param>
    /// <param name="mark">Remembers that he has it.</param>
    /// <param name="isEvent">Where no ship comes, things go straight to the board, not home.</param>
    /// <returns>Whether he has got it now.</returns>
    public static bool Claim(bool isDue, RewardGroup? prizes, RewardFromType from, Widget shownAt, Action mark, bool isEvent = false)
    {
        IReadOnlyList<RewardID> all = prizes?.groupData ?? [];
        if (!Deal.Claim(isDue, Give, mark)) return false;
        if (shownAt) foreach (var prize in all) FlyToBar(prize, shownAt.SceneObject);
        return true;

        void Give()
        {
            bool isShipDrawn = shownAt && Game.GoodsShipOn && UIManager.GetLastUseGoodsShipShowingUI();
            if (isShipDrawn) PopupUIBase.FlyToShipDataList.AddRange(all.Where(static prize => prize.type == nameof(RewardType.Item))
                .Select(prize => new FlyToShipData(shownAt.SceneObject.Position, prize.name)));
            GiveReward(all, from, showTip: false, isEvent);
        }
    }

    static void FlyToBar(RewardID prize, SceneObject start)
    {
        var hud = CommonUISystem.Instance.mainPanel;
        (UICollectEffectType Effect, Component_CurrencyBar Bar)? way = prize.type switch
        {
            nameof(RewardType.Premium) => (UICollectEffectType.Premium, hud.Bar_Premium),
            nameof(RewardType.Emblems) => (UICollectEffectType.sell, hud.Bar_Coins),
            nameof(RewardType.Energy) => (UICollectEffectType.IsLevelEngergy, hud.Bar_Energy),
            _ => null,
        };
        if (way is var (effect, bar)) UICollectEffect.StartPlay(effect, start, bar.Icon, prize.count);
    }
}
