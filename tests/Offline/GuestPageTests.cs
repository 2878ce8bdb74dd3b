/*
 * Checks the book's pages for festival guests against the rules of its shop. Each test starts a
 * garden on the same Friday in a folder of its own. Two of them put eggs on the board, let the
 * clock run and open the book through UIManager, and then compare what the book shows with what
 * ElvesBookBillingManager says can be bought. The eggs must be there before the run is stepped and
 * the book opened, since pages and offers are read only after that.
 */
using Corvalis.Brambleton.ElvesBook;

namespace Corvalis.Brambleton.Tests;

/// <summary>Feasts send home bramblings who have dressed up.</summary>
public sealed class GuestPageTests : IDisposable
{
    /// <summary>
    /// 8 January 2027 is a Friday, as the shop's tests need; another date has to keep the weekday.
    /// </summary>
    static readonly DateTime Friday = new(2027, 1, 8, 12, 0, 0);

    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    /// <summary>Only there, somebody can be named.</summary>
    [Fact]
    public void EverybodyHasAPageInTheBook()
    {
        using var run = SharedGardenTests.Start(_folder.Path, Friday);
        var breeds = MatchObjectDefinition.Definitions.Values.Where(static kind => kind.HasCategory(CategoryID.Lvl1Dragons)).Select(static kind => kind.m_locKey_Chain);
        // The predicate is negated, so one first-level kind whose m_locKey_Chain has no breed in
        // GameData fails the test.
        Assert.DoesNotContain(breeds, static breed => !GameData.HasBreed(breed));
    }

    /// <summary>Those of festivals aren't sold. Whoever hasn't come yet takes no room.</summary>
    [Theory]
    [InlineData("Undead_Owl_0 Lover_Sharp_0 Newyear_Rooster_0", true)]
    [InlineData("Patrick_Gargoyle_0 Lover_Sharp_0 Newyear_Rooster_0", false)]
    public void OnFridaysTheBookSellsWhatItCountsDown(string guests, bool isOpen)
    {
        using var run = SharedGardenTests.Start(_folder.Path, Friday);
        foreach (string egg in guests.Split(' ')) DrawnObject.CreateInFreeCell(egg);
        InnerMetrics.NumPurchasesMade = 1;
        ElvesBookBillingManager.UpdateBillingData();
        run.Step(60);
        Assert.Equal(isOpen, ElvesBookBillingManager.IsOpen);

        var view = Assert.IsType<ElvesBookView>(UIManager.Instance.OpenUIPanel(Doors.Book));
        // Keeps event breeds whose tab is switched on, so an inactive tab counts as no page.
        var pages = view.Controller!.Book.GetBreeds().Where(breed => breed.rarity == RarityID.Event && view.GetTab(breed.breedId)!.SceneObject.Active).Select(static breed => breed.prefab!).ToList();
        // Both sides are sorted, because only the set matters: a page too many fails as a missing
        // one does.
        Assert.Equal(guests.Split(' ').Order(), pages.Order());
        Assert.Equal(isOpen, pages.Exists(static egg => ElvesBookBillingManager.CheckEggCanBuy(egg, out _)));
    }

    /// <summary>The window in which he pays stands before the page, which once didn't notice.</summary>
    [Fact]
    public void ThePageKnowsHowManyAreLeft()
    {
        using var run = SharedGardenTests.Start(_folder.Path, Friday);
        foreach (string egg in (string[])["Undead_Owl_0", "Lover_Sharp_0", "Newyear_Rooster_0"]) DrawnObject.CreateInFreeCell(egg);
        InnerMetrics.NumPurchasesMade = 1;
        run.Step(60);
        CommonUISystem.Instance.mainPanel.Obj_DragonBookButton.SceneObject.Active = true;
        CommonUISystem.Instance.mainPanel.ElvesBookBtn.OnPlaceReady();
        var view = Assert.IsType<ElvesBookView>(UIManager.Instance.OpenUIPanel(Doors.Book));
        run.Step(60);
        // Only an unfocused tab will do, so that the switch really turns to another page, and only
        // one whose egg can be bought now.
        view.Controller!.OnSwitchTab(view.GetTabs().First(static tab => tab.state == ElvesBookTabView.State.Unfocused && ElvesBookBillingManager.CheckEggCanBuy(ElvesBookBuilder.GetEggPrefab(tab.BreedID)!, out _)), forceSwitch: false);
        Assert.NotNull(Interface.FindText("2 left"));
        foreach (string button in (string[])["Pocket money", "Yes, please"])
        {
            // The window is looked up anew for each button, because the second stands in the
            // question that the first one opens. The steps afterwards give it time to appear.
            UIManager.GetLastShowingUI()!.SceneObject.GetAll<UIButton>().First(it => it.IsEnabled && it.Text.StartsWith(button, StringComparison.Ordinal)).Tapped!();
            run.Step(120);
        }
        Assert.NotNull(Interface.FindText("1 left"));
    }
}
