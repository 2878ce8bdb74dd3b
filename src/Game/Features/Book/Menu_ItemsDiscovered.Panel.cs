/*
 * Shows one discovery chain at a time in a modal window, with a button that walks through the
 * chains holding news. InitFromDefinition and the button both lead to ShowChainOf, which swaps the
 * chain on the page, sets the title and recounts. A tap on a step comes back through the callback
 * given to the chain, so badge and button follow what was looked up.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <remarks>A page of the book on its own: one chain, and the way to the next that has news.</remarks>
[Panel(Path)]
public sealed partial class Menu_ItemsDiscovered : PopupUIBase, IModalDialog
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_Discovery";

    const float Width = 1240, Height = 560;

    readonly UILabel m_labelChain;
    readonly Column _page = Column(0);
    readonly UIButton _next;
    readonly UIBadge discoveredUnlockableCountLabel = Badge();
    readonly DiscoveryBook _book = DiscoveryBook.OfThisPlace;
    UI_Discovery_new_ItemChain? _chain;

    public Menu_ItemsDiscovered() => m_labelChain = Window("", Width, Column(Far,
        Wide(Scroll(_page, Height)), Over(_next = Button(Blue, "UI/Book/Next", ShowNextChainItems), 1, 0, discoveredUnlockableCountLabel)), ClickCloseBtn);

    public override void InitPanel() => SetUIInfo(UIPriority.Unique, UITweenSpeed.Slow, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        if (definition is DiscoveryMenuDefinition { Definition: { } kind }) ShowChainOf(kind);
        else DEBUG.LogWarning("can not find current object's discovery chain");
    }

    public void ShowNextChainItems()
    {
        if (GetNextChainMatchObjDef() is { } next) ShowChainOf(next);
    }

    public void ClickCloseBtn() => UIManager.Instance.CloseUIPanel(this, showLastUI: true, firstUIShowTween: false);

    /// <summary>Goes round: after the last chain with news comes the first.</summary>
    MatchObjectDefinition? GetNextChainMatchObjDef()
    {
        MatchObjectDefinition[] news = [.. _book.News];
        string current = _chain ? _chain.First.m_locKey_Chain : "";
        // Skips to the shown chain, then past it. With news in chains A, B, B, C and B shown, C is
        // next; with C shown, nothing follows and the fallback gives A. The fallback also serves
        // when the shown chain has no news left.
        return news.SkipWhile(kind => kind.m_locKey_Chain != current).FirstOrDefault(kind => kind.m_locKey_Chain != current)
            ?? news.FirstOrDefault();
    }

    void ShowChainOf(MatchObjectDefinition kind)
    {
        if (UIPanel_Discovery_new.GetFirstChainDefinition(kind) is not { } first)
        {
            EngineLog.Error($"无法根据英文匹配链名称找到匹配链; 英文匹配链名称:{kind.EnglishChainName}");
            return;
        }
        // The page holds one chain, so the old one goes first. A kind without a chain has returned
        // above and leaves the old one standing.
        if (_chain) _chain.SceneObject.Destroy();
        _page.Add(_chain = Wide(new UI_Discovery_new_ItemChain(_book, first, _ => CountNews())));
        m_labelChain.Text = first.ChainName;
        CountNews();
    }

    void CountNews()
    {
        // Counts kinds, not chains: three new steps of one chain make 3.
        int count = _book.News.Count();
        discoveredUnlockableCountLabel.Text = count > 0 ? $"{count}" : "";
        _next.IsEnabled = count > 0;
    }
}
