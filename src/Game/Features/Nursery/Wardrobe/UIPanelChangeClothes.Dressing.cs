using static Corvalis.Brambleton.ClothesChangeManager;
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <remarks>What is tried on, kept and bought.</remarks>
public sealed partial class UIPanelChangeClothes
{
    readonly List<UI_ChangeClothesItem> clothesItemsArray = [];

    /// <summary>What the figure wears: of each kind one piece at most. The player may still have to pay for it.</summary>
    List<ClothesChangeInfo> _worn = [];

    /// <summary>What he has chosen of his own. It is on again when what was only tried on comes off.</summary>
    List<ClothesChangeInfo> _chosen = [];

    int CurentIndex = -1;

    /// <summary>The suit that is tried on whole. He hasn't got all of it yet.</summary>
    string previewSuitID = "";

    /// <summary>What the button would buy: one piece, or what is missing of a suit.</summary>
    ClothesChangeInfo[] _wanted = [];

    /// <summary>Whether the little one still wears something else.</summary>
    bool HasNews => _chosen.Count != saveWearList.Count || _chosen.Exists(static it => !saveWearList.Exists(it.Is));

    /// <summary>Opens a page. What was only tried on comes off.</summary>
    public void SelectTipView(int tab)
    {
        (_worn, previewSuitID) = ([.. _chosen], "");
        CurentIndex = tab;
        for (int i = 0; i < tips.Length; i++) tips[i].Tone = i == tab ? Yellow : Paper;
        CreateClothesCard(tab == Suits ? GetSuitShowList() : Sort(GetMergeList(Tabs[tab].Kinds)));
        UpdateBabySaveOrBuyButton();
        ShowPages();
    }

    /// <summary>Opens a suit: first all of it at once, then its pieces.</summary>
    public void SelectSuitDisplay(string suit)
    {
        var pieces = GetSuitListById(suit);
        if (pieces.Length == 0) return;
        CreateClothesCard(pieces, () => Event_ClickPreview(pieces, suit));
        UpdateBabySaveOrBuyButton();
    }

    /// <summary>Owned pieces first, then those that can be had; of each, what asks for most stars.</summary>
    static IEnumerable<ClothesChangeInfo> Sort(IEnumerable<ClothesChangeInfo> pieces) =>
        pieces.OrderByDescending(static it => it.openStar + (it.IsBuyUsed ? 20000 : it.IsUnLock ? 10000 : 0));

    void CreateClothesCard(IEnumerable<ClothesChangeInfo> pieces, Action? preview = null)
    {
        _cards.Clear();
        clothesItemsArray.Clear();
        if (preview is not null)
        {
            var all = new UIEntry(new UISlot("1f4a4", 92), null, Round(Blue, Sign.Next, preview, 60)) { Tapped = preview };
            all.Title.Text = Terms.Find("UI/Clothes/TryOn");
            _cards.Add(Wide(all));
        }
        foreach (var piece in pieces)
        {
            var card = new UI_ChangeClothesItem(piece, Event_ClickClothes);
            clothesItemsArray.Add(card);
            _cards.Add(Wide(card));
        }
        scrollView.Offset = 0;
        ShowFigure();
    }

    void ShowFigure()
    {
        _figure.Worn = [.. _worn.SelectMany(static it => it.ClothesParts)];
        foreach (var card in clothesItemsArray) card.Show(_worn.Exists(card.itemInfo.Is));
    }

    void Event_ClickClothes(UI_ChangeClothesItem card)
    {
        var piece = card.itemInfo;
        if (piece.clothType == ClothesTypeID.SuitDisplay) SelectSuitDisplay(piece.suitId);
        else if (_worn.Exists(piece.Is)) TakeOffClothes(piece);
        else if (piece.IsUnLock)
        {
            WearClothes(piece);
            UpdateBabySaveOrBuyButton(piece);
        }
        else UIManager.Instance.OpenUIPanel(ModalGeneric1ButtonDefinition.Presets.Simple1Button(
            Terms.Find("Dialogs/Chest_Room_Locked"), $"{Terms.Find("BabyTask/NeedStar")}{piece.openStar}", Terms.Find("Script/Button_Okay"), obscureScreen: true), UILayer.PopupFront, hideOpenUI: false);
    }

