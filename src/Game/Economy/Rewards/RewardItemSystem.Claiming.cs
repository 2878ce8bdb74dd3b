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
        if (!Deal.Claim(isDue, () => Give(prizes, from, shownAt, isEvent), mark)) return false;
        LetFly(prizes, shownAt);
        return true;
    }

    /// <summary>Sells for dew what a panel shows. It comes in the same way.</summary>
    /// <param name="countedAs">Where the day's sum of dew counts it.</param>
    /// <param name="mark">Remembers that he has bought it.</param>
    /// <returns>False if he can't pay any more; he is told so.</returns>
    public static bool Buy(int price, GemSpendTo countedAs, RewardGroup prizes, RewardFromType from, Widget shownAt, Action mark)
    {
        if (price > 0 && !Currencies.CanAffordOrTip(CurrencyID.Premium, price, useInfoText: true)) return false;
        bool isBought = Deal.Close(() =>
        {
            if (price > 0) Currencies.Charge(CurrencyID.Premium, price, EnumEconSpendType.BUY_ITEM);
            LocalDB.UpdateGemSpendInOneDay(countedAs, price);
            Give(prizes, from, shownAt, isEvent: true);
            mark();
        });
        if (!isBought) return false;
        LetFly(prizes, shownAt);
        Sounds.Play(static it => it.SFX_BuyFromShop);
        return true;
    }

    static void Give(RewardGroup? prizes, RewardFromType from, Widget shownAt, bool isEvent)
    {
        LayReady(prizes, shownAt);
        GiveReward(prizes?.groupData ?? [], from, showTip: false, isEvent);
    }

    /// <summary>Things that are given next fly from here into the ship that the open panel shows.</summary>
    public static void LayReady(RewardGroup? prizes, Widget shownAt)
    {
        if (!shownAt || !Game.GoodsShipOn || !UIManager.GetLastUseGoodsShipShowingUI()) return;
        PopupUIBase.FlyToShipDataList.AddRange((prizes?.groupData ?? []).Where(static prize => prize.type == nameof(RewardType.Item))
            .Select(prize => new FlyToShipData(shownAt.SceneObject.Position, prize.name)));
    }

    /// <summary>What went into the purse flies there.</summary>
    public static void LetFly(RewardGroup? prizes, Widget shownAt)
    {
        if (shownAt) foreach (var prize in prizes?.groupData ?? []) FlyToBar(prize, shownAt.SceneObject);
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
