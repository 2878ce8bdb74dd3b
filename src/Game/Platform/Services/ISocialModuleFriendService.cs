namespace Corvalis.Brambleton;

/// <summary>Knows the player's friends, and what they see of him.</summary>
public interface ISocialModuleFriendService;
