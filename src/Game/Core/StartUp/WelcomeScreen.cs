using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The morning over Brambleton, which hides how places come and go.</summary>
sealed class WelcomeScreen
{
    public WelcomeScreen(SceneObject owner)
    {
        Pin(owner, .5f, .5f, new Drawing(Screen.Width, Screen.Height, static (canvas, place) => canvas.Box(place, 0, Blue.Light, Blue.Full)));
        Pin(owner, .5f, .2f, Label("Brambleton", 200, White, Night));
    }
}
