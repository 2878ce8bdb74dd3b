/*
 * Checks when the offer button shows on the HUD, what buying or refusing does, and which answers
 * of the publisher are turned down. Begin starts the game at a given time on the same folder, so
 * successive calls play one player's later days. Without a server the offers come from the offline
 * world; with one, its fixed answer is used instead.
 */
using Corvalis.Brambleton.Offline;

namespace Corvalis.Brambleton.Tests;

/// <summary>The publisher makes an offer to one player only.</summary>
public sealed class PostcardTests : IDisposable
{
    /// <summary>
    /// Day numbers in the tests count from here.
    /// </summary>
    static readonly DateTime Monday = new(2026, 3, 2, 9, 0, 0);

    readonly TemporaryFolder _folder = new();
    /// <summary>
    /// Null until Begin has run, so each test has to call that first.
    /// </summary>
    GameRun _run = null!;

    static UIPanel_MainPanel Hud => CommonUISystem.Instance.mainPanel;

    public void Dispose()
    {
        // The run ends before its folder goes, as it may still use files there.
        _run.Dispose();
        _folder.Dispose();
    }

    /// <summary>Newcomers are left in peace. Once bought, or after two days, it is gone until the next week.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ItComesOnceAWeekToWhoHasSettledIn(bool isBought)
    {
        Begin(Monday);
        Assert.False(Hud.CRMOfferBtn.SceneObject.Active);
        Begin(Monday.AddDays(3));
        Assert.True(Hud.CRMOfferBtn.SceneObject.Active);
        // A known balance, so that what is left can be reckoned as 100 less the price.
        Currencies.SetCurrencyAmount(CurrencyID.Premium, 100, allowOverflowOfCap: true);
        if (isBought)
        {
            // Read before buying, because the offer is gone afterwards.
            int price = CRMOfferSource.Current!.Price;
            Hud.CRMOfferBtn.Event_BtnClicked();
            _run.Step(60);
            var panel = UIManager.GetLastShowingUI()!;
            Assert.NotNull(panel.SceneObject.GetAll<UIPhoto>().Single().Picture);
            panel.SceneObject.GetAll<UIPrice>().Single().Button.Tapped!();
            _run.Step(60);
            // The price is taken once, and six things wait on the ships, counted over all their
            // levels.
            Assert.Equal((100 - price, 6), (Currencies.Premium, GoodsShipManager.AllShipDataList.SelectMany(static ship => ship.ownedLevelList).Sum(static it => it.dataList.Count)));
        }
        else
        {
            // Goes to another level and back first, so that the offer also has to run out after
            // the HUD has been left.
            Game.GoTo(Consts.LEVEL_START_1);
            _run.Until(static () => Game.IsPlayable);
            Game.GoTo(Consts.LEVEL_HOME);
            _run.Until(static () => Game.IsPlayable);
            Clock.Step(TimeSpan.FromDays(2).TotalSeconds);
            _run.Step(120);
        }
        Assert.False(Hud.CRMOfferBtn.SceneObject.Active);
        // A restart within the same week must not bring it back; the one on day 9 must.
        Begin(Monday.AddDays(5));
        Assert.False(Hud.CRMOfferBtn.SceneObject.Active);
        Begin(Monday.AddDays(9));
        Assert.True(Hud.CRMOfferBtn.SceneObject.Active);
    }

    /// <summary>He finds it on the last day of his week.</summary>
    [Fact]
    public void ItStaysAsLongAsItSays()
    {
        List<string?> cards = [];
        foreach (int day in (int[])[0, 8, 9, 11])
        {
            Begin(Monday.AddDays(day));
            cards.Add(CRMOfferSource.Current?.Id);
        }
        // Nothing on day 0. The offer found on day 8 is still the same on day 9, however late he
        // found it, and by day 11 the next has taken its place.
        Assert.Equal([null, "postcard-0", "postcard-0", "postcard-1"], cards);
    }

