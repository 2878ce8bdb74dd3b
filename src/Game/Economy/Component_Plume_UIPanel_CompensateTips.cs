using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Dew for what an older game has taken away. However it is closed, the player has got it.</summary>
[Panel(Path)]
public sealed class Component_Plume_UIPanel_CompensateTips : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_CompensateTips";

    /// <summary>The key that says that he has it.</summary>
    public const string ReceiveGem = "V23_OreCompensate";

    readonly UILabel gem_Count = Label("", Headline, White, Tokens.Ink);

    public Component_Plume_UIPanel_CompensateTips() => Window("UI/Compensate/Title", 820, close: Claim, isFeast: true, content: Column(Far,
        Wide(Row(Far, Messenger(), Text("UI/Compensate/Body", left: true))),
        Over(Icon("1f4a7", 170, 7), .9f, .9f, gem_Count),
        Button(Yellow, "UI/Claim", Claim, 340)));

    /// <summary>Those who have paid for a game without films lost more.</summary>
    static int gemReward => LocalDB.GetFlag("AdRemoved") ? 500 : 200;

    public override void OnRefresh() => gem_Count.Text = $"x{gemReward}";

    void Claim()
    {
        Deal.Claim(!LocalDB.GetFlag(ReceiveGem), mark: static () => LocalDB.SetFlag(ReceiveGem, true), give: static () =>
        {
            Currencies.Credit(CurrencyID.Premium, gemReward);
            LocalDB.UpdateGemSourceInOneDay(GemSourceFrom.Reward, gemReward);
        });
        UIManager.Instance.CloseUIPanel(this);
    }
}
