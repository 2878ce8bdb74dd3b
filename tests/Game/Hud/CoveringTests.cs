/*
 * Opens a second window out of a first one, in five ways, and checks that the second lies on top
 * and that its own cross closes it and no other. Each local function brings up the first window
 * and returns the tap that asks for the second, not yet made. The test notes the window between
 * these two steps, and both comparisons rest on that order.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>Which window lies before which.</summary>
public sealed class CoveringTests
{
    /// <summary>His finger meets the cross of what he has asked for, and not that of the window in which he has asked.</summary>
    [Theory]
    [InlineData("a prize of the golden row")]
    [InlineData("the golden row, with a locked purse")]
    [InlineData("the eggs of the tidy neighbour")]
    [InlineData("his stars, beside the card of a level")]
    [InlineData("the book, from the card of a castle")]
    public void WhatHeAsksForLiesBeforeTheWindowHeIsIn(string wish)
    {
        using var game = new GameRun();
        game.Enter();
        // The helpers run here, within the switch, so the first window already stands when it is
        // noted below. Only the tap they return is still to come.
        Action ask = wish switch
        {
            "a prize of the golden row" => AskAboutPrizeOf(UIPanel_BuyBP_Tips.Open),
            "the golden row, with a locked purse" => AskForGoldenRow(),
            "the eggs of the tidy neighbour" => AskAboutPrizeOf(static () => new TidyNeighbour().Introduce(PremiumShopSystem.GetSubscribeDefinition()!)),
            "his stars, beside the card of a level" => AskForStars(),
            _ => AskForBook(),
        };
        var window = UIManager.GetLastShowingUI();
        ask();
        game.Step(60);
        Assert.NotSame(window, UIManager.GetLastShowingUI());

        // The cross is pressed at its place on the screen instead of through Tapped, so a window
        // lying over it would catch the finger.
        var cross = Interface.Find("CloseBtn")!.PlaceOnScreen;
        Input.Press(cross);
        Input.Release(cross);
        game.Step(60);
        Assert.Same(window, UIManager.GetLastShowingUI());
        Assert.True(window!.SceneObject.Active);

        Action AskAboutPrizeOf(Action open)
        {
            open();
            game.Step(120);
            return UIManager.GetLastShowingUI()!.SceneObject.GetAll<UIPrize>().First().Thing.OnInfo;
        }

        Action AskForGoldenRow()
        {
            // Set before the window opens, so that its price is built with purchases already off.
            Game.NoPurchaseModeOn = true;
            UIPanel_BuyBP_Tips.Open();
            game.Step(120);
            return UIManager.GetLastShowingUI()!.SceneObject.GetAll<UIPrice>().Single().Button.Tapped!;
        }

        Action AskForStars()
        {
            UIManager.Instance.OpenUIPanel(UIPanel_WorldMap.Path);
            game.Step(60);
            WorldMapManager.Instance.TellOfHome();
            game.Step(60);
            return WorldMap_UIEventHandler.Instance.SceneObject.GetAll<UITally>().First().Tapped!;
        }

        Action AskForBook()
        {
            UIManager.Instance.OpenUIPanel(Doors.Profile, UILayer.Normal);
            game.Step(60);
            UIManager.Show(Doors.Castle, MatchObjectDefinition.Definitions.Values.First(static it => it!.HasCategory(CategoryID.castle))!.PrefabName, UILayer.Tip);
            game.Step(60);
            // Asking for the book takes two taps with frames between them. They wait in here, so
            // that the window noted by the caller is the castle's card.
            return () =>
            {
                UIManager.GetLastShowingUI()!.SceneObject.GetAll<UICommonIconItem>().First().OnInfo();
                game.Step(60);
                Finger.Press(Terms.Find("UI/Button_Guide"));
                game.Step(60);
                var book = UIManager.GetLastShowingUI()!.SceneObject.Parent!;
                Assert.True(CommonUISystem.Instance.mainPanel.Bar_Premium.SceneObject.Depth > book.Depth); // it fills the purse
            };
        }
    }
}
