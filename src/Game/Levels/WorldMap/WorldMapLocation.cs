using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A level on the map of the hill: golden with all its stars, paper where some are missing, green if it is the next one, a pearl while it sleeps.</summary>
public sealed class WorldMapLocation : Widget
{
    const float UsualSize = 64, NextSize = 92, SleepingSize = 34, StarSize = 23;

    readonly int _index;
    readonly Action<WorldMapLocation> _clicked;
    Widget _mainIcon = null!;
    Widget? _stars, _sign;

    /// <param name="index">Its place in the order of levels, from 1.</param>
    /// <param name="regularLevel">It may have a challenge, which stands in for it until it was won three times.</param>
    public WorldMapLocation(int index, LevelData regularLevel, Action<WorldMapLocation> clicked)
    {
        (_index, _clicked, RegularLevel) = (index, clicked, regularLevel);
        UpdateElementVisibility();
    }

    public LevelData RegularLevel { get; }

    public LevelData ActiveLevelData => LevelManager.GetActiveLevelData(_index) ?? RegularLevel;

    public string ActiveLevelID => ActiveLevelData.LevelID;

    /// <summary>Won in any of its forms.</summary>
    public bool WasWon => LevelManager.WasAnyFormWon(_index);

    public bool IsUnlocked => DEBUG.UnlockAllLevels || WasWon || RegularLevel.IsUnLock;

    /// <summary>Open, but it is still to be shown how it wakes up.</summary>
    public bool IsHeldBack { get; set; }

    /// <summary>The player looks at it just now.</summary>
    public bool IsTouched => _mainIcon.Contact != Contact.None;

    /// <summary>Its name, and whether he has been there and not finished.</summary>
    public string Caption => IsInProgress ? $"{ActiveLevelData.NameOnMap} ({Terms.Find("Script/Level_InProgressLabel")})" : ActiveLevelData.NameOnMap;

    /// <summary>How far above its middle the player's picture stands.</summary>
    public float HeightOfPawn => WasWon ? 0 : NextSize / 2 + 50;

    /// <summary>Open, and everybody can see it.</summary>
    public bool IsAwake => IsUnlocked && !IsHeldBack;

    bool IsInProgress => IsAwake && Level.LevelSaveFileExists(ActiveLevelID);

    /// <summary>Looks anew how it is with the level.</summary>
    public void UpdateElementVisibility()
    {
        if (_mainIcon) _mainIcon.SceneObject.Destroy();
        if (_stars) _stars.SceneObject.Destroy();
        if (_sign) _sign.SceneObject.Destroy();
        _mainIcon = Hold<Widget>(IsAwake ? MakeBead() : MakePearl());
        _stars = IsAwake && WasWon && ActiveLevelData.HasEmptyStar ? Hold(MakeStars()) : null;
        var challenge = LevelDataManager.LevelData.GetValueOrDefault(LevelDataManager.LevelIndexInfoDict[_index].ActiveChallenge);
        string sign = !IsAwake ? "" : challenge is not null ? TrophyOf(challenge.TimesWon) : IsInProgress ? "23f3" : "";
        _sign = sign == "" ? null : Hold(Icon(sign, 36, 3));
        Resize();
    }

    /// <summary>It wakes up before the player's eyes.</summary>
    public void Appear()
    {
        IsHeldBack = false;
        UpdateElementVisibility();
        OrrinTween.PunchScale(SceneObject, "NewLevelAppear_PunchScale", 1.5f, .5f);
    }

    public void AddNewlyCompletedParticles() => UIEffect.Play("ParticleRoot_MapLoc_Unlocked_JustBurst", SceneObject);

    protected override Vector2 Measure(float room) => _mainIcon.Want(room);

    protected override void Arrange(Vector2 size)
    {
        Put(_mainIcon, SKRect.Create(size.X, size.Y));
        if (_stars) PutAround(_stars, size.X / 2, size.Y - 1);
        if (_sign) PutAround(_sign, size.X * .9f, size.Y * .1f);
    }

    void OnClick()
    {
        if (IsAwake) OrrinTween.PunchScale(SceneObject, "LevelTapped", 1.5f, .3f);
        _clicked(this);
    }

    UIButton MakeBead()
    {
        var tone = !WasWon ? Green : ActiveLevelData.IsChallenge ? Violet : ActiveLevelData.HasEmptyStar ? Paper : Yellow;
        var bead = Round(tone, $"{_index}", OnClick, WasWon ? UsualSize : NextSize);
        (bead.IsFocused, bead.Name) = (!WasWon, $"Place{_index}");
        return bead;
    }

    Drawing MakePearl() => new(SleepingSize, SleepingSize, static (canvas, place) => canvas.Box(place, place.Width / 2, Tints.Rgb(0xB7A6E2), Tints.Rgb(0x8C78C4)))
    {
        IsSolid = true,
        Tapped = OnClick,
    };

    Row MakeStars()
    {
        int room = LevelManager.GetDisplayStarsNum(ActiveLevelData), won = ActiveLevelData.DisplayStars;
        return Row(-3, [.. Enumerable.Range(0, room).Select(star => new UIStar(StarSize, 0) { IsWon = star < won })]);
    }

    static string TrophyOf(int wins) => wins switch
    {
        0 => "23f0",
        1 => "1f949",
        2 => "1f948",
        _ => "1f3c6",
    };
}
