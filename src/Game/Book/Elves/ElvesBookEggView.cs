using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton.ElvesBook;

/// <summary>The left page of a breed: its egg, who hatches from it, and what it costs or where it is found.</summary>
public sealed class ElvesBookEggView : UIAssembly
{
    readonly BookPortrait _portrait;
    readonly UIPrice _price;
    readonly UILabel _way = Text(size: Small, color: Soft);
    Action? _buy;

    public ElvesBookEggView()
    {
        _price = new(() => _buy?.Invoke());
        Whole = _portrait = new(Column(0, Wide(_price), _way), stageHeight: 300);
        SetGetWayInfo("");
    }

    /// <summary>The kind of the egg.</summary>
    public MatchObjectDefinition? Egg { get; private set; }

    /// <param name="breed">Stands over the words on it.</param>
    public void Show(MatchObjectDefinition egg, string breed)
    {
        Egg = egg;
        _portrait.Show(egg.PrefabName, breed, egg.DescriptionShort_Base);
    }

    /// <summary>It is for sale.</summary>
    public void SetBuyInfo(CurrencyID currency, int cost, Action buy)
    {
        _buy = buy;
        _price.Ask(currency, cost);
        (_price.SceneObject.Active, _way.SceneObject.Active) = (true, false);
    }

    /// <summary>It isn't; this is how one comes by it.</summary>
    public void SetGetWayInfo(string way)
    {
        _way.Text = way;
        (_price.SceneObject.Active, _way.SceneObject.Active) = (false, true);
    }
}
