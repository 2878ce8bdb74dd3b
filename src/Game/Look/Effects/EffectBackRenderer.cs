namespace Corvalis.Brambleton;

/// <summary>Shows what an effect throws behind the things around it.</summary>
sealed class EffectBackRenderer : Renderer
{
    public Effect? Effect { get; set; }

    protected override void Draw(SKCanvas canvas, SpriteBatch batch, Camera camera) => Effect?.Draw(batch, camera.View, isUnder: true);
}
