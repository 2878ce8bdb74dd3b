/*
 * Fetches one request over HTTP and gives back the whole body. Send checks the address, lets
 * FormOf choose between no body, a plain form and one with a file, and has Read gather the answer
 * part by part. Null means a status other than 200; failed connections, expired patience and
 * oversized answers come out as exceptions instead.
 */
using System.Net;
using System.Text;

namespace Corvalis.Brambleton;

/// <summary>Asks real servers. Only those on this machine may be asked in the clear.</summary>
sealed class HttpTransport : IWebTransport
{
    const int MostBytes = 16 << 20, PartBytes = 1 << 16;

    /// <summary>
    /// Its own timeout is off, since requests differ in their patience; the token in Send limits
    /// each one.
    /// </summary>
    readonly HttpClient _client = new() { Timeout = Timeout.InfiniteTimeSpan };

    public async Task<byte[]?> Send(WebRequest request)
    {
        var address = new Uri(request.Url);
        if (address.Scheme != Uri.UriSchemeHttps && !address.IsLoopback) throw new HttpRequestException($"{address.Host} has to be asked over https.");

        using var patience = new CancellationTokenSource();
        // Zero or less sets no limit. The token goes to Read as well, so the seconds cover the
        // body and not just the headers.
        if (request.TimeoutSecond > 0) patience.CancelAfter(TimeSpan.FromSeconds(request.TimeoutSecond));
        using var message = new HttpRequestMessage(request.Fields is null ? HttpMethod.Get : HttpMethod.Post, address) { Content = FormOf(request) };
        using var answer = await _client.SendAsync(message, HttpCompletionOption.ResponseHeadersRead, patience.Token).ConfigureAwait(false);
        if (answer.StatusCode != HttpStatusCode.OK) return null;
        byte[] content = await Read(answer.Content, request, patience.Token).ConfigureAwait(false);
        // Without a charset the bytes stay as they came.
        return answer.Content.Headers.ContentType?.CharSet is { } charset ? Encoding.Convert(Encoding.GetEncoding(charset.Trim('"')), Encoding.UTF8, content) : content;
    }

    static async Task<byte[]> Read(HttpContent content, WebRequest request, CancellationToken patience)
    {
        using var source = await content.ReadAsStreamAsync(patience).ConfigureAwait(false);
        var all = new MemoryStream();
        byte[] part = new byte[PartBytes];
        while (await source.ReadAsync(part, patience).ConfigureAwait(false) is > 0 and var length)
        {
            all.Write(part, 0, length);
            request.Arrived = all.Length;
            // Checked after each part, so up to 65,536 bytes beyond the 16 MiB may be held before
            // it gives up.
            if (all.Length > MostBytes) throw new HttpRequestException($"{request.Url} is too large.");
        }
        return all.ToArray();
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
