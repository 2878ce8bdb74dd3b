/*
 * Draws the progress of a building site that collects its sources in four places. The site owns
 * the count; this component only mirrors it and keeps in _flying how many counted sources are
 * still in the air. Fly sends a picture to the newest place and calls back when it lands, and Show
 * redraws places, meter and light from the two numbers. Show has to run again after either of them
 * changes.
 */
namespace Corvalis.Brambleton;

/// <summary>The land of a castle to be: four marked places for what it is built from, and how many are taken. The next one is lit as long as there is something for it.</summary>
public sealed class CastleSlots : Component
{
    const float SizeOfSource = .75f;

    /// <summary>From the back to the front.</summary>
    static readonly Vector2[] Places = [new(.5f, .5f), new(-.5f, .5f), new(.5f, -.5f), new(-.5f, -.5f)];

    readonly SceneObject?[] _filled = new SceneObject?[Places.Length];
    readonly SceneObject[] _empty = new SceneObject[Places.Length];
    BuildObject _site = null!;
    RingRenderer _light = null!;
    Component_ProgressMeter _count = null!;
    /// <summary>
    /// Sources the site has counted already but whose pictures haven't landed.
    /// </summary>
    int _flying;

    public static CastleSlots Create(BuildObject site) =>
        new SceneObject(nameof(CastleSlots), site.m_root).Add<CastleSlots>(it => it._site = site);

    /// <summary>
    /// With four counted and one in the air this is still false, so the places stay visible until
    /// the last picture lands.
    /// </summary>
    bool IsComplete => _site.IsCollectComplete && _flying == 0;

    /// <summary>The site itself is seen while nothing lies there yet, and once all does.</summary>
    public void Show()
    {
        bool hasSource = !_site.IsCollectComplete && DrawnObject.GetDefObject(_site.SourceDefinition!.PrefabName) is { } sources && sources.Exists(static it => !it.Dead && !it.InFog);
        bool isOpen = !IsComplete && (_site.CurentSourceCount > 0 || hasSource);
        _site.Renderer.Alpha = isOpen ? 0 : 1;
        // Only landed sources are drawn. With three counted and one flying, places 0 and 1 are
        // filled, 2 and 3 are empty, the meter reads 2/4 and the light waits at place 3.
        int there = _site.CurentSourceCount - _flying;
        for (int i = 0; i < Places.Length; i++)
        {
            Fill(i, isOpen && i < there);
            _empty[i].Active = isOpen && i >= there;
        }
        _count.SceneObject.Active = isOpen;
        (_count.Value, _count.Text) = ((float)there / Places.Length, $"{there}/{Places.Length}");
        _light.SceneObject.Active = isOpen && hasSource;
        // The light uses the full count, not the landed one, because a place that a picture is
        // flying to is already spoken for. The minimum keeps the index within the four places.
        if (_light.SceneObject.Active) _light.SceneObject.LocalPosition = PlaceOf(Math.Min(_site.CurentSourceCount, Places.Length - 1));
    }

    /// <summary>One more is on its way.</summary>
    public void Fly(DrawnObject source, Action arrived)
    {
        // The site must have counted this source before the call: the first one makes the count 1
        // and flies to place 0. With a count of 0 the index would be -1.
        var end = _site.Position2D + PlaceOf(_site.CurentSourceCount - 1).AsVector2();
        _flying++;
        PictureFlight.Send(source.Renderer.Sprite, source.Position2D, end, SizeOfSource, () =>
        {
            // The number falls before the callback, so a Show called from there already sees the
            // source as landed.
            _flying--;
            if (this) arrived();
        });
    }

    protected override void OnCreated()
    {
        const float Seconds = .75f, Larger = 1.2f, HeightOfCount = 1.3f;
        for (int i = 0; i < Places.Length; i++)
        {
            _empty[i] = new SceneObject("Place", SceneObject) { LocalPosition = PlaceOf(i) };
            _empty[i].Add<RingRenderer>(static it => it.Color = 0xFFFFFF);
        }
        _count = Component_ProgressMeter.Create(SceneObject, "WorldUI_Slider_Build", HeightOfCount);
        _light = new SceneObject("light", SceneObject).Add<RingRenderer>(static it => it.Color = 0xFFE27A);
        Tween.Scale(_light.SceneObject, nameof(Component_Blink), Seconds, new(Larger)).Swings = true;
    }

    static Vector3 PlaceOf(int slot)
    {
        // Depth follows the world Y, so a place with a smaller Y also gets a smaller Z.
        var place = Board.MapGridToWorld(Places[slot].X, Places[slot].Y);
        return new(place, place.Y - .01f);
    }

    void Fill(int slot, bool isFilled)
    {
        // Acts only when the wanted state differs from what is there, so repeated calls to Show
        // don't stack pictures in one place.
        var there = _filled[slot];
        if (there && !isFilled) there.Destroy();
        else if (!there && isFilled) (_filled[slot] = MakeSource()).LocalPosition = PlaceOf(slot);
    }

    SceneObject MakeSource()
    {
        var made = new SceneObject("Source", SceneObject) { Scale = new(SizeOfSource) };
        if (ObjectTemplates.PictureOf(_site.SourceDefinition!.PrefabName) is { } sprite) made.Add<ThingPicture>(it => it.Sprite = sprite);
        return made;
    }
}