    /// <summary>Whatever is said from afar: what nobody can sell isn't offered.</summary>
    [Theory]
    [InlineData("""{"Variables":{"Id":"a","BundleId":"crm_offer_1","Name":"A","Currency":"gem","Price":5,"Duration":600,"Items":"Mystery_Egg_1,1"}}""", true)]
    [InlineData("""{"Variables":{"Id":"a","BundleId":"crm_offer_1","Name":"A","Currency":"gem","Price":-5,"Duration":600,"Items":"Mystery_Egg_1,1"}}""", false)]
    [InlineData("""{"Variables":{"Id":"../a","BundleId":"crm_offer_1","Name":"A","Currency":"gem","Price":5,"Duration":600,"Items":"Mystery_Egg_1,1"}}""", false)]
    [InlineData("""{"Variables":{"Id":"a","BundleId":"crm_offer_1","Name":"A","Currency":"gem","Price":5,"Duration":600,"Items":"Nothing_Of_That_Name,1"}}""", false)]
    [InlineData("""{"Variables":{"Id":"a","BundleId":"gems_1","Name":"A","Currency":"gem","Price":5,"Duration":600,"Items":"Mystery_Egg_1,1"}}""", false)]
    [InlineData("""{"Variables":{"Id":null,"BundleId":null,"Items":null}}""", false)]
    [InlineData("<html>", false)]
    public void OnlySoundOffersAreShown(string answer, bool isShown)
    {
        // Only the first answer is sound. The next four each spoil one member of it: the price,
        // the id, the item or the bundle. The last two hold nulls or no JSON at all, and the game
        // has to start all the same.
        Begin(Monday, new Server(answer));
        Assert.Equal(isShown, Hud.CRMOfferBtn.SceneObject.Active);
    }

    /// <summary>Whoever lets go what comes by once doesn't see it again.</summary>
    [Fact]
    public void WhatComesOnceIsGoneOnceItIsLetGo()
    {
        Begin(Monday, new Server("""{"Variables":{"Id":"a","BundleId":"crm_offer_1","Name":"A","Currency":"gem","Price":5,"Duration":600,"Items":"Mystery_Egg_1,1","IsOneTime":true}}"""));
        Hud.CRMOfferBtn.Event_BtnClicked();
        _run.Step(60);
        UIManager.GetLastShowingUI()!.GoBack();
        _run.Step(60);
        // Going back is not yet a refusal: the offer stays until he presses the button that lets
        // it go.
        Assert.True(Hud.CRMOfferBtn.SceneObject.Active);
        Finger.Press("Let it go");
        _run.Step(60);
        Assert.False(Hud.CRMOfferBtn.SceneObject.Active);
        Assert.Null(UIManager.GetLastShowingUI());
    }

    void Begin(DateTime now, IWebTransport? server = null)
    {
        // Two runs must not share the folder or the static state, so the old one ends first. On
        // the first call there is none.
        _run?.Dispose();
        _run = new(_folder.Path, now: now);
        OfflineWorld.Open(_folder.Path, static _ => { });
        // Set once the world is open and before Init, so that the start already asks this server.
        if (server is not null) OrrinHttpHelper.Home = server;
        VantorSdk.Init();
        _run.Until(() => Game.IsLoaded);
        Game.GoTo(Consts.LEVEL_HOME);
        _run.Until(() => Game.IsPlayable);
        // Gives the HUD some frames to show or hide the button before a test looks.
        _run.Step(30);
    }

    sealed class Server(string answer) : IWebTransport
    {
        /// <summary>
        /// Knows the one address that assigns offers; any other request gets null, as if nobody had
        /// answered.
        /// </summary>
        public Task<byte[]?> Send(WebRequest request) =>
            Task.FromResult(request.Url == "/offers/assignment" ? System.Text.Encoding.UTF8.GetBytes(answer) : null);
    }
}
