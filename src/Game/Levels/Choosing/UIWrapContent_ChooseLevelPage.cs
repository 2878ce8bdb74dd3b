/*
 * Lays out level pages in a horizontal strip, each as wide as the window, and keeps only those
 * near the scroll offset alive. On every update OnUpdate walks the page numbers and lets the strip
 * make or discard each, so both calls must be harmless when repeated. The strip holds one slot per
 * page, null where no page exists. The count starts at 0, so ShowPage does nothing until PageCount
 * is set.
 */
namespace Corvalis.Brambleton;

/// <summary>All pages of levels side by side. Only those near the view exist.</summary>
public sealed class UIWrapContent_ChooseLevelPage : UIAssembly
{
    readonly UIScroll mScroll;
    readonly Strip _strip;
    Vector2 _screen = Screen.Size;

    /// <param name="createItem">Makes a page, from 0.</param>
    public UIWrapContent_ChooseLevelPage(Func<int, ChooseLevelPageContainer> createItem) => Whole = mScroll = new(_strip = new(createItem), float.PositiveInfinity, isAcross: true) { HasThumb = false };

    /// <summary>Setting it makes all of them anew.</summary>
    public int PageCount
    {
        get => _strip.Count;
        set => _strip.Count = value;
    }

    /// <summary>The pages that exist.</summary>
    public IEnumerable<ChooseLevelPageContainer> Pages => _strip.Pages;

    /// <summary>
    /// The scroll takes a share of the way: page 2 of 5 lies at 2 / 4 = .5. A lone page would
    /// divide by zero, so it isn't scrolled to.
    /// </summary>
    public void ShowPage(int page, bool glides)
    {
        if (page < 0 || page >= PageCount) return;
        _strip.Make(page);
        if (PageCount > 1) mScroll.GlideTo((float)page / (PageCount - 1), glides ? .4f : 0);
    }

    protected override void OnUpdate()
    {
        // Measured like the offset: with a window 1920 wide and offset 0, pages 0 to 2 exist,
        // while page 3 at 5760 doesn't.
        const float Reach = 5000;

        if (_screen != Screen.Size) FollowWindow();
        for (int page = 0; page < PageCount; page++)
            if (MathF.Abs(page * Screen.Width - mScroll.Offset) <= Reach) _strip.Make(page);
            else _strip.Discard(page);
    }

    /// <summary>It has another shape, but the page stays.</summary>
    void FollowWindow()
    {
        _strip.Fit();
        // Page 2 at width 1000 has offset 2000; at width 1200 it becomes 2400. The old width is
        // needed here, so _screen is renewed only afterwards.
        mScroll.Offset *= Screen.Width / _screen.X;
        _screen = Screen.Size;
    }

    sealed class Strip(Func<int, ChooseLevelPageContainer> createItem) : Widget
    {
        ChooseLevelPageContainer?[] _pages = [];

        public IEnumerable<ChooseLevelPageContainer> Pages => _pages.Where(static page => page)!;

        public int Count
        {
            get => _pages.Length;
            set
            {
                // The old pages go before their array does, or nothing here could destroy them any
                // more.
                for (int i = 0; i < Count; i++) Discard(i);
                _pages = new ChooseLevelPageContainer?[value];
                Resize();
            }
        }

        public void Make(int page)
        {
            if (!_pages[page]) _pages[page] = Hold(createItem(page));
        }

        public void Discard(int page)
        {
            var old = _pages[page];
            if (old) old.SceneObject.Destroy();
            _pages[page] = null;
        }

        /// <summary>A page is as large as the window.</summary>
        public void Fit() => Resize();

        protected override Vector2 Measure(float room) => Screen.Size * new Vector2(Count, 1);

        protected override void Arrange(Vector2 size)
        {
            for (int i = 0; i < Count; i++)
            {
                var page = _pages[i];
                if (page) Put(page, SKRect.Create(i * Screen.Width, 0, Screen.Width, Screen.Height));
            }
        }
    }
}
