using System.Text;

namespace Corvalis.Brambleton;

/// <summary>Words that are written letter by letter, and then stay for a while.</summary>
public sealed class TextFade : Component
{
    readonly StringBuilder _written = new();

    UILabel textLabel = null!;
    float dt = .07f;
    float duration = 4.5f;

    /// <summary>Whether it is still written or read.</summary>
    public bool IsShowing { get; private set; }

    public static TextFade On(UILabel label) => label.SceneObject.Add<TextFade>(it => it.textLabel = label);

    /// <param name="showInterval">Seconds for each letter.</param>
    /// <param name="duration">Seconds for which the whole stays. Without any, or without words, nothing is shown.</param>
    public void Show(string text, float showInterval, float duration)
    {
        textLabel.Text = "";
        textLabel.SceneObject.Active = duration > 0 && text != "";
        IsShowing = textLabel.SceneObject.Active;
        if (!IsShowing) return;
        (dt, this.duration) = (showInterval, duration);
        StartRoutine(Write(text));
    }

    IEnumerator<Wait?> Write(string text)
    {
        _written.Clear();
        foreach (char letter in text)
        {
            textLabel.Text = $"{_written.Append(letter)}";
            yield return Wait.Seconds(dt);
        }
        yield return Wait.Seconds(duration);
        IsShowing = false;
    }
}
