namespace Corvalis.Brambleton;

/// <summary>Clouds that drift behind the hill. Each has a speed of its own, and comes back where it began.</summary>
sealed class WorldMapCloudFly : Widget
{
    const int Count = 14;

    /// <summary>Parts of the screen: how much wider than it the sky is, and how far down it reaches.</summary>
    const float Width = 1.3f, Lowest = .5f;

    const float CloudSize = 240;

    static readonly Vector2 k_WindDirection = new(1, 0);

    readonly (Drawing Cloud, float Speed)[] cloudList = new (Drawing, float)[Count];

    public WorldMapCloudFly()
    {
        var size = Screen.Size;
        for (int i = 0; i < Count; i++)
        {
            var cloud = Hold(new Drawing(CloudSize, CloudSize, PaintCloud));
            float scale = Globals.Random(.4f, 1.3f);
            cloud.SceneObject.Scale = new(scale);
            cloudList[i] = (cloud, scale * 22); // what is near is larger, and faster
        }
        foreach (var (i, (cloud, _)) in cloudList.Index())
            cloud.SceneObject.LocalPosition = new((i + Globals.Random(0, 1f)) / Count * Width * size.X - Width * size.X / 2, (.5f - Globals.Random(.04f, Lowest)) * size.Y, 0);
    }

    protected override Vector2 Measure(float room) => Screen.Size;

    protected override void Arrange(Vector2 size)
    {
        foreach (var (cloud, _) in cloudList)
        {
            var place = cloud.SceneObject.LocalPosition;
            PutAround(cloud, size.X / 2, size.Y / 2);
            cloud.SceneObject.LocalPosition = place;
        }
    }

    protected override void OnUpdate()
    {
        float end = Width * Screen.Width / 2;
        foreach (var (cloud, speed) in cloudList)
        {
            var place = cloud.SceneObject.LocalPosition + new Vector3(k_WindDirection * speed * Clock.FrameTime, 0);
            cloud.SceneObject.LocalPosition = place.X > end ? place with { X = -end } : place;
        }
    }

    static void PaintCloud(SKCanvas canvas, SKRect place) => canvas.Picture("2601-fe0f", place, 8);
}
