using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Offers a friend's honeydew, in a bubble over it, to whoever needs it most.</summary>
public sealed class HoneyDewUse : Component, IDragPart
{
    Component_WorldPopup? honeyDew;

    bool IsShown => honeyDew && honeyDew.StateID != WorldPopupStateID.Disappear;

    public void Show()
    {
        if (IsShown) return;
        var thing = SceneObject.Get<DrawnObject>()!;
        honeyDew = WorldBubble.ShowOver(thing, news: null, new BubbleWay("1f36f", Terms.Find("UI/Honeydew/Use"), Green, () => Friend_Honeydew.Click_Event(thing)))
            .SceneObject.Get<Component_WorldPopup>();
    }

    public void Hide()
    {
        if (IsShown) honeyDew!.OnHide();
    }

    void IDragPart.OnDragStarted() => Hide();

    void IDragPart.OnMoved() => Hide();

    protected override void OnDestroyed()
    {
        if (honeyDew) honeyDew.SceneObject.Destroy();
    }
}

public sealed partial class Component_OnTapBehavior
{
    /// <summary>A friend's gift. Whoever is licking it already isn't asked.</summary>
    public void CustomCall_HoneyDewTapped()
    {
        var use = m_owner.SceneObject.Get<HoneyDewUse>();
        if (use && !m_owner.HasHarvester) use.Show();
    }
}