    /// <summary>A suit that was only tried on comes off whole, and what it had replaced is on again.</summary>
    void TakeOffClothes(ClothesChangeInfo piece)
    {
        if (previewSuitID == "") _chosen.RemoveAll(piece.Is);
        _worn.RemoveAll(it => previewSuitID == "" ? piece.Is(it) : it.suitId == previewSuitID);
        _worn.AddRange(_chosen.FindAll(it => !_worn.Exists(other => ClothesIDConflict(it.clothType, other.clothType))));
        previewSuitID = "";
        UpdateBabySaveOrBuyButton();
        ShowFigure();
    }

    void WearClothes(ClothesChangeInfo piece)
    {
        if (!piece.ClothesParts.TrueForAll(static name => Array.Exists(BabyClothesPainter.Parts, part => part.Name == name))) return;
        PutOn(_worn, piece);
        if (piece.IsCanWear && previewSuitID == "") PutOn(_chosen, piece);
        ShowFigure();
    }

    static void PutOn(List<ClothesChangeInfo> worn, ClothesChangeInfo piece)
    {
        worn.RemoveAll(it => ClothesIDConflict(it.clothType, piece.clothType));
        worn.Add(piece);
    }

    void Event_ClickPreview(ClothesChangeInfo[] pieces, string suit)
    {
        previewSuitID = Array.TrueForAll(pieces, static it => it.IsCanWear) ? "" : suit;
        foreach (var piece in pieces) WearClothes(piece);
        UpdateBabySaveOrBuyButton(pieces);
    }

    /// <param name="touched">What was put on last.</param>
    void UpdateBabySaveOrBuyButton(params ClothesChangeInfo[] touched)
    {
        _wanted = Array.FindAll(touched, it => it is { IsUnLock: true, IsBuyUsed: false } && _worn.Exists(it.Is));
        TouchSaveObj.SceneObject.Active = _wanted.Length == 0 && HasNews;
        TouchBuyContainer.SceneObject.Active = _wanted.Length > 0;
        if (_wanted.Length > 0) TouchBuyContainer.Ask(_wanted[0].costType, _wanted.Sum(static it => it.costNumber));
    }

    /// <summary>Some kinds come with a suit only. Until then, their page would be empty.</summary>
    void ShowPages()
    {
        for (int i = 0; i < tips.Length; i++) tips[i].SceneObject.Active = i == Suits || GetMergeList(Tabs[i].Kinds).Any();
    }

    /// <summary>What is kept isn't tried on any more.</summary>
    void SaveClothesData()
    {
        foreach (var piece in _worn.Where(static it => it.IsCanWear)) PutOn(_chosen, piece);
        SaveClothesList(_chosen);
        previewSuitID = "";
    }

    void Event_TouchSave()
    {
        SaveClothesData();
        UpdateBabySaveOrBuyButton();
        Toast.ShowTip(Terms.Find("Dialogs/CloudSave_Upload_SaveSuccess"));
    }

    void Event_TouchBuy()
    {
        if (_wanted is not [{ costType: var currency }, ..]) return;
        int price = _wanted.Sum(static it => it.costNumber);
        bool isBought = Deal.Buy(currency, price, EnumEconSpendType.BUY_ITEM, () =>
        {
            if (currency == CurrencyID.Premium) LocalDB.UpdateGemSpendInOneDay(GemSpendTo.BabyCloth, price);
            foreach (var piece in _wanted)
            {
                piece.isBuyUse = true;
                AddClothesChangeDict(piece);
            }
            SaveClothesData();
        });
        if (isBought)
        {
            Sounds.Play(static it => it.SFX_BuyFromShop);
            UpdateBabySaveOrBuyButton(_wanted);
            ShowPages();
            ShowFigure();
        }
        else if (currency == CurrencyID.Premium) Currencies.ShowNotEnoughPremiumCurrency();
        else Toast.ShowTip(Terms.Find("TaskResult/LessGold"));
    }

    void Event_ClosePanel()
    {
        UIManager.Instance.CloseUIPanel(this);
        if (InLevel_UIEventHandler.Exists) InLevel_UIEventHandler.Instance.UpdateHomeBabyClothes();
    }
}
