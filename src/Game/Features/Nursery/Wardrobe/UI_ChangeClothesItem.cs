using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <summary>A piece of clothing, or a whole suit: worn, to be had, or for later.</summary>
public sealed class UI_ChangeClothesItem : UIAssembly
{
    readonly UIEntry _entry;
    readonly UIPrice costContainer;
    readonly Widget _worn = UIPrize.TickMark(60);

    /// <param name="clicked">Called when the player taps it.</param>
    public UI_ChangeClothesItem(ClothesChangeInfo piece, Action<UI_ChangeClothesItem> clicked)
    {
        itemInfo = piece;
        bool isSuit = piece.clothType == ClothesTypeID.SuitDisplay;
        costContainer = new(() => clicked(this), 146, 64);
        if (!piece.IsUnLock) costContainer.Count("2b50", $"{piece.openStar}");
        else if (!piece.IsBuyUsed) costContainer.Ask(piece.costType, piece.costNumber);
        Widget? pieces = isSuit
            ? Wide(new Row(6, [.. ClothesChangeManager.GetSuitListById(piece.suitId).Select(static it => Icon(it.showClothesUIPicName, 42, 2))]) { IsLeft = true }) : null;
        Whole = _entry = new(new UISlot(piece.showClothesUIPicName, 92), pieces, _worn, costContainer, isSuit ? Round(Tokens.Blue, Sign.Next, () => clicked(this), 60) : null);
        _entry.Title.Text = Terms.Find(piece.showClothesDesc);
        _entry.Tapped = () => clicked(this);
        Show(isWorn: false);
    }

    public ClothesChangeInfo itemInfo { get; }

    /// <summary>What has to be paid, or earned first, stands at its end as long as it isn't the player's.</summary>
    public void Show(bool isWorn)
    {
        _worn.SceneObject.Active = isWorn;
        costContainer.SceneObject.Active = !isWorn && !itemInfo.IsCanWear;
        _entry.State = isWorn ? PrizeState.Ready : PrizeState.Coming;
    }
}
