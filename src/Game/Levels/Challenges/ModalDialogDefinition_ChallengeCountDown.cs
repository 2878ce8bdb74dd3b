namespace Corvalis.Brambleton;

/// <summary>Counts down to the start of a challenge.</summary>
/// <param name="challengeIndex">From 1: the star that is at stake.</param>
public sealed class ModalDialogDefinition_ChallengeCountDown(int challengeIndex) : ModalDialogDefinition("Prefabs/Plume/GameUI/UIPanel_ChallengeCountdown")
{
    public int ChallengeIndex => challengeIndex;
}
