using System.Text;

namespace Corvalis.Brambleton;

/// <summary>Asks servers, a few at a time, and hands their answers over on the game's own thread.</summary>
public sealed class OrrinHttpHelper : Singleton<OrrinHttpHelper>
{
    const int MostInFlight = 4;

    static int totalRequestCount;
    static HttpTransport? _web;

    /// <summary>Makes one when there is none yet.</summary>
    public static new OrrinHttpHelper Instance => Exists
        ? Singleton<OrrinHttpHelper>.Instance
        : new SceneObject(nameof(OrrinHttpHelper)) { Keep = true }.Add<OrrinHttpHelper>();

    /// <summary>Answers on this machine whatever is asked of no server in particular. Without it, nobody does.</summary>
    public static IWebTransport? Home { get; set; }

    /// <summary>Requests that were sent and not yet answered.</summary>
    public static int GetCurTotalRequestCount() => totalRequestCount;

    /// <param name="callback">Gets the answer, in a later frame; null if anything went wrong.</param>
    /// <param name="param">Goes in a form, but for what is empty. Without any, the address is only read.</param>
    public void MakeRequest(string url, Action<string?>? callback, IReadOnlyList<KeyValuePair<string, string>>? param = null,
        byte[]? binaryData = null, int timeoutSecond = 30) =>
        Download(url, callback is null ? null : answer => callback(answer is null ? null : Encoding.UTF8.GetString(answer)), param, binaryData, timeoutSecond);

    /// <summary>The same for what is no text.</summary>
    /// <param name="arriving">Hears in each frame how many bytes are here.</param>
    public void Download(string url, Action<byte[]?>? callback, IReadOnlyList<KeyValuePair<string, string>>? param = null,
        byte[]? binaryData = null, int timeoutSecond = 30, Action<long>? arriving = null)
    {
        if (url == "")
        {
            callback?.Invoke(null);
            return;
        }
        var fields = param is { Count: > 0 } ? param.Where(static field => field.Key != "" && !string.IsNullOrEmpty(field.Value)).ToArray() : null;
        StartRoutine(PostRequest(new(url, fields, fields is null ? null : binaryData, timeoutSecond), callback, arriving));
    }

    static IEnumerator<Wait?> PostRequest(WebRequest request, Action<byte[]?>? callback, Action<long>? arriving)
    {
        while (totalRequestCount >= MostInFlight) yield return null;
        totalRequestCount++;
        var answer = Send(request);
        while (!answer.IsCompleted)
        {
            arriving?.Invoke(request.Arrived);
            yield return null;
        }
        yield return null;
        totalRequestCount--;
        callback?.Invoke(answer.Result);
    }

    static async Task<byte[]?> Send(WebRequest request)
    {
        var transport = request.Url[0] == '/' ? Home : _web ??= new();
        if (transport is null) return null;
        try
        {
            return await transport.Send(request).ConfigureAwait(false);
        }
        catch
        {
            return null; // whatever it was: who has asked waits for an answer
        }
    }
}
