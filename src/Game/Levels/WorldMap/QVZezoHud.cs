using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The owl beside the hill. It knows what there is to do, says so for a while, and pulls a face at what happens.</summary>
public sealed class QVZezoHud : UIAssembly
{
    const float K_GOAL_DURATION = 5, K_EXPRESSION_DURATION_MIN = 2, K_EXPRESSION_DURATION_MAX = 5;
    const float OwlSize = 128, PictureSize = 76;

    readonly UISpeech _speech;
    readonly UIIcon iconSprite = Icon("2b50", PictureSize);
    readonly Component_Plume_DrawnObjectIcon goalIcon = new(PictureSize);
    readonly UILabel infoLabel = Label("", Body);
    readonly OwlFace faceSprite = new(OwlSize);
    double _hidesAt, _calmAt;

    /// <param name="tapped">Asks it what there is to do.</param>
    public QVZezoHud(Action tapped)
    {
        (faceSprite.Tapped, faceSprite.IsSolid) = (tapped, true);
        Whole = _speech = new(faceSprite, 440, beside: Column(0, iconSprite, goalIcon, infoLabel));
        HideGenericBubble();
    }

    public enum Expression
    {
        Normal,
        Happy,
        Excited,
        Worried,
        Surprised,
        Impressed,
    }

    public bool IsSpeaking => _speech.Paper.SceneObject.Active;

    /// <summary>Each but the usual one has a sound.</summary>
    public static void PlayRandomSound(Expression expression)
    {
        if (expression != Expression.Normal) Sounds.Play($"Owl_{expression}");
    }

    public void HideGenericBubble() => _speech.Paper.SceneObject.Active = false;

    public void ShowGenericBubble(string picture, string text, string info)
    {
        iconSprite.Picture = picture;
        Say(text, info, isAboutThing: false);
    }

    /// <summary>Says what a level is won with.</summary>
    public void ShowGoalBubble(string goalPrefabName, int count, string text)
    {
        if (MatchObjectDefinition.GetDefinition(goalPrefabName) is null) return;
        goalIcon.Show(goalPrefabName, anchorToBottomOfBounds: false);
        Say(text, count > 1 ? $"{count}" : "", isAboutThing: true);
    }

    /// <summary>One face at a time: while it pulls one, others are too late.</summary>
    /// <param name="chance">How likely it minds at all.</param>
    public void SetExpression(Expression expression, float chance = 1)
    {
        if (Clock.Uptime >= _calmAt && chance >= Globals.RandomFloat())
            ShowExpression(expression, Globals.Random(K_EXPRESSION_DURATION_MIN, K_EXPRESSION_DURATION_MAX));
    }

    protected override void OnUpdate()
    {
        if (IsSpeaking && Clock.Uptime >= _hidesAt) HideGenericBubble();
        if (faceSprite.Expression != Expression.Normal && Clock.Uptime >= _calmAt) faceSprite.Expression = Expression.Normal;
    }

    void Say(string text, string info, bool isAboutThing)
    {
        (iconSprite.SceneObject.Active, goalIcon.SceneObject.Active) = (!isAboutThing, isAboutThing);
        (_speech.Words.Text, infoLabel.Text) = (text, info);
        infoLabel.SceneObject.Active = info != "";
        _speech.Paper.SceneObject.Active = true;
        _hidesAt = Clock.Uptime + K_GOAL_DURATION;
        Bounce();
    }

    void ShowExpression(Expression expression, float duration)
    {
        Bounce();
        PlayRandomSound(expression);
        faceSprite.Expression = expression;
        _calmAt = Clock.Uptime + duration;
    }

    void Bounce() => OrrinTween.PunchScale(faceSprite.SceneObject, "Bounce", .6f, .2f);
}
