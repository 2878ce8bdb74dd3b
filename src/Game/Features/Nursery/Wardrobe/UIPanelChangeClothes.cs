/*
 * Builds the wardrobe window once, in the constructor: figure, save button and price in one
 * column, page tabs and scrolled cards in the other. Each refresh copies the saved clothes into
 * _chosen and opens the page of heads; SelectTipView then sets _worn, the cards and the buttons
 * from that copy. What is worn reaches the mirror through Figure.Worn, which asks for a repaint.
 * The purse buttons are raised when the panel begins to show and lowered when it is removed.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The little one's wardrobe. A tap on a piece puts it on; what isn't paid for comes off again.</summary>
[Panel(Path)]
public sealed partial class UIPanelChangeClothes : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_ChangeClothes";

    /// <summary>
    /// Indices into Tabs, and so into tips, which is made from it in the same order; whoever moves
    /// an entry there must change these too.
    /// </summary>
    const int Suits = 0, Heads = 1;
    const float Height = 590;

    /// <summary>Suits, heads, shirts, trousers, overalls, stockings, cloaks.</summary>
    static readonly (string Picture, ClothesTypeID[] Kinds)[] Tabs =
    [
        ("1f381", []), ("1f452", [ClothesTypeID.Glasses, ClothesTypeID.Hat]), ("1f455", [ClothesTypeID.Shirt]), ("1f456", [ClothesTypeID.Trousers]),
        ("1f97c", [ClothesTypeID.Overalls]), ("1f9e6", [ClothesTypeID.Stockings]), ("1f9e3", [ClothesTypeID.Cloak]),
    ];

    readonly UIButton[] tips;
    readonly Column _cards = Column(Near);
    readonly UIScroll scrollView;
    readonly UIButton TouchSaveObj;
    readonly UIPrice TouchBuyContainer;
    readonly Figure _figure = new();

    public UIPanelChangeClothes()
    {
        TouchSaveObj = Button(Green, "UI/Clothes/Save", Event_TouchSave, 330);
        TouchBuyContainer = new(Event_TouchBuy, 330);
        tips = [.. Tabs.Select((tab, i) => Round(Paper, Icon(tab.Picture, 42, 2), () => SelectTipView(i), 60))];
        var mirror = new Surface(static (canvas, place) =>
        {
            canvas.Box(place, 32, Tints.Rgb(0xBFE9F7), Tints.Rgb(0xDDF3C4));
            canvas.Rim(place, 32, 4, White, White.WithAlpha(140));
        }, default, _figure) { Width = 390 };
        Window("UI/Clothes/Title", 1060, close: Event_ClosePanel, content: Row(Far,
            Sized(Column(Gap, mirror, TouchSaveObj, TouchBuyContainer), height: Height),
            Fill(Column(Gap, Row(6, tips), scrollView = Wide(Scroll(_cards, Height - 80))))));
    }

    public override void InitPanel() => SetUIInfo(UIPriority.Unique, UITweenSpeed.Immediate);

    public override void OnRefresh()
    {
        // A copy, so that trying on leaves saveWearList alone and HasNews can compare the two. It
        // must be there before SelectTipView, which dresses the figure from it.
        _chosen = [.. ClothesChangeManager.saveWearList];
        SelectTipView(Heads);
    }

    public override void OnShowBegin() => RaisePurse(isRaised: true);

    public override void OnRemove() => RaisePurse(isRaised: false);

    static void RaisePurse(bool isRaised)
    {
        CommonUISystem.Instance.mainPanel.SetPremiumBtnDepth(isRaised, enableBtn: true);
        CommonUISystem.Instance.mainPanel.SetCoinBtnDepth(isRaised);
    }

    /// <summary>The little one, as it would look.</summary>
    sealed class Figure : Widget
    {
        const float Scale = 330;

        public string[] Worn
        {
            get;
            set
            {
                field = value;
                Repaint();
            }
        } = [];

        /// <summary>
        /// The names are joined because arrays compare by reference: equal outfits would otherwise
        /// give different keys.
        /// </summary>
        protected override object PaintKey => (typeof(Figure), string.Join(' ', Worn));

        protected override Vector2 Measure(float room) => new(room, 480);

        protected override void Paint(SKCanvas canvas, SKRect place)
        {
            // Moved before it is scaled, so that the 74 isn't multiplied by 330 as well.
            canvas.Translate(place.MidX, place.Bottom - 74);
            canvas.Scale(Scale);
            BabyClothesPainter.Paint(new(canvas), Worn);
        }
    }
}
