namespace Corvalis.Brambleton;

/// <summary>What stands behind <see cref="VantorSdk"/>: the publisher's services, or a world of our own that answers as they would.
/// Later answers go to <see cref="VantorSdkListener.Post"/>.</summary>
public interface IPublisherSdk
{
    /// <returns>A flag, a whole number or a text for questions, null for orders.</returns>
    object? Call(string method, params object?[] arguments);
}
