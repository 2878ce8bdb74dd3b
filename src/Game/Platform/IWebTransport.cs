namespace Corvalis.Brambleton;

/// <summary>Brings requests to whoever answers them.</summary>
public interface IWebTransport
{
    /// <returns>The answer's text; null unless all went well.</returns>
    Task<string?> Send(WebRequest request);
}
