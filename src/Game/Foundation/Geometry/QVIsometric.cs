namespace Corvalis.Brambleton;

/// <summary>Leads from squares to the places where they are drawn.</summary>
/// <param name="A">To the right for each square in x.</param>
/// <param name="B">To the right for each square in y.</param>
/// <param name="C">Upwards for each square in x.</param>
/// <param name="D">Upwards for each square in y.</param>
public sealed record QVIsometric(float A, float B, float C, float D)
{
    public Vector2 GetPosition2D(Vector2 v) => new(A * v.X + B * v.Y, C * v.X + D * v.Y);

    /// <summary>What is farther up lies behind.</summary>
    public Vector3 GetPosition3D(Vector2 v)
    {
        var position = GetPosition2D(v);
        return new(position, position.Y);
    }
}
