namespace Corvalis.Brambleton;

/// <summary>What somebody is in his guild.</summary>
public enum GSGuildRoleID
{
    NEW_MEMBER = 1, STUDENT, BUILDER, CONTROLLER, LEADER,
}
