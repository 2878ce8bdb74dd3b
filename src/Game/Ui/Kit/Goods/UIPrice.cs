using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A button that says what something costs. Its colour is that of the purse; a price that the player can't pay is red.</summary>
public sealed class UIPrice : UIAssembly
{
    const float SecondsToGoOn = 1;

    readonly UIIcon _picture;
    readonly UILabel _words;
    readonly UIIcon _rising;

    /// <summary>When somebody has last tapped it while it asked for something.</summary>
    double _latestTap = double.NegativeInfinity;

    /// <summary>What it wants from the purse.</summary>
    (CurrencyID Currency, int Price)? _asked;

    public UIPrice(Action tapped, float? width = null, float height = 88)
    {
        _picture = Icon("1f4a7", height * .62f, 3);
        _words = Label("", height * .42f, White, Green.Edge);
        _rising = Icon("1f4c8", height * .42f, 3);
        Whole = Button = new(Green, Row(8, _picture, _words, _rising), () => Tap(tapped)) { Words = _words, Width = width, Height = height };
        IsRising = false;
    }

    public UIButton Button { get; }

    /// <summary>Whether it asks for money.</summary>
    public bool IsMoney { get; private set; }

    /// <summary>A small sign beside the price: the next one costs more. Each new price begins without it.</summary>
    public bool IsRising
    {
        set => _rising.SceneObject.Active = value;
    }

    /// <summary>The purse may change while he looks at it, or in the shop that he comes back from. But what he has just paid doesn't turn red while its window goes.</summary>
    protected override void OnUpdate()
    {
        if (_asked is not var (currency, price) || Clock.RealTime <= _latestTap + SecondsToGoOn) return;
        bool isTooDear = !Currencies.CanAfford(currency, price);
        if (isTooDear != Button.IsTooDear) Button.IsTooDear = isTooDear;
    }

    /// <summary>A price that has come up below his finger isn't paid by the second of two quick taps. Whoever buys the same thing again may be as quick as he likes.</summary>
    void Tap(Action tapped)
    {
        if (IsMoney || _picture.SceneObject.Active)
        {
            if (Pointer.IsSecondOfTwo && Clock.RealTime > _latestTap + SecondsToGoOn) return;
            _latestTap = Clock.RealTime;
        }
        tapped();
    }

    /// <param name="term">What it buys, with a gap for the price, where nothing beside the button says so.</param>
    public UIPrice Ask(CurrencyID currency, int price, string term = "")
    {
        string picture = currency switch
        {
            CurrencyID.Premium => "1f4a7",
            CurrencyID.Stone => "1f9f1",
            CurrencyID.Energy => "1f375",
            CurrencyID.IslandEnergy => "1fad6",
            _ => "1fa99",
        };
        Ask(picture, price, Currencies.CanAfford(currency, price), currency == CurrencyID.Premium ? Yellow : Green);
        if (term != "") _words.Text = Terms.Say(term, price);
        _asked = (currency, price);
        return this;
    }

    /// <summary>For what isn't kept in the purse.</summary>
    public UIPrice Ask(string picture, int price, bool canPay, Tone tone)
    {
        _picture.Picture = picture;
        Show($"{price:n0}", tone, hasPicture: true);
        Button.IsTooDear = !canPay;
        return this;
    }

    /// <param name="price">As the store writes it: "$4.99".</param>
    /// <param name="term">What it buys, where nothing beside the button says so.</param>
    public UIPrice AskMoney(string price, string term = "")
    {
        Show(term == "" ? UIGlobal.TellPrice(price) : Terms.Join("{0}\n{1}", Terms.Find(term), UIGlobal.TellPrice(price)), Green, hasPicture: false);
        IsMoney = true;
        return this;
    }

    /// <summary>Words in place of a price: "Free", "Claim".</summary>
    public UIPrice Say(string term, Tone tone) => Show(Terms.Find(term), tone, hasPicture: false);

    /// <summary>Nothing can be had: "Sold out".</summary>
    public UIPrice Refuse(string term)
    {
        Say(term, Grey);
        Button.IsEnabled = false;
        return this;
    }

    /// <summary>How much of something is there, and how much is needed: "128/150".</summary>
    public UIPrice Count(string picture, string count)
    {
        _picture.Picture = picture;
        Show(count, Grey, hasPicture: true);
        Button.IsEnabled = false;
        return this;
    }

    UIPrice Show(string words, Tone tone, bool hasPicture)
    {
        _picture.SceneObject.Active = hasPicture;
        _asked = null;
        IsRising = IsMoney = false;
        _words.Text = words;
        _words.Style = _words.Style with { Size = Button.Height * (words.Contains('\n') ? .31f : .42f) };
        (Button.IsTooDear, Button.IsFocused, Button.Tone, Button.IsEnabled) = (false, false, tone, true);
        return this;
    }
}
