namespace Corvalis.Brambleton;

/// <summary>A sign that hangs over something on the board. Signs over what is nearer lie in front.</summary>
public abstract class Component_WorldTip : Component
{
    /// <summary>How far away it is.</summary>
    protected virtual float GetZ() => 0;

    /// <param name="place">In the world.</param>
    protected void PutAt(Vector2 place) => SceneObject.Position = new(place, GetZ());

    /// <summary>1 covers, 0 can't be seen.</summary>
    protected void Fade(float alpha)
    {
        foreach (var sign in SceneObject.GetAll<MarkerRenderer>(inactive: true)) sign.Alpha = alpha;
        foreach (var words in SceneObject.GetAll<WordsRenderer>(inactive: true)) words.Alpha = alpha;
    }
}
