namespace Corvalis.Brambleton.Tests;

public sealed class WardrobeTests : IDisposable
{
    const int Heads = 1, Trousers = 3, Overalls = 4;

    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    /// <summary>What is bought is his, and is worn at once; what was only tried on comes off, and nobody wears trousers below overalls.</summary>
    [Fact]
    public void WhatIsPaidForStays()
    {
        using (var game = Open(out var panel))
        {
            Currencies.Credit(CurrencyID.Emblems, 700, forceAdd: true);
            TryOn(panel, Trousers, "Clothes/Trousers");
            Buy();
            TryOn(panel, Overalls, "Clothes/Overalls");
            Buy();
            TryOn(panel, Heads, "Clothes/TopHat");
            Buy(); // 100 pennies are left
            TryOn(panel, Heads, "Clothes/Nightcap");
            Finger.Press("UI/Clothes/Save");
            Assert.Equal(100, Currencies.Emblems);
            QVSaveLoad.AutoSaveLevel();
        }
        using (var game = Open(out _))
        {
            Assert.Equal(["1f97c", "1f9e2"], Worn);
            Assert.Equal(["1f456", "1f97c"], ClothesChangeManager.GetClothesSaveData()!.buyClothesList!.Select(static it => it.showClothesUIPicName));
        }
    }

    /// <summary>A suit that is put on at once is bought at once, but for what he has already; then he can take off one piece of it.</summary>
    [Fact]
    public void AWholeSuitCanBeKept()
    {
        const int Suits = 0;

        using var game = Open(out var panel);
        Currencies.Credit(CurrencyID.Emblems, 700, forceAdd: true);
        TryOn(panel, Suits, "Clothes/Sleepyhead");
        Finger.Press("UI/Clothes/TryOn");
        Buy();
        Assert.Equal(100, Currencies.Emblems);
        Assert.Equal(["1f9e2", "1f455", "1f9e6"], Worn);
        TryOn(panel, Heads, "Clothes/Nightcap");
        Finger.Press("UI/Clothes/Save");
        Assert.Equal(["1f455", "1f9e6"], Worn);
    }

    /// <summary>A cap of his own can be put on or taken off, although he has looked at trousers since, and tried some on. A hat that he only tries on doesn't take it away.</summary>
    [Fact]
    public void LookingAroundLosesNothing()
    {
        using var game = Open(out var panel);
        TryOn(panel, Heads, "Clothes/Nightcap");
        TryOn(panel, Trousers, "Clothes/Trousers");
        Finger.Press("Clothes/Trousers");
        Finger.Press("UI/Clothes/Save");
        Assert.Equal(["1f9e2"], Worn);

        TryOn(panel, Heads, "Clothes/TopHat");
        panel.SelectTipView(Heads);
        for (int i = 0; i < 2; i++) Finger.Press("Clothes/Nightcap");
        Assert.False(Interface.FindText("UI/Clothes/Save")); // it has been off and on

        Currencies.Credit(CurrencyID.Emblems, 700, forceAdd: true);
        TryOn(panel, Heads, "Clothes/TopHat");
        Buy();
        for (int i = 0; i < 2; i++) Finger.Press("Clothes/Nightcap"); // in its place, and then off
        panel.SelectTipView(Trousers);
        Finger.Press("UI/Clothes/Save");
        Assert.Empty(Worn);
    }

    /// <summary>Cloaks come with a suit. Before he has one, their page would be empty.</summary>
    [Fact]
    public void NoPageIsEmpty()
    {
        const int Suits = 0;
        const string Cloaks = "1f9e3";

        using var game = Open(out var panel);
        Assert.DoesNotContain(Cloaks, Pictures());
        Currencies.Credit(CurrencyID.Emblems, 300, forceAdd: true);
        TryOn(panel, Suits, "Clothes/Hero");
        Finger.Press("UI/Clothes/TryOn");
        Buy();
        panel.SelectTipView(Heads);
        Assert.Contains(Cloaks, Pictures());

        IEnumerable<string> Pictures() => panel.SceneObject.GetAll<UIIcon>().Select(static it => it.Picture);
    }

    static IEnumerable<string> Worn => ClothesChangeManager.saveWearList.Select(static it => it.showClothesUIPicName);

    HeadlessGame Open(out UIPanelChangeClothes panel)
    {
        var game = new HeadlessGame("....", _folder.Path, isHome: true);
        ConsoleCommands.SetStars(200);
        panel = (UIPanelChangeClothes)UIManager.Instance.OpenUIPanel(UIPanelChangeClothes.Path)!;
        game.Step(30);
        return game;
    }

    static void TryOn(UIPanelChangeClothes panel, int tab, string piece)
    {
        panel.SelectTipView(tab);
        Finger.Press(piece);
    }

    static void Buy()
    {
        var button = ((UIPrice)Interface.Find("TouchBuyContainer")!).Button;
        button.Tapped!();
    }
}
