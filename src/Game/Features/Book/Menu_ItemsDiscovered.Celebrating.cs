using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <remarks>What is new gets a title and a glow, and its picture flies into the book.</remarks>
public sealed partial class Menu_ItemsDiscovered
{
    static WordsRenderer? _title;

    /// <param name="force">Even if it is still on its way.</param>
    public static void ShowNewDiscoveryParticle(DrawnObject obj, bool force, float delayTime)
    {
        const float ForTemple = .7f, BesideFive = .8f;

        bool isMoving = obj.MatchState is MatchStateID.BeingCarried or MatchStateID.SwoopingToCell or MatchStateID.DroppingFromShip or MatchStateID.JumpToCell;
        if (isMoving && !force)
        {
            obj.SetWaitToPlayDiscovery();
            return;
        }
        if (delayTime < .01f)
        {
            if (obj.HasCategory(CategoryID.Temple)) delayTime = obj.Definition.PrefabName == "Zen_Temple_13" ? 0 : ForTemple;
            else if (IsBesideBonusOfFive(obj)) delayTime = BesideFive;
        }
        DelayInvoke.DelayDo(Show, delayTime);

        void Show()
        {
            if (!obj) return;
            ShowTitle(obj);
            ShowGlow(obj);
            var button = UI_Discovery_new_Btn.Current;
            if (button && button.hasCheckStaus && button.SceneObject.Active) UI_MergeNewDiscovery.Fly(obj, button);
        }
    }

    /// <param name="canChangeScene">Whether its sound may wait until the player is somewhere else.</param>
    static void Celebrate(DrawnObject obj, bool canChangeScene)
    {
        if (obj.CreatedDuringFreshMapLoad) return; // the player sees it at once, and nothing has happened yet
        if (UIManager.Exists) UIManager.Instance.TryShowTipActionWithoutUI(canChangeScene, static () =>
        {
            var button = UI_Discovery_new_Btn.Current;
            if (button && AudioManager.Exists) AudioManager.Instance.PlayAtGui(AudioManager.Instance.SFX_JustDiscoveredItem, button.SceneObject);
        });
        ShowNewDiscoveryParticle(obj, force: false, delayTime: 0);
    }

    /// <summary>That one is celebrated first.</summary>
    static bool IsBesideBonusOfFive(DrawnObject obj) => obj.m_metaCell is { } block && WorldUI_Merge5Tip.CurFiveBonusOBJ.Any(bonus =>
        bonus && bonus.m_metaCell is { } other && Vector2.Distance(other.Center, block.Center) is > 0 and < 1);

    /// <summary>It comes when the thing itself has been seen, and the same words stand there only once.</summary>
    static void ShowTitle(DrawnObject obj)
    {
        const float SecondsForThing = 2.5f, SecondsForSomebody = 1.9f, Waiting = .14f, Coming = .12f, Going = .2f; // then somebody says hello himself

        if (!obj.IsAMonster && UI_TutorManager.IsPending(TutorStep.Tip_Discovery)) return; // newcomers have no book yet
        var title = new SceneObject("SceneWorldUITitle_NewDiscovery", obj.m_root) { LocalPosition = new(0, obj.TopOverRoot + .1f, 0) };
        var words = title.Add<WordsRenderer>(it =>
        {
            (it.Layer, it.Order, it.Style) = (BoardLayer.Texts, 1, new(Lead, White, Violet.Edge)); // bars and labels stay, but this is soon gone
            it.Text = ScriptLocalization.Get(obj.IsAMonster ? "Dialogs/NewDiscovery_Elf" : "Dialogs/NewDiscovery_Title");
        });
        if (_title && _title.Text == words.Text) _title.SceneObject.Destroy();
        _title = words;
        title.Scale = default;
        var place = FloatingText.KeepOnScreen(title.Position.AsVector2() + new Vector2(0, words.Size.Y / 2), words.Size); // its foot stands there: faces stay free
        title.Position = new(place.X, place.Y + Headroom.Take(title, place, words.Size), title.Position.Z);
        Tween.Value(title, "Show", obj.IsAMonster ? SecondsForSomebody : SecondsForThing, share =>
        {
            title.Scale = new(Ease.OutBack(Math.Clamp((share - Waiting) / Coming, 0, 1)));
            words.Alpha = Math.Clamp((1 - share) / Going, 0, UIPanel_MainPanel.Clearance(new(title.Position.AsVector2(), words.Size))); // the view may move below the bars
        }).Done = title.Destroy;
    }

    static void ShowGlow(DrawnObject obj)
    {
        bool isSpread = !obj.IsAMonster && obj.Definition.WidthInTiles is 2 or 3;
        string size = !isSpread ? "1x1" : obj.Definition.WidthInTiles == 2 ? "2x2" : "3x3";
        if (obj.IsAMonster) EffectRenderer.Play($"ParticleSystem_HomeLand_DiscoveryMergeGlow{size}", obj.Position2D);
        else if (obj.m_metaCell is { HasCell: true } block)
            EffectRenderer.Play($"ParticleSystem_HomeLand_DiscoveryMergeGlow{size}", isSpread ? block.Center : block.Anchor.Center);
    }
}
