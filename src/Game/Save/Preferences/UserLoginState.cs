namespace Corvalis.Brambleton;

/// <summary>How the player is signed in. The numbers stand in players' files.</summary>
public enum UserLoginState
{
    None, Apple, FB, Anonymous, Google,
}
