/*
 * Hands the exit window its prefab path and one callback for each answer: shop, more time or
 * leaving.
 */
namespace Corvalis.Brambleton;

/// <summary>Offers help to those who want to leave a challenge.</summary>
public sealed class ChallengeExitDefinition : ModalDialogDefinition
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_ExitChallengeLevel";

    /// <summary>
    /// All three share one type, so swapped arguments would compile unnoticed.
    /// </summary>
    public ChallengeExitDefinition(Action shop, Action time, Action exit) : base(Path)
    {
        (OnShopClicked, OnTimeClicked, OnExitClicked) = (shop, time, exit);
        CloseWithExternalTap = false;
    }

    public Action OnShopClicked { get; }
    public Action OnTimeClicked { get; }
    public Action OnExitClicked { get; }
}
