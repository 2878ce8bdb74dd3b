using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <remarks>What craftsmen do.</remarks>
public sealed partial class WorldBubble
{
    const string Beaver = "1f9ab", Aunt = "1f477";

    /// <summary>Offers to build, and says how long it takes. While all craftsmen are busy, somebody else may come.</summary>
    public static WorldBubble ShowBuilding(Workplace place, Action build)
    {
        var news = Time(UIGlobal.GetFormatTime(place.GetDelay()));
        var usual = new BubbleWay(Beaver, Terms.Find("UI/Build/Go"), Green, build);
        return UIHelper.IsCanUseBoostWR
            ? ShowOver(place, news, usual, new BubbleWay(Aunt, Terms.Find("UI/Build/Aunt"), Blue, () => SendHelper(place)))
            : ShowOver(place, news, usual);
    }

    /// <summary>Offers the next of several steps.</summary>
    /// <param name="price">None if it is a present.</param>
    public static WorldBubble ShowSteps(Workplace place, int all, int left, PrefabItem? price, Action work)
    {
        var bubble = ShowOver(place, Steps(all, left - 1), price is null ? new BubbleWay(Beaver, Terms.Find("UI/Btn/Free"), Green, work) : BubbleWay.For(price, work));
        bubble.Pulse(all, left);
        return bubble;
    }

    public static WorldBubble ShowPrice(DrawnObject thing, PrefabItem price, Action pay) => ShowOver(thing, news: null, BubbleWay.For(price, pay));

    /// <summary>The nearest one who can.</summary>
    static void SendHelper(Workplace place)
    {
        if (UIHelper.FindDrawnObjectByCondition(static it => it is WorkerObject helper && helper.IsCanWorker()) is WorkerObject found) found.SendWorkerToBuild(place);
    }
}

public readonly partial record struct BubbleWay
{
    /// <summary>A price in island tea.</summary>
    public static BubbleWay For(PrefabItem price, Action pay) =>
        new("1fad6", $"{price.num}", Green, pay, IsTooDear: !LocalDB.IsInfiniteEnergy && !Currencies.CanAfford(price.Currency, price.num));
}
