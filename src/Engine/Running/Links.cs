namespace Corvalis.Brambleton.Engine;

/// <summary>Hands addresses to the program that the system has for them: a browser, say, or a mailbox.</summary>
public static class Links
{
    /// <summary>Set by whoever has a system; without one, nothing opens.</summary>
    public static Action<string>? Opener { get; set; }

    public static void Open(string address) => Opener?.Invoke(address);

    /// <summary>For an address that comes from outside: only web pages open.</summary>
    /// <returns>Whether it is one.</returns>
    public static bool TryOpenPage(string address)
    {
        bool isPage = Uri.TryCreate(address, UriKind.Absolute, out var page) && (page.Scheme == Uri.UriSchemeHttps || page.Scheme == Uri.UriSchemeHttp);
        if (isPage) Open(page!.AbsoluteUri);
        return isPage;
    }
}
