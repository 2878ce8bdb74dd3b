using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Corvalis.Brambleton.Desktop;

/// <summary>Asks the system which languages its user prefers.</summary>
static unsafe class SystemLanguages
{
    /// <returns>Codes such as "de-AT", or "de" where no country is known; none if the system doesn't tell.</returns>
    public static List<string> Read()
    {
        List<string> codes = [];
        int count;
        var locales = SDL_GetPreferredLocales(&count);
        for (int i = 0; locales != null && i < count; i++)
        {
            string? language = Marshal.PtrToStringUTF8((nint)locales[i]->language);
            string? country = Marshal.PtrToStringUTF8((nint)locales[i]->country);
            codes.Add(country is null ? $"{language}" : $"{language}-{country}");
        }
        SDL_free(locales);
        return codes;
    }
}
