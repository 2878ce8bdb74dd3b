/*
 * Paints a row of equal parts, the done ones full and the rest empty. Init sets the counts; if the
 * newest part is to fade, a separate progress widget with an endless tween lies in its place, and
 * Paint leaves that part empty beneath.
 */
namespace Corvalis.Brambleton;

/// <summary>A bar of up to twelve parts, of which some are done. The newest may fade in and out.</summary>
public sealed class UI_Progress_Green : Widget
{
    const float Height = 34;
    const float Gap = 5;
    const int MostParts = 12;
    const float SecondsOfFade = .35f, Faintest = .4f;

    readonly float _width;
    readonly UIProgress _newest;

    int m_allCount = 1;
    int m_hasCount;

    public UI_Progress_Green(float width = 400)
    {
        _width = width;
        _newest = Hold(new UIProgress(Tokens.Green, width, Height) { Value = 1 });
        Tween.Value(_newest.SceneObject, "Fade", SecondsOfFade, share => _newest.Alpha = 1 - (1 - Faintest) * share).Swings = true;
        _newest.SceneObject.Active = false;
    }

    /// <summary>
    /// With 5 done and a fading newest, Paint fills only 4, or the fade would not show against a
    /// full part.
    /// </summary>
    int Finished => _newest.SceneObject.Active ? m_hasCount - 1 : m_hasCount;

    /// <param name="needFade">Whether the newest part fades in and out.</param>
    public void Init(int allCount, int hasCount, bool needFade)
    {
        // Bad counts are only logged, then clamped: 15 of 20 becomes 12 of 12.
        if (hasCount < 0 || hasCount > allCount || allCount is < 1 or > MostParts)
            EngineLog.Error($"绿色进度条被违规初始化,要求的总段数为{allCount}，已经有的段数为{hasCount}");
        m_allCount = Math.Clamp(allCount, 1, MostParts);
        m_hasCount = Math.Clamp(hasCount, 0, m_allCount);
        _newest.SceneObject.Active = needFade && m_hasCount > 0;
        Resize();
    }

    protected override object PaintKey => (typeof(UI_Progress_Green), m_allCount, Finished);

    protected override Vector2 Measure(float room) => new(_width, Height);

    protected override void Arrange(Vector2 size) => Put(_newest, PlaceOf(m_hasCount - 1, SKRect.Create(size.X, size.Y)));

    protected override void Paint(SKCanvas canvas, SKRect place)
    {
        for (int i = 0; i < m_allCount; i++) UIProgress.PaintBar(canvas, PlaceOf(i, place), i < Finished ? 1 : 0, Tokens.Green);
    }

    SKRect PlaceOf(int part, SKRect place)
    {
        // One gap is added since the last part has none after it: 4 parts in 400 give steps of
        // 101.25 and parts of 96.25, the last ending at 400.
        float step = (place.Width + Gap) / m_allCount;
        return SKRect.Create(place.Left + part * step, place.Top, step - Gap, place.Height);
    }
}
