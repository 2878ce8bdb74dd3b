namespace Corvalis.Brambleton;

/// <summary>Lets a thing grow faint and come back, on and on.</summary>
public sealed class Component_FadeTo : Component_PingPong
{
    const float Faintest = .4f;

    public Component_FadeTo() => factor = .35f;

    protected override void Show(float share) => Picture.Strength = float.Lerp(1, Faintest, share);
}
