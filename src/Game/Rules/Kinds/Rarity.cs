namespace Corvalis.Brambleton;

/// <summary>A rarity that is shown: its name and the colours of its labels on the board.</summary>
public sealed record Rarity(RarityID Rareness, SKColor TextColor, SKColor TextShadowColor)
{
    public static UberDictionary<RarityID, Rarity> Rarities = new("Rarities", nameof(Rarity))
    {
        { RarityID.Common, new(RarityID.Common, new(187, 186, 186), new(50, 50, 50)) },
        { RarityID.Uncommon, new(RarityID.Uncommon, new(89, 216, 110), new(1, 75, 3)) },
        { RarityID.Rare, new(RarityID.Rare, new(128, 137, 255), new(38, 45, 90)) },
        { RarityID.Epic, new(RarityID.Epic, new(191, 91, 255), new(50, 17, 83)) },
        { RarityID.Legendary, new(RarityID.Legendary, new(255, 143, 0), new(83, 23, 17)) },
        { RarityID.Mythical, new(RarityID.Mythical, new(255, 78, 37), new(83, 23, 17)) },
    };

    public string Name => ScriptLocalization.Get($"Script/Rarity_{Rareness}");

    /// <summary>For a label on paper, where nothing has an edge.</summary>
    public void FormatRarityLabel(UILabel label) =>
        label.Style = label.Style with { Color = Rareness == RarityID.Common ? Tokens.Soft : UIGlobal.ToneOf(Rareness).Edge, Edge = null };

    public void FormatRarityLabel(UILabel label, string text)
    {
        label.Text = text;
        FormatRarityLabel(label);
    }
}
