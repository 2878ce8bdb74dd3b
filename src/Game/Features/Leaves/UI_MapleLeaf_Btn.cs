namespace Corvalis.Brambleton;

/// <summary>What grows in the maple corner this season.</summary>
public sealed class UI_MapleLeaf_Btn() : OfferButton(order: 130, "1f341", "UI/Leaf/Button")
{
    public override bool IsOfUse => true;

    public override (string Name, string Picture)? Entry => ("UI/Leaf/Title", "1f341");

    protected override TimeSpan? TimeLeft => TimeSpan.FromSeconds(LeafActivityManager.ActivityTimeLeftSecond);

    /// <summary>It looks like what all leaves want to be. Each season shows itself once, as long as there is fog for it.</summary>
    public override void CheckStatus()
    {
        SceneObject.Active = Game.InAHomeArea && (LeafActivityManager.IsActivityNow || LeafActivityManager.IsForBook);
        if (!SceneObject.Active) return;
        if (MaplePanel.LastLeaf is { } last) Face.Show(last.PrefabName);
        if (LeafActivityManager.IsActivityNow && !LeafActivityManager.IsTold) Turns.Ask(new(Moment.Change, Event_BtnClicked) { Who = this, IsDue = static () => LeafActivityManager.IsActivityNow && !LeafActivityManager.IsTold });
    }

    public override void Event_BtnClicked()
    {
        LeafActivityManager.IsTold = true;
        UIManager.Instance.OpenUIPanel(UIPanel_MapleLeaf_EventInfo.Path, UILayer.Normal);
    }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_MapleLeaf_Btn MapleLeafBtn { get; } = new();
}
