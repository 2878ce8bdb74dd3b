namespace Corvalis.Brambleton;

/// <summary>Brings requests to whoever answers them.</summary>
public interface IWebTransport
{
    /// <returns>What was answered, texts in UTF-8; null unless all went well.</returns>
    Task<byte[]?> Send(WebRequest request);
}
