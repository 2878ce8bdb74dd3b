namespace Corvalis.Brambleton.Desktop;

/// <summary>Why a line of a play script can't be carried out.</summary>
sealed class PlayMistake(string message) : Exception(message);
