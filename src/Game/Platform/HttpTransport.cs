/*
 * Sends a WebRequest over HTTP and gives back the body's bytes, or null for any status but 200.
 * Send checks the address first, then starts the time limit and lets FormOf build the body. A
 * refused address, a broken connection and a timeout come out as exceptions, not as null.
 */
using System.Net;
using System.Text;

namespace Corvalis.Brambleton;

/// <summary>Asks real servers. Only those on this machine may be asked in the clear.</summary>
sealed class HttpTransport : IWebTransport
{
    const int MostBytes = 16 << 20;

    /// <summary>
    /// The time limit is set per request in Send, so the client has none of its own. SendAsync
    /// buffers the whole body, and one above 16,777,216 bytes makes it throw.
    /// </summary>
    readonly HttpClient _client = new() { Timeout = Timeout.InfiniteTimeSpan, MaxResponseContentBufferSize = MostBytes };

    public async Task<byte[]?> Send(WebRequest request)
    {
        var address = new Uri(request.Url);
        if (address.Scheme != Uri.UriSchemeHttps && !address.IsLoopback) throw new HttpRequestException($"{address.Host} has to be asked over https.");

        using var patience = new CancellationTokenSource();
        // Zero or less means no limit.
        if (request.TimeoutSecond > 0) patience.CancelAfter(TimeSpan.FromSeconds(request.TimeoutSecond));
        using var message = new HttpRequestMessage(request.Fields is null ? HttpMethod.Get : HttpMethod.Post, address) { Content = FormOf(request) };
        using var answer = await _client.SendAsync(message, patience.Token).ConfigureAwait(false);
        if (answer.StatusCode != HttpStatusCode.OK) return null;
        byte[] content = await answer.Content.ReadAsByteArrayAsync(patience.Token).ConfigureAwait(false);
        // Without a named charset the bytes pass unchanged; a name that Encoding doesn't know
        // throws.
        return answer.Content.Headers.ContentType?.CharSet is { } charset ? Encoding.Convert(Encoding.GetEncoding(charset.Trim('"')), Encoding.UTF8, content) : content;
    }

    static HttpContent? FormOf(WebRequest request)
    {
        if (request.Fields is null) return null;
        if (request.File is null) return new FormUrlEncodedContent(request.Fields);

        var form = new MultipartFormDataContent();
        foreach (var (name, value) in request.Fields) form.Add(new StringContent(value), name);
        form.Add(new ByteArrayContent(request.File), "file", "file");
        return form;
    }
}
