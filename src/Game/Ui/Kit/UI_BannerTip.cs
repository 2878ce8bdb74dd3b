/*
 * Switches one tooltip between two states: a title with a progress text, or a tick with a button
 * to collect. Both sets of widgets are built once in the constructor; the two SetInfo methods fill
 * in their texts and leave it to Show to activate one set and deactivate the other.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Hangs on a button of the HUD and tells how far something is, or that it can be collected.</summary>
public sealed class UI_BannerTip : Widget
{
    readonly Surface container;
    readonly UILabel progressTitleLabel;
    readonly UILabel progressLabel = Label("", Lead);
    readonly UIButton collectBtn;
    readonly Drawing checkIcon = new(44, 44, static (canvas, place) => canvas.Sign(Sign.Tick, place.Inset(4), Green));

    Action? collectCallBack;

    public UI_BannerTip(string title)
    {
        progressTitleLabel = Label(title, Small, Soft);
        // Reads the field at the moment of the tap, so the button, built once, calls whatever the
        // last SetInfo_ByFinished has set, and does nothing on null.
        collectBtn = Button(Yellow, "", () => collectCallBack?.Invoke(), height: 72);
        container = Hold(Shells.Tooltip(Column(4, progressTitleLabel, progressLabel, Row(Near, checkIcon, collectBtn))));
        SetInfo_ByProgress("");
    }

    public void SetInfo_ByProgress(string progress)
    {
        progressLabel.Text = progress;
        Show(isFinished: false);
    }

    public void SetInfo_ByFinished(string collectLabel, Action? collectCallBack)
    {
        collectBtn.Text = collectLabel;
        this.collectCallBack = collectCallBack;
        Show(isFinished: true);
    }

    protected override Vector2 Measure(float room) => container.Want(room);

    protected override void Arrange(Vector2 size) => Put(container, SKRect.Create(size.X, size.Y));

    void Show(bool isFinished)
    {
        progressTitleLabel.SceneObject.Active = progressLabel.SceneObject.Active = !isFinished;
        collectBtn.SceneObject.Active = checkIcon.SceneObject.Active = isFinished;
    }
}
