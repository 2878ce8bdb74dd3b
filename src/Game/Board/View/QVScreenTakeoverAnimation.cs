namespace Corvalis.Brambleton;

/// <summary>Takes the whole screen, until the player has seen enough.</summary>
public sealed class QVScreenTakeoverAnimation : Component
{
    Action? _onTutorialConfirmed;

    public void Init(Action onTutorialConfirmed) => _onTutorialConfirmed = onTutorialConfirmed;

    public void OnTutorialConfirmClicked()
    {
        _onTutorialConfirmed?.Invoke();
        SceneObject.Destroy();
    }
}
