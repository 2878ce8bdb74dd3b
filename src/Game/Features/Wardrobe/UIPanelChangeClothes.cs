/*
 * Shows the baby dressed in chosen clothes beside a list of cards, all of them fixed samples. A
 * tab leads to SelectTipView, while SelectSuitDisplay tries on a whole suit. Both mark a tab
 * through OpenTip and then call Show, which replaces the cards, dresses the figure and decides
 * between the save and the buy button. The figure hands its clothes to BabyClothesPainter.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The little one's wardrobe. A tap on a piece puts it on; what isn't paid for comes off again.</summary>
[NotBuilt]
[Panel("Prefabs/Plume/GameUI/UIPanel_ChangeClothes")]
public sealed class UIPanelChangeClothes : PopupUIBase
{
    /// <summary>
    /// Positions in Pictures, and so also in tips; a change in the order of the pictures must be
    /// made here, too.
    /// </summary>
    const int Suits = 0, Heads = 1;

    /// <summary>Suits, heads, shirts, trousers, overalls, stockings, cloaks.</summary>
    static readonly string[] Pictures = ["1f381", "1f452", "1f455", "1f456", "1f97c", "1f9e6", "1f9e3"];

    readonly UIButton[] tips;
    readonly Column _cards = Column(Near);
    readonly UIButton TouchSaveObj;
    readonly UIPrice TouchBuyContainer;
    readonly Figure _figure = new();

    public UIPanelChangeClothes()
    {
        TouchSaveObj = Button(Green, "UI/Clothes/Save", Event_TouchSave, 330);
        TouchBuyContainer = new(Event_TouchBuy, 330);
        // Each button keeps its own index as the tab it opens, so the row follows the order of
        // Pictures.
        tips = [.. Pictures.Select((picture, tab) => Round(Paper, Icon(picture, 42, 2), () => SelectTipView(tab), 60))];
        var mirror = new Surface(static (canvas, place) =>
        {
            canvas.Box(place, 32, Tints.Rgb(0xBFE9F7), Tints.Rgb(0xDDF3C4));
            canvas.Rim(place, 32, 4, White, White.WithAlpha(140));
        }, default, _figure) { Width = 390 };
        Window("UI/Clothes/Title", 1060, close: Event_ClosePanel, content: Row(Far,
            Column(Gap, mirror, TouchSaveObj, TouchBuyContainer),
            Fill(Column(Gap, Row(6, tips), Sized(Scroll(_cards, 600), height: 600)))));
    }

    // A sample, until the rules fill it.
    public override void OnRefresh() => SelectTipView(Heads);

    public void SelectTipView(int tab)
    {
        OpenTip(tab);
        // Suits have cards that list their pieces; all other tabs share one sample of single
        // pieces.
        Show(tab == Suits
            ?
            [
                new("1f4a4", "Clothes/Sleepyhead", Next(), Pieces("1f9e2", "1f455", "1f9e6")),
                new("1f9b8", "Clothes/Hero", Next(), Pieces("1f453", "1f9e3")),
                new("1f3d6-fe0f", "Clothes/Beach", Stars(), Pieces("1f452", "1f576-fe0f", "1fa73")),
            ]
            :
            [
                new("1f9e2", "Clothes/Nightcap", UIPrize.TickMark(60)), new("1f453", "Clothes/Glasses", UIPrize.TickMark(60)),
                new("1f3a9", "Clothes/TopHat"), new("1f452", "Clothes/SunHat", Price()), new("1f451", "Clothes/Crown", Stars()),
            ], isPaid: true, ClothesTypeID.Hat, ClothesTypeID.Glasses);
    }

    /// <summary>All of a suit on at once, before anything is paid.</summary>
    public void SelectSuitDisplay()
    {
        // Stays on the suits' tab, although the cards are now the pieces of one suit.
        OpenTip(Suits);
        Show(
        [
            new("1f4a4", "UI/Clothes/TryOn", UIPrize.TickMark(60)), new("1f9e2", "Clothes/Nightcap"), new("1f455", "Clothes/Shirt", Price()),
            new("1f9e6", "Clothes/Stockings", Price()), new("1f9e3", "Clothes/Cloak", Price()),
        ], isPaid: false, ClothesTypeID.Hat, ClothesTypeID.Shirt, ClothesTypeID.Stockings, ClothesTypeID.Cloak);
    }

    void OpenTip(int tab)
    {
        // Repaints all the tabs, so the one that was open before loses its yellow.
        for (int i = 0; i < tips.Length; i++) tips[i].Tone = i == tab ? Yellow : Paper;
    }

    static UIPrice Price() => new UIPrice(static () => { }, 136, 64).Ask(CurrencyID.Emblems, 300);

    static UIPrice Stars() => new UIPrice(static () => { }, 136, 64).Count("2b50", "840");

    static UIButton Next() => Round(Blue, Sign.Next, static () => { }, 60);

    static Row Pieces(params string[] pictures) => Wide(new Row(6, [.. pictures.Select(static picture => Icon(picture, 42, 2))]) { IsLeft = true });

    void Show(UI_ChangeClothesItem[] cards, bool isPaid, params ClothesTypeID[] worn)
    {
        // The cards are new at each call, so the old ones must go first or the list would grow
        // with every tap.
        _cards.Clear();
        foreach (var card in cards) _cards.Add(Wide(card));
        // Assigning is enough to redraw the figure, as the setter asks for it.
        _figure.Worn = worn;
        (TouchSaveObj.SceneObject.Active, TouchBuyContainer.SceneObject.Active) = (isPaid, !isPaid);
        // The price is set even while the button is hidden.
        TouchBuyContainer.Ask(CurrencyID.Emblems, 300);
    }

    void Event_ClosePanel() => UIManager.Instance.CloseUIPanel(this);

    void Event_TouchSave() { }

    void Event_TouchBuy() { }

    /// <summary>The little one, as it would look.</summary>
    sealed class Figure : Widget
    {
        /// <summary>
        /// Pixels for one unit of the painter: its neck height of .42 becomes 168.
        /// </summary>
        const float Scale = 400;

        public ClothesTypeID[] Worn
        {
            get;
            set
            {
                field = value;
                // Needed because the clothes change without any change of size.
                Repaint();
            }
        } = [];

        /// <summary>
        /// The names are joined to a string because arrays compare by reference; two arrays with
        /// the same clothes in the same order thus give equal keys.
        /// </summary>
        protected override object PaintKey => (typeof(Figure), string.Join(' ', Worn));

        /// <summary>
        /// As wide as the room it gets, with a fixed height.
        /// </summary>
        protected override Vector2 Measure(float room) => new(room, 580);

        protected override void Paint(SKCanvas canvas, SKRect place)
        {
            // Puts the painter's origin, the point of sitting, in the middle and 90 above the
            // lower edge. It comes before Scale, so the 90 isn't multiplied by 400.
            canvas.Translate(place.MidX, place.Bottom - 90);
            canvas.Scale(Scale);
            BabyClothesPainter.Paint(new(canvas), Worn);
        }
    }
}
