using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <remarks>The window with several pages.</remarks>
public abstract partial class PopupUIBase
{
    /// <summary>A window whose pages are opened by tabs above it. They stand in place of a title.</summary>
    /// <param name="y">From 0 above to 1 below. Where the purse is shown, the tabs stand below it.</param>
    /// <returns>What closes it.</returns>
    protected UIButton Pages(Widget tabs, float width, Widget content, Action close, float y = .5f)
    {
        var cross = CloseButton(close);
        var frame = new Surface(PaintWindow, new(48, 48, 48, 48), content) { Width = width };
        var window = Column(Tokens.Gap, tabs, Over(frame, 1, 0, cross, dx: -10, dy: 10));
        new Pinned(.5f, y, window) { End = .5f }.SceneObject.Parent = mainContainer;
        bgMaskBtn.Tapped = _close = close;
        return cross;
    }
}
