using System.Text;

namespace Corvalis.Brambleton.Offline;

/// <summary>The world around the game, on this machine. It answers as the publisher's services would, so nobody needs a network to play.</summary>
public sealed class OfflineWorld : IPublisherSdk
{
    readonly Identity _identity;
    readonly DocumentStore _documents;
    readonly Accounts _accounts;
    readonly Leaderboards _ranks;
    readonly Neighbourhood _neighbours;
    readonly SortingOffice _post;
    readonly CloudFunctions _functions;
    readonly Shop _shop;
    readonly AdvertBreaks _adverts = new();
    readonly EventDiary _diary;
    readonly GiftCodes _codes;
    readonly Action<string> _copyText;
    readonly string _folder;

    /// <summary>One of his drawers can't be reached, which may be for ever. Whoever knows that and tries again means all the rest.</summary>
    bool _hasToldOfAway;

    OfflineWorld(string folder, Action<string> copyText)
    {
        _folder = folder;
        string cloud = Path.Combine(folder, "cloud");
        string shared = PublisherSettings.DocumentFolder is { Length: > 0 } named ? named : cloud;
        _identity = new(cloud, shared);
        _documents = new(cloud, shared, _identity);
        _accounts = new(_identity, _documents);
        _ranks = new(cloud, _identity);
        _neighbours = new(cloud);
        _post = new(cloud, _neighbours);
        _functions = new(new(_neighbours, _ranks), _ranks);
        _shop = new(new(Path.Combine(folder, "orders.txt")));
        _diary = new(Path.Combine(folder, "diary.txt"));
        _codes = new(folder);
        _copyText = copyText;
    }

    /// <summary>Puts the game into it, before the game begins.</summary>
    /// <param name="folder">Where the player's data lies.</param>
    /// <param name="copyText">Puts a text where the player can paste it from.</param>
    public static void Open(string folder, Action<string> copyText)
    {
        var world = new OfflineWorld(folder, copyText);
        VantorSdk.Services = world;
        OrrinHttpHelper.Home = new CloudAnswers(world._codes, world._post, world._diary);
    }

    /// <summary>Whoever has played has left something. The very first start only names the machine.</summary>
    bool KnowsPlayer => Traces.Any(static it => !Path.GetFileName(it).StartsWith("account", StringComparison.Ordinal));

    /// <summary>All in which something is written down of him, but for the diary. Other things may lie there, too.</summary>
    string[] Files => [.. _codes.Files, .. Traces];

    /// <summary>What lies in files that are surely the game's. Codes may be somebody else's, and locked. Who he is goes last.</summary>
    IEnumerable<string> Traces => [.. _shop.Files, .. _neighbours.Files, .. _post.Files, .. _ranks.Files, .. _documents.Files, .. _identity.Files];

