using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Somebody wants to leave a challenge: perhaps a case or a minute would help? Whoever says no isn't asked again.</summary>
[Panel(ChallengeExitDefinition.Path)]
public sealed class Modal_ChallengeExit : PopupUIBase, IModalDialog
{
    readonly UILabel _wayBack = Text(color: Soft, left: true);
    readonly UIButton _shop;
    ChallengeExitDefinition? _definition;

    public Modal_ChallengeExit() => Window("UI/Challenge/ExitTitle", 1240, close: Close, content: Column(Far,
        Wide(Row(Far, Icon("23f0", 160, 6), Fill(Column(Near, Wide(Text("UI/Challenge/ExitBody", left: true)), Wide(_wayBack))))),
        Row(Gap,
            Button(Red, "UI/Challenge/ExitAnyway", Leave, 270),
            Button(Red, "ScreenUI/LevelOption/Reset", () => Answer(CommonUISystem.Instance.Modal_LevelOptions.Event_ResetLevelButtonPressed), 270),
            _shop = Button(Violet, "UI/Challenge/ExitShop", () => Answer(_definition?.OnShopClicked), 270),
            Button(Green, "UI/Challenge/ExitTime", () => Answer(_definition?.OnTimeClicked), 270))));

    public void InitFromDefinition(ModalDialogDefinition definition) => _definition = (ChallengeExitDefinition)definition;

    public override void OnShowBegin()
    {
        _shop.SceneObject.Active = ChallengeLevelController.HasShop;
        _wayBack.Text = Component_Plume_ModalLevelOptions.DescribeWayBack($"{Game.Place.Leaving}/Desc");
    }

    public void Leave() => Answer(_definition?.OnExitClicked);

    /// <summary>What the player has chosen comes when this has gone. There is one answer, however often he taps.</summary>
    void Answer(Action? callback)
    {
        if (_definition is null) return;
        _definition = null;
        DelayInvoke.DelayDo(() => callback?.Invoke(), UIManager.Instance.CloseAssignUI(this));
    }
}
