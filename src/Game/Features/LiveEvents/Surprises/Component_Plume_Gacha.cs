/*
 * Shows a card for each GachaLevel, from which a draw can be bought. OnRefresh has every card read
 * its tier again through Show, while the small card also watches in OnUpdate for its draw becoming
 * free. A press closes the panel and leaves payment and prizes to TryPurchaseGacha.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;
using static Corvalis.Brambleton.QVGachaManager;

namespace Corvalis.Brambleton;

/// <summary>Surprises in four sizes. The smallest is free now and then.</summary>
[Panel(Path)]
public sealed class Component_Plume_Gacha : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_Gacha";

    const int Chances = 5;

    readonly Component_Plume_GachaSize[] _sizes;
    readonly UILabel ChanceLabel = Label("", Lead, White, Tokens.Ink);

    public Component_Plume_Gacha()
    {
        _sizes = [.. Enum.GetValues<GachaLevel>().Select(level => new Component_Plume_GachaSize(level, Hide))];
        Sheet(null, Column(Far, ChanceLabel, Row(Gap, _sizes)), Hide);
    }

    public override void OnRefresh()
    {
        ChanceLabel.Text = Terms.Say("Script/XChances", Chances);
        foreach (var size in _sizes) size.Show();
    }

    void Hide() => UIManager.Instance.CloseUIPanel(this);
}

/// <summary>One size: what it comes in, what may be in it, and what it gives for the event.</summary>
public sealed class Component_Plume_GachaSize : UIAssembly
{
    readonly GachaLevel _level;
    readonly Component_Plume_DrawnObjectIcon _chest = new(200);
    readonly UICommonIconItem[] possibleRewardIcons = [new(100), new(100)];
    readonly UIPrice _price;
    readonly UICard _card;
    /// <summary>
    /// Kept from Show, so that OnUpdate can redraw the price without looking up the tier.
    /// </summary>
    int _cost;
    bool _wasFree;

    public Component_Plume_GachaSize(GachaLevel level, Action hide)
    {
        _level = level;
        // The outcome is ignored here because TryPurchaseGacha itself tells the player when the
        // currency falls short.
        _price = new(() =>
        {
            hide();
            TryPurchaseGacha(level, static _ => { });
        });
        Whole = _card = new(_chest, _price, more: Row(Near, possibleRewardIcons)) { Tone = Violet };
    }

    bool IsFree => _level == GachaLevel.Small && IsGachaFree;

    /// <summary>An event needn't have all of them.</summary>
    public void Show()
    {
        // Set both ways and before the return, so a card hidden for one event comes back with
        // another that has its size.
        SceneObject.Active = TierOf(_level) is not null;
        if (TierOf(_level) is not { } tier) return;
        // With 15 and 25 as bounds, Large and ExtraLarge read "15-25", the smaller two "15+".
        bool isLarge = _level >= GachaLevel.Large;
        _cost = tier.Cost;
        _chest.Show(tier.PrefabName);
        _card.Title.Text = MatchObjectDefinition.GetDefinition(tier.PrefabName)?.Name ?? "";
        _card.Rank = isLarge ? $"{tier.MinResource}-{tier.MaxResource}" : $"{tier.MinResource}+";
        // Zip stops at the shorter side, so two icons show at most the first two items.
        foreach (var (icon, entry) in possibleRewardIcons.Zip(tier.Items)) icon.InitIcon(entry.RewardId, count: 0);
        ShowPrice();
    }

    protected override void OnUpdate()
    {
        if (_level != GachaLevel.Small) return;
        // Redraws only when the answer flips; ShowPrice stores the new one, which ends the
        // difference.
        if (IsFree != _wasFree) ShowPrice();
        if (Clock.Frame % Clock.Rate == 0) _card.Left = GetGachaCountdownText;
    }

    void ShowPrice()
    {
        _wasFree = IsFree;
        if (_wasFree) _price.Say("Script/FreeExclamation", Green);
        else _price.Ask(CurrencyID.Premium, _cost);
    }
}
