/*
 * Presents one fog area's land for sale in a popup and starts its purchase. InitFromDefinition has
 * to run first: it keeps the area in _land for the button, fills preview and text, and lets
 * ShowPrice choose between free, shop price and dew. A press checks that purchases are allowed and
 * that the dew suffices, then closes the panel and leaves the paying to the area's TryBuy. The
 * nested LandPreview draws the area's squares, scaled to fit.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Shows a piece of land that is for sale: its shape, its size and its price.</summary>
[Panel(Path)]
public sealed class Component_Plume_PremiumLand : PopupUIBase, IModalDialog
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_PremiumLandInfo";

    readonly LandPreview LandPreviewNew = new();
    readonly UISticker DiscountPercentageLabel = new("", Red, 120);
    readonly UILabel PremiumLandDescription;
    readonly UIOldPrice _before = new();
    readonly UIPrice PurchaseButton;

    Component_FogArea? _land;

    public Component_Plume_PremiumLand() => Window("UI/PremiumLand/Title", 820, close: Event_HidePressed, content: Column(Far,
        Wide(Row(Far, Over(LandPreviewNew, .08f, .16f, DiscountPercentageLabel), PremiumLandDescription = Text(left: true))),
        Column(Near, _before, PurchaseButton = new(Event_PurchaseButtonPressed, 340))));

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        var land = _land = ((UIPanelData_PremiumLand)definition).Land;
        // Read once, when the panel is filled; TryBuy checks readiness again before it sells.
        bool canBeBought = land.IsReady;
        LandPreviewNew.Show(land.Fog);
        PremiumLandDescription.Text = Terms.Say(canBeBought ? "Script/PremiumLand_Description" : "Script/PremiumLand_Description_Locked", land.Fog.Count);
        ShowPrice(land, canBeBought);
        PurchaseButton.Button.IsEnabled = canBeBought;
    }

    /// <summary>Nothing is called cheaper unless what it cost before stands beside it.</summary>
    void ShowPrice(Component_FogArea land, bool canBeBought)
    {
        bool isFree = canBeBought && land.Offer is { IsFree: true };
        // Land that isn't ready shows its former price here too, so _before gets the same number
        // twice and no price drop.
        int price = canBeBought ? land.Price : land.FormerPrice;
        _before.Show(isFree ? 0 : land.FormerPrice, price);
        DiscountPercentageLabel.SceneObject.Active = _before.SceneObject.Active;
        DiscountPercentageLabel.Words.Text = $"-{land.Offer?.Discount}%";
        if (isFree) PurchaseButton.Say("UI/Btn/Free", Yellow);
        else if (land.Offer is { IsForDew: false, Pack: { } pack }) PurchaseButton.AskMoney(UIGlobal.GetKilnIdPrice(pack));
        else PurchaseButton.Ask(CurrencyID.Premium, price);
    }

    /// <summary>Who has too little dew comes back here from the shop: else he would have to find the land again.</summary>
    void Event_PurchaseButtonPressed()
    {
        if (!Game.CanMakePurchase)
        {
            UIManager.Show(ModalDialogDefinition.Presets.NoPurchase(),
                ShowUIType.AddFirst, hideFirstUI: false, UILayer.PopupNear);
            return;
        }
        var land = _land;
        // Too little dew leaves the panel open. Land sold for money has a Price of 0 unless its
        // goal carries a gem cost.
        if (land && !Currencies.CanAffordOrTip(CurrencyID.Premium, land.Price, useInfoText: true)) return;
        Event_HidePressed();
        if (land) land.TryBuy();
    }

    void Event_HidePressed() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);

    /// <summary>The land as it lies on the board.</summary>
    sealed class LandPreview : Widget
    {
        static readonly SKColor[] Earth = [new(0xC9, 0x95, 0x62), new(0xB9, 0x84, 0x53)];

        (int X, int Y)[] _squares = [];

        public void Show(IEnumerable<(int X, int Y)> squares)
        {
            // Copied, so that squares leaving the area's list later don't change the drawing.
            _squares = [.. squares];
            Repaint();
        }

        protected override Vector2 Measure(float room) => new(320, 190);

        protected override void Paint(SKCanvas canvas, SKRect place)
        {
            // Aggregate without a seed throws on an empty sequence.
            if (_squares.Length == 0) return;
            Vector2[] corners = [.. _squares.SelectMany(Corners)];
            var low = corners.Aggregate(Vector2.Min);
            var size = corners.Aggregate(Vector2.Max) - low;
            float scale = MathF.Min(place.Width / size.X, place.Height / size.Y);
            // The lower left corner of the centred drawing. With 320 by 190 of room and land 4 by
            // 2 in size, scale is min(80, 95) = 80, so start lies 160 left of the middle and 80
            // below it.
            var start = new Vector2(place.MidX, place.MidY) + new Vector2(-size.X, size.Y) * scale / 2;
            using var paint = new SKPaint { IsAntialias = true };
            foreach (var (x, y) in _squares)
            {
                using var builder = new SKPathBuilder();
                // World y grows upwards but canvas y downwards, hence the minus.
                builder.AddPoly([.. Corners((x, y)).Select(corner => new SKPoint(start.X + (corner.X - low.X) * scale, start.Y - (corner.Y - low.Y) * scale))]);
                using var shape = builder.Detach();
                // Neighbours differ in parity, which gives a chequered pattern; & 1 stays 0 or 1
                // for negative sums too.
                paint.Color = Earth[(x + y) & 1];
                canvas.DrawPath(shape, paint);
            }
        }

        /// <summary>
        /// Goes round the square in order; with two neighbouring corners swapped, the outline would
        /// cross itself.
        /// </summary>
        static Vector2[] Corners((int X, int Y) square) =>
        [
            Board.MapGridToWorld(square.X, square.Y), Board.MapGridToWorld(square.X + 1, square.Y),
            Board.MapGridToWorld(square.X + 1, square.Y + 1), Board.MapGridToWorld(square.X, square.Y + 1),
        ];
    }
}
