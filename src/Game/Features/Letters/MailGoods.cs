using System.Text.Json;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <summary>Hands over what lies in letters, once. The post has to throw a letter away first, and what it says may come late, or never.
/// So it is written down before who waits for what; then the next letters tell, for whatever isn't among them was thrown away.</summary>
public static class MailGoods
{
    internal const string OwedKey = "MailOwed";
    const int PatienceForPost = 10;

    /// <summary>About these the post has been asked, and hasn't answered yet.</summary>
    static HashSet<string> s_asked = [];

    static List<MailData> Owed
    {
        get => Prefs.GetString(OwedKey) is { Length: > 0 } text ? QVJson.Deserialize<List<MailData>>(text) ?? [] : [];
        set => Prefs.SetString(OwedKey, value.Count == 0 ? "" : JsonSerializer.Serialize(value));
    }

    /// <summary>Throws a letter away. What lies in it is the player's, unless he has it already.</summary>
    /// <param name="told">Gets whether it is gone.</param>
    /// <returns>False if the post was asked before, and hasn't answered yet.</returns>
    public static bool Throw(MailData letter, Action<bool> told)
    {
        if (!s_asked.Add(letter.mailId)) return false;
        bool wasOwed = IsOwed(letter);
        if (letter.HasGoods && !wasOwed)
        {
            Owed = [.. Owed, letter];
            Prefs.Save();
        }
        OrrinCloud.Instance.DeleteMail(OrrinCloud.GetUUid(), letter.mailId, reply =>
        {
            s_asked.Remove(letter.mailId);
            bool? isGone = Read(reply);
            if (isGone == true) Give(letter);
            else if (isGone == false && !wasOwed) Forget(letter); // asked twice, it may have been the first time
            told(isGone == true);
        }, PatienceForPost);
        return true;
    }

    /// <summary>Called when letters have come.</summary>
    public static void Settle()
    {
        foreach (var letter in Owed)
            if (s_asked.Contains(letter.mailId)) continue;
            else if (Globals.mailDataList.Exists(it => it.mailId == letter.mailId)) Forget(letter);
            else Give(letter);
    }

    static bool IsOwed(MailData letter) => Owed.Exists(it => it.mailId == letter.mailId);

    static void Forget(MailData letter) => Owed = Owed.FindAll(it => it.mailId != letter.mailId);

    static void Give(MailData letter)
    {
        if (Deal.Claim(IsOwed(letter), () => Unpack(letter), mark: () => Forget(letter))) letter.hasRead = true;
    }

    static void Unpack(MailData letter)
    {
        var goods = letter.goodsList!;
        if (Happening.Of(letter.mailCategory) is { } place)
        {
            Send(goods, place);
            return;
        }
        switch (letter.mailCategory)
        {
            case MailCategory.Special_ElfRetrieve:
                Globals.ClaimGoodsReward([new(GoodsType.Special_ElfRetrieve)], RewardFromType.Special_ElfRetrieve, showGoodsPanel: true);
                break;
            default:
                if (UIManager.GetLastUseGoodsShipShowingUI())
                    PopupUIBase.FlyToShipDataList.AddRange(goods.Where(static it => it.goodsType == GoodsType.Item).Select(static it => new FlyToShipData(default, it.goodsName ?? "")));
                Globals.ClaimGoodsReward(goods, RewardFromType.Mail, showGoodsPanel: true);
                break;
        }
    }

    /// <summary>Things go to the place that the letter is about. Packs wait there until he comes, and so does all of it if he wants no ships.</summary>
    static void Send(List<GoodsData> goods, Happening place)
    {
        var purse = goods.FindAll(static it => it.goodsType is not (GoodsType.Item or GoodsType.Billing));
        Globals.ClaimGoodsReward(purse, RewardFromType.Mail);
        var waiting = goods.FindAll(static it => it.goodsType == GoodsType.Billing || it.goodsType == GoodsType.Item && !Game.GoodsShipOn);
        if (waiting.Count > 0) place.Keep(waiting);
        if (!Game.GoodsShipOn) return;
        List<ShipCollectData> cargo = [.. goods.Where(static it => it.goodsType == GoodsType.Item).SelectMany(it => ShipCollectData.Many(place.NameOf(it.goodsName ?? ""), it.goodsCount))];
        if (cargo.Count > 0 && UIManager.GetLastUseGoodsShipShowingUI()) GoodsShipManager.CreateFlyGoodsShip(cargo, CommonUISystem.Instance.mainPanel.EventPullDataBtn.SceneObject.Position);
        GoodsShipManager.CollectToShip(place.Cargo, cargo);
        place.Coming.AddRange(cargo.Select(static it => new FlyToShipData(default, it.prefabName ?? "")));
    }

    /// <returns>Null for no answer.</returns>
    static bool? Read(string? reply) =>
        reply is null || QVJson.TryRead<JsonObject>(reply)?["status"] is not { } status ? null : $"{status}" == "1";
}
