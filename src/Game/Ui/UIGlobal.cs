using static Corvalis.Brambleton.UIBtnType;

namespace Corvalis.Brambleton;

/// <summary>What panels of all features need now and then.</summary>
public static partial class UIGlobal
{
    /// <summary>What a button looks like that a caller asks for by its type.</summary>
    public static Tone ToneOf(UIBtnType type) => type switch
    {
        Blue or Blue_Big or Blue_Small => Tokens.Blue,
        Red or Red_Big => Tokens.Red,
        Grey or Grey_Big or Grey_Small => Tokens.Grey,
        Gold or Gold_Big or Gold_Small or Yellow => Tokens.Yellow,
        _ => Tokens.Green,
    };

    /// <summary>The thing that stands for a currency on the HUD.</summary>
    public static string GetCurrencyPrefabByCurrencyID(CurrencyID currency) => currency switch
    {
        CurrencyID.Emblems => "Treasure_Gem_2",
        CurrencyID.Stone => "Stone_1_Root",
        CurrencyID.Premium => "Premium_3_Root",
        >= CurrencyID.Energy and <= CurrencyID.Rewarded => "Magic_Coin_2_Root",
        _ => "",
    };

    /// <summary>The tone in which a thing's name is written and its card is painted.</summary>
    public static Tone ToneOf(RarityID rarity) => rarity switch
    {
        RarityID.Uncommon => Tokens.Green,
        RarityID.Rare => Tokens.Blue,
        RarityID.Epic => Tokens.Red,
        RarityID.Legendary or RarityID.Premium => Tokens.Violet,
        RarityID.Mythical or RarityID.Event => Tokens.Yellow,
        _ => Tokens.Grey,
    };

    /// <summary>Tells about a thing: its name, its level, and what it is good for.</summary>
    public static void ShowDrawnObjectInfoWindow(DrawnObject? drawnObject, bool hideFirstUI = false) =>
        ShowDrawnObjectInfoWindow(drawnObject ? drawnObject.Definition : null, hideFirstUI);

    /// <param name="about">Is said in place of its own description.</param>
    public static void ShowDrawnObjectInfoWindow(MatchObjectDefinition? definition, bool hideFirstUI = false, string? about = null)
    {
        if (definition is null) EngineLog.Error("Definition == null");
        else UIManager.Instance.OpenUIPanel(InfoOf(definition, showRays: false, about: about), UILayer.Tip, ShowUIType.RemoveGenerialPopup, hideFirstUI);
    }

    /// <param name="closed">Runs when the player has read it.</param>
    /// <param name="about">Is said in place of its own description.</param>
    public static ModalDialogDefinition InfoOf(MatchObjectDefinition definition, bool showRays, Action? closed = null, bool guideDiscovery = true, string? about = null)
    {
        string body = about ?? (definition.DragonPower > 0
            ? Terms.Join("{0}: {1}", Terms.Find("Script/DragonPower"), definition.DragonPower)
            : definition.DescriptionShort_Base);
        if (definition.VisibleLevel > 0) body = Terms.Join("{0}\n{1}", Terms.Say("Script/ObjectLevelLabel_WithNumber", definition.VisibleLevel), body);
        return ModalGeneric1ButtonDefinition.Presets.Simple1Button(
            definition.Name, body, Terms.Find("Script/Button_Okay"), obscureScreen: true, definition, showRays, closed,
            guideDiscovery: guideDiscovery);
    }

    /// <summary>A point of the curve that leads from p0 to p2 and bends towards p1.</summary>
    public static Vector2 Bezier(Vector2 p0, Vector2 p1, Vector2 p2, float t) => (1 - t) * (1 - t) * p0 + 2 * t * (1 - t) * p1 + t * t * p2;

    /// <summary>How far a row of equal cards has to be scrolled, from 0 to 1, so that a card stands in the middle.</summary>
    public static float CalculateScrollX_ForSortByGrid(float seenWidth, int currentCardIndex, int cardCount, float cardWidth, float cardEmpty)
    {
        if (currentCardIndex < 0 || cardCount <= 0 || cardWidth <= 0) return 0;
        float total = cardCount * cardWidth + (cardCount - 1) * cardEmpty;
        float middle = (currentCardIndex + .5f) * cardWidth + currentCardIndex * cardEmpty;
        return total <= seenWidth ? 0 : Math.Clamp((middle - seenWidth / 2) / (total - seenWidth), 0, 1);
    }
}
