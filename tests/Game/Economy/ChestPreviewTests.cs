namespace Corvalis.Brambleton.Tests;

public class ChestPreviewTests
{
    /// <summary>What is certain stands alone; of things that are alike, the first comes before all others. Where else they may go doesn't make them alike.</summary>
    [Fact]
    public void AChestTellsWhatMayBeInIt()
    {
        using var game = new HeadlessGame("x", isHome: true);
        foreach (string kind in new[] { "b", "d" }) MatchObjectDefinition.Definitions[kind]!.Categories = [CategoryID.Eggs, CategoryID.ShipCoins];
        MatchObjectDefinition.Definitions["c"]!.Categories = [CategoryID.ShipCoins];
        var chest = DrawnObject.GetDefObject("x")![0];
        chest.Definition.TapBehavior = new();
        chest.Definition.TapBehavior.RewriteCreateOnTap("a");
        foreach (string kind in new[] { "a", "b", "d", "c", "c" }) chest.CustomLootBundle.AddLoot(kind);

        var preview = ChestPreview.Of(chest.Definition, chest);
        Assert.Equal(("a", "bcd"), (preview.Certain, string.Concat(preview.Possible)));
    }
}
