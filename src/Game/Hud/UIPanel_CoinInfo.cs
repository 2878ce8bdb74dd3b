using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Says where a currency comes from and what it is good for.</summary>
[Panel(Path)]
[Panel(StonePath)]
public sealed class UIPanel_CoinInfo : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_CoinInfo";
    public const string StonePath = "Prefabs/Plume/GameUI/UIPanel_StoneInfo";

    readonly UILabel Title;
    readonly UILabel Describe;
    readonly UIIcon Picture;

    public UIPanel_CoinInfo() => Title = Window("", 820, close: Close, content: Column(Far,
        Wide(Row(Far, Picture = Icon("1fa99", 150, 6), Describe = Text(left: true))),
        Button(Green, "Script/Button_GotIt", Close, 340)));

    public override void OnRefresh()
    {
        bool isStone = prefabName == StonePath;
        string currency = isStone ? "Stone" : "Coin";
        Title.Text = Terms.Find($"UI/{currency}Info/Title");
        Describe.Text = Terms.Find($"UI/{currency}Info/Desc");
        Picture.Picture = isStone ? "1f9f1" : "1fa99";
    }

    void Close() => UIManager.Instance.CloseUIPanel(this);
}
