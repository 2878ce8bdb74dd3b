namespace Corvalis.Brambleton;

/// <summary>A bar of up to twelve parts, of which some are done. The newest may glow.</summary>
public sealed class UI_Progress_Green(float width = 400) : Widget
{
    const float Height = 34;
    const float Gap = 5;
    const int MostParts = 12;

    int m_allCount = 1;
    int m_hasCount;
    bool m_needFade;

    /// <param name="needFade">Whether the newest part glows.</param>
    public void Init(int allCount, int hasCount, bool needFade)
    {
        if (hasCount < 0 || hasCount > allCount || allCount is < 1 or > MostParts)
            EngineLog.Error($"绿色进度条被违规初始化,要求的总段数为{allCount}，已经有的段数为{hasCount}");
        (m_allCount, m_hasCount, m_needFade) = (Math.Clamp(allCount, 1, MostParts), Math.Clamp(hasCount, 0, allCount), needFade);
        Repaint();
    }

    protected override object PaintKey => (typeof(UI_Progress_Green), m_allCount, m_hasCount, m_needFade);

    protected override Vector2 Measure(float room) => new(width, Height);

    protected override void Paint(SKCanvas canvas, SKRect place)
    {
        float part = (place.Width + Gap) / m_allCount;
        for (int i = 0; i < m_allCount; i++)
        {
            var box = SKRect.Create(place.Left + i * part, place.Top, part - Gap, place.Height);
            bool isNewest = m_needFade && i == m_hasCount - 1;
            UIProgress.PaintBar(canvas, box, i < m_hasCount ? 1 : 0, isNewest ? Tokens.Yellow : Tokens.Green);
        }
    }
}
