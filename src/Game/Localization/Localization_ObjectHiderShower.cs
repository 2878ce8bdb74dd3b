namespace Corvalis.Brambleton;

/// <summary>Shows its object only in English, or only in other languages. It listens while it is hidden, too.</summary>
public sealed class Localization_ObjectHiderShower : Component
{
    public bool ShowInEnglish { get; set; }

    public bool ShowInNonEnglish { get; set; } = true;

    protected override void OnCreated()
    {
        LanguageManager.Changed += UpdateForNewLanguage;
        UpdateForNewLanguage();
    }

    protected override void OnDestroyed() => LanguageManager.Changed -= UpdateForNewLanguage;

    void UpdateForNewLanguage() => SceneObject.Active = LanguageManager.CurrentLanguageIsEnglish ? ShowInEnglish : ShowInNonEnglish;
}