    /// <summary>What isn't listed needs no answer.</summary>
    public object? Call(string method, params object?[] arguments)
    {
        switch (method, arguments)
        {
            case ("getConfig", [int id]): return _identity.ConfigOf(id);
            case ("getRemoteConfigString", [string key]): return RemoteValues.TextOf(key);
            case ("getRemoteConfigInt", [string key]): return RemoteValues.NumberOf(key);
            case ("getFirebaseUserId", _): return _identity.Account;
            case ("knowsPlayer", _): return KnowsPlayer;
            case ("getPaymentData", [int id]): return PriceList.RecordOf(id);
            case ("getPaymentDatas", _): return PriceList.AllRecords();
            case ("termOfPrices", _): return "Offline/Shop_Tag";
            case ("moneyLeft", _): return Terms.Say("Offline/Shop_Left", PriceList.TagOf(_shop.MoneyLeft));
            case ("daysUntilMoney", [int id]): return _shop.DaysUntilMoney(id);
            case ("termOfAdverts", _): return "Offline/Advert_Note";
            case ("isNetworkConnected" or "isNotificationEnabled", _): return true;
            case ("hasRewardAd", _): return _adverts.IsReady;
            case ("canRate", _): return PublisherSettings.StorePage != "";
            case ("hasFull" or "hasNotch" or "isAIHelpInitialized", _): return false;
            case ("isGoogleLogin", _): return _accounts.IsGoogleLogin;
            case ("isLogin", _): return _accounts.IsLogin;
            case ("me", _): return _accounts.Me;
            case ("encodeParams", [string text]): return Convert.ToBase64String(Encoding.UTF8.GetBytes(text));

            case ("copyText", [string text]): _copyText(text); break;
            case ("rate", _): Links.TryOpenPage(PublisherSettings.StorePage); break;
            case ("forceQuit", _): FrameLoop.End(); break;
            case ("loadAIHelpUnreadMessageCount", _): VantorSdkListener.Post("unreadMessageCount", "0"); break;

            case ("pay", [int id]): _shop.Offer(id, payload: null); break;
            case ("pay", [int id, string payload]): _shop.Offer(id, payload); break;
            case ("query", [int id]): _shop.BringWhatWaits(id); break;
            case ("isSubscriptionActive", [int id]): _shop.TellSubscription(id); break;
            case ("showRewardAd", [string tag, int rewardId]): _adverts.Show(tag, rewardId); break;

            case ("loginGoogle", _): _accounts.LoginGoogle(); break;
            case ("logoutGoogle", _): _accounts.LogoutGoogle(); break;
            case ("login", _): _accounts.Login(); break;
            case ("logoutFacebook", _): _accounts.LogoutFacebook(); break;

            case ("initFirestoreAfterSignIn", [string provider]): _accounts.SignIn(hasName: provider != "anonymously"); break;
            case ("initializeAndLinkFacebookAfterSignIn", _): _accounts.SignIn(hasName: true); break;
            case ("readFirestore", ["configs", string document]): _documents.ReadSchedule(document); break;
            case ("readFirestore", [string name, ..]): _documents.Read(name); break;
            case ("beginFirestoreCopy", _): _documents.Begin(); break;
            case ("setFirestore", [string name, string json]): _documents.Write(name, json); break;
            case ("deleteFirestore", [string name]): _documents.Delete(name); break;
            case ("cloudfunction", [string name, ..]): _functions.Call(name, arguments.ElementAtOrDefault(1) as string); break;
            case ("canForgetPlayer", _): return CanForget();
            case ("leavesCopy", _): return LeavesCopy();
            case ("forgetPlayer", _): Forget(); break;
            case ("forgetFormerPlayer", _): ForgetFormer(); break;

            case ("readDiary", _): return _diary.Read();
            case ("burnDiary", _): return _diary.Burn(forEver: false);
            case (['t', 'r', 'a', 'c', 'k', ..] or "setUserProperty", [string what, string details]): Report(what, details); break;
            case ("logError", [string error]): _diary.Write("error", error); break;
        }
        return null;
    }

    /// <summary>The diary always knows of it; somebody else does only if he was named, and the player doesn't mind.</summary>
    void Report(string what, string details)
    {
        _diary.Write(what, details);
        if (PublisherSettings.EventServer == "" || Track.Disabled) return;
        OrrinHttpHelper.Instance.MakeRequest(PublisherSettings.EventServer, callback: null, [new("appid", Identity.AppId), new("event", what), new("data", details)]);
    }

    bool CanForget()
    {
        try
        {
            if (!Array.TrueForAll(Files, QVFileHandler.CanDelete)) return false;
            bool isNews = _documents.IsAnyAway && !_hasToldOfAway;
            _hasToldOfAway |= isNews;
            return !isNews;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            EngineLog.Notice($"The player can't be forgotten yet: {e.GetType().Name}");
            return false;
        }
    }

    /// <summary>Asked when he reads what will go. A drawer that is back by then is promised to him, too: should it go away again, he hears of that first.</summary>
    bool LeavesCopy()
    {
        try
        {
            return _hasToldOfAway &= _documents.IsAnyAway;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return _hasToldOfAway = false;
        }
    }

    /// <summary>The player wants all of his data gone: then no copy stays behind, either.</summary>
    void Forget()
    {
        DeleteFiles();
        _identity.Forget();
        _diary.Burn(forEver: true);
    }

    /// <summary>He has wanted that in a run that was cut off. Whoever plays now is known again.</summary>
    void ForgetFormer()
    {
        _identity.Open(_identity.Login); // some of his copies may lie in the account
        DeleteFiles();
        _identity.Renew();
        _diary.Burn(forEver: false);
    }

    /// <summary>His other machines see by an empty folder that nothing is left there.</summary>
    void DeleteFiles()
    {
        _shop.Forget(); // somebody else's list may have the same name
        QVFileHandler.Sweep(Files, _folder);
    }
}
