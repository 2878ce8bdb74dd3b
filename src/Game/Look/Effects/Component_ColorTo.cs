using System.Globalization;

namespace Corvalis.Brambleton;

/// <summary>Colours a thing as if one looked at it through coloured glass, and lets it be itself again, on and on.</summary>
public sealed class Component_ColorTo : Component_PingPong
{
    SKColor _glass = SKColors.White;

    public Component_ColorTo() => factor = 1;

    /// <summary>As the content writes colours: RRGGBB.</summary>
    public string ColorTo
    {
        get => $"{(uint)_glass & 0xFFFFFF:x6}";
        set => _glass = Tints.Rgb(uint.Parse(value, NumberStyles.HexNumber, CultureInfo.InvariantCulture));
    }

    protected override void Show(float share) => Picture.Tint = Tints.Mix(SKColors.White, _glass, share);
}
