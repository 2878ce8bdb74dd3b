namespace Corvalis.Brambleton;

/// <summary>Closes something when the player taps beside it or goes back: a tooltip, a fold-out list.</summary>
public sealed class ClosePanelByClickExternal : Component
{
    /// <summary>The tap that has opened it doesn't close it.</summary>
    bool _justCreated = true;

    /// <summary>Runs before it closes.</summary>
    public Action? Event_ToCallWhenHideIsActivated { get; set; }

    /// <summary>Closes it in place of switching its object off.</summary>
    public Action? hideAction { get; set; }

    public bool canDestory { get; set; } = true;

    public void Hide()
    {
        Event_ToCallWhenHideIsActivated?.Invoke();
        if (hideAction is not null) hideAction();
        else SceneObject.Active = false;
    }

    protected override void OnEnabled() => _justCreated = true;

    protected override void OnUpdate()
    {
        bool isNew = _justCreated;
        _justCreated = false;
        if (!canDestory || isNew) return;
        bool isBesides = Input.WasPressed && !IsOnItOrOnAPanel(Pointer.Touched);
        if (isBesides || Game.AndroidBackButtonOrESCPressed()) Hide();
    }

    bool IsOnItOrOnAPanel(Widget? touched)
    {
        if (!touched) return false;
        for (var above = touched.SceneObject; above; above = above.Parent)
            if (above == SceneObject || above.Get<Component_Plume_IsModal>()) return true;
        return false;
    }
}
