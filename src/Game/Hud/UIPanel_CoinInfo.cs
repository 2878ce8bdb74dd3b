/*
 * Shows title, description and capacity of either coins or stones in one layout. The class is
 * registered under two paths, and OnRefresh tells by prefabName which of them was opened; the
 * currency's name then goes into the term keys.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Says where a currency comes from, what it is good for, and how much of it there is room for.</summary>
[Panel(Path)]
[Panel(StonePath)]
public sealed class UIPanel_CoinInfo : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_CoinInfo";
    public const string StonePath = "Prefabs/Plume/GameUI/UIPanel_StoneInfo";

    readonly UILabel Title;
    readonly UILabel Describe;
    readonly UILabel Label_Capacity = Label("", Lead, left: true);
    readonly UIIcon Picture;

    public UIPanel_CoinInfo() => Title = Window("", 820, close: Close, content: Column(Far,
        Wide(Row(Far, Picture = Icon("1fa99", 150, 6), Fill(Column(Gap, Describe = Text(left: true), Wide(Label_Capacity))))),
        Button(Green, "Script/Button_GotIt", Close, 340)));

    public override void OnRefresh()
    {
        // Any name but StonePath counts as coins.
        bool isStone = prefabName == StonePath;
        string currency = isStone ? "Stone" : "Coin";
        Title.Text = Terms.Find($"UI/{currency}Info/Title");
        Describe.Text = Terms.Find($"UI/{currency}Info/Desc");
        // Both currencies share this term. The cap is written with n0, so 12500 reads 12,500 in
        // English; for coins it is looked up under CurrencyID.Emblems.
        Label_Capacity.Text = Terms.Say("UI/CoinInfo/Capacity", $"{Currencies.GetCurrencyCaps(isStone ? CurrencyID.Stone : CurrencyID.Emblems):n0}");
        Picture.Picture = isStone ? "1f9f1" : "1fa99";
    }
}
