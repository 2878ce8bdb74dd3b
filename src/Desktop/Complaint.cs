/*
 * Shows an error to the player when the game can't open its own window. Show prefers the message
 * box of SDL; where that would crash, Write opens a small window and draws the text itself, broken
 * into lines by Wrap.
 */
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Corvalis.Brambleton.Desktop;

/// <summary>Says in a window why there can't be one of the game itself.</summary>
static unsafe class Complaint
{
    public static void Show(string reason)
    {
        bool hasBoxes = !OperatingSystem.IsLinux() || NativeLibrary.TryLoad("libXrandr.so.2", out _); // without it, SDL's crash
        if (hasBoxes) SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, "Brambleton", reason, null);
        else Write(reason);
    }

    /// <summary>In plain letters, until somebody closes it or presses a key.</summary>
    static void Write(string reason)
    {
        const int Letters = 60, Size = 2, Line = 12, Margin = 20;

        string[] lines = [.. Wrap(reason, Letters)];
        SDL_Window* window;
        SDL_Renderer* renderer;
        // Reckoned in unscaled units and then doubled: with letters 8 wide, (60 * 8 + 2 * 20) * 2
        // = 1040 pixels. The drawing below stays in the unscaled units, as the renderer does the
        // doubling.
        int width = (Letters * SDL_DEBUG_TEXT_FONT_CHARACTER_SIZE + 2 * Margin) * Size, height = (lines.Length * Line + 2 * Margin) * Size;
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO) || !SDL_CreateWindowAndRenderer("Brambleton", width, height, 0, &window, &renderer)) return;
        SDL_SetRenderScale(renderer, Size, Size);
        SDL_Event next = default;
        // Paints anew after any event, so the text comes back when the window has been covered.
        do
        {
            SDL_SetRenderDrawColor(renderer, 0, 0, 0, 255);
            SDL_RenderClear(renderer);
            SDL_SetRenderDrawColor(renderer, 255, 255, 255, 255);
            for (int i = 0; i < lines.Length; i++) SDL_RenderDebugText(renderer, Margin, Margin + i * Line, lines[i]);
            SDL_RenderPresent(renderer);
        }
        while (SDL_WaitEvent(&next) && next.Type is not (SDL_EventType.SDL_EVENT_QUIT or SDL_EventType.SDL_EVENT_KEY_DOWN));
        SDL_Quit();
    }

    /// <summary>Breaks a text between its words.</summary>
    internal static IEnumerable<string> Wrap(string text, int width)
    {
        string line = "";
        foreach (string word in text.Split(' '))
        {
            if (line != "" && line.Length + 1 + word.Length > width)
            {
                yield return line;
                line = "";
            }
            line += line == "" ? word : $" {word}";
            for (; line.Length > width; line = line[width..]) yield return line[..width]; // such as the path of a file
        }
        yield return line;
    }
}
