using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The owl beside the hill. It knows which Yawns are left, and says so for a while.</summary>
public sealed class QVZezoHud : UIAssembly
{
    const float K_GOAL_DURATION = 5, OwlSize = 128;

    readonly UISpeech genericBubble;
    readonly UIIcon iconSprite = Icon("2b50", 76);
    readonly UILabel infoLabel = Label("", Body);
    readonly Widget _owl;
    double _hidesAt;

    /// <param name="tapped">Asks it what there is to do.</param>
    public QVZezoHud(Action tapped)
    {
        _owl = Icon("1f989", OwlSize, 8);
        (_owl.Tapped, _owl.IsSolid) = (tapped, true);
        Whole = genericBubble = new(_owl, 440, beside: Column(0, iconSprite, infoLabel));
        HideGenericBubble();
    }

    public bool IsSpeaking => genericBubble.Paper.SceneObject.Active;

    public void HideGenericBubble() => genericBubble.Paper.SceneObject.Active = false;

    public void ShowGenericBubble(string picture, string text, string info)
    {
        (iconSprite.Picture, genericBubble.Words.Text, infoLabel.Text) = (picture, text, info);
        genericBubble.Paper.SceneObject.Active = true;
        _hidesAt = Clock.Uptime + K_GOAL_DURATION;
        OrrinTween.PunchScale(_owl.SceneObject, "Bounce", .6f, .2f);
    }

    protected override void OnUpdate()
    {
        if (IsSpeaking && Clock.Uptime >= _hidesAt) HideGenericBubble();
    }
}
