using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <summary>A level on the way: won ones are quiet, the next one is bright and has the player's picture over it, the others sleep.</summary>
public sealed class ChooseLevelPageItem : Widget
{
    readonly int _number;
    readonly Action<ChooseLevelPageItem> _tapped;
    LevelStone? _stone;
    UIArrow? _arrow;

    public ChooseLevelPageItem(int number, Action<ChooseLevelPageItem> tapped) => (_number, _tapped) = (number, tapped);

    /// <summary>The level that it stands for; null while it sleeps.</summary>
    public LevelData? LevelData { get; private set; }

    public bool IsComingSoon { get; private set; }

    /// <param name="level">Null where the player hasn't come yet.</param>
    /// <param name="isSoon">Nobody has come farther than this.</param>
    /// <param name="isNew">It wakes up before the player's eyes.</param>
    public void SetLevel(LevelData? level, int stars, bool isNext = false, bool isSoon = false, bool isNew = false)
    {
        (LevelData, IsComingSoon) = (level, isSoon);
        if (_stone) _stone.SceneObject.Destroy();
        _stone = Hold(new LevelStone(_number, () => _tapped(this), level, stars, isNext, isSoon));
        Resize();
        if (!isNew) return;
        _stone.SceneObject.Scale = new(.5f);
        Tween.Scale(_stone.SceneObject, "ShowBtnBg", .6f, Vector2.One, Ease.OutElastic);
    }

    /// <summary>The player's picture comes, or goes.</summary>
    public void SetAvatar(bool isHere)
    {
        if (_stone) _stone.SetAvatar(isHere);
    }

    /// <summary>Lights one star more.</summary>
    /// <param name="number">From 1.</param>
    public void LightStar(int number)
    {
        if (!_stone) return;
        _stone.starContainer.Slam(number);
        Sounds.Play(it => number switch
        {
            3 => it.SFX_StarAppearsOnWinScreen_Star3,
            2 => it.SFX_StarAppearsOnWinScreen_Star2,
            _ => it.SFX_StarAppearsOnWinScreen_Star1,
        });
    }

    /// <summary>Draws the player's eyes to it.</summary>
    void Nudge()
    {
        OrrinTween.PunchScale(SceneObject, "Nudge", .6f, .25f);
        UIEffect.Play("ParticleRoot_StarSlam", SceneObject);
    }

    /// <summary>It is what the player was sent for. Where he stands already, his picture says so.</summary>
    public void Point()
    {
        Nudge();
        if (_arrow || !_stone || _stone.HasAvatar) return;
        _arrow = Hold(new UIArrow());
        Resize();
    }

    public void StopPointing()
    {
        if (_arrow) _arrow.SceneObject.Destroy();
        _arrow = null;
    }

    protected override Vector2 Measure(float room) => _stone ? _stone.Want(room) : default;

    protected override void Arrange(Vector2 size)
    {
        const float OverStone = 70;

        if (_stone) Put(_stone, SKRect.Create(size.X, size.Y));
        if (_arrow) PutAround(_arrow, size.X / 2, -OverStone);
    }
}
