using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Tells what is selected, and what can be done with it. What was just sold can be taken back here.</summary>
public sealed partial class Component_ObjectInfoBar : Component
{
    const float SecondsForObject = 6, SecondsForSale = 60;

    readonly UIInfoBar _bar;
    readonly Component_Plume_UITransition _transition;
    readonly Component_Plume_DrawnObjectIcon _picture = new(76);
    readonly UITally Label_DragonPower = new("1f525", 92, 38);

    DrawnObject? m_activeInfoObject;
    Routine? _comingAndGoing;
    bool _isAtTop;
    Vector2 _stoodIn;

    public Component_ObjectInfoBar()
    {
        Label_DragonPower.Tapped = DragonPowerClicked;
        _bar = new(_picture, ShowHideButtonPressed, Label_DragonPower,
            InfoBtn = Round(Blue, "i", ObjectChainInfoButtonClicked),
            SellBtn = Button(Yellow, "", TrashSellButtonClicked, icon: "1fa99", height: 76),
            DeleteBtn = Round(Red, Icon("1f5d1-fe0f", 44, 2), TrashSellButtonClicked),
            CancelBtn = Button(Green, "HUD/TakeBack", CancelButtonClicked, height: 76));
        Kit.Pin(SceneObject, .5f, 1, Place = Column(0, _bar));
        _bar.SceneObject.Active = false;
        _transition = new(_bar, .12f, .12f);
        WidgetNames.Give(this);
    }

    /// <summary>Holds the bar, which comes and goes by itself.</summary>
    public Column Place { get; }

    /// <summary>Whether it stands below the purse just now.</summary>
    public bool IsAtTop => _isAtTop && _bar.SceneObject.Active;

    public bool NoSelectNow() => !m_activeInfoObject;

    /// <summary>It comes once the thing has been selected for a moment: what a tap takes away needs no word, and whoever gathers pennies would see it flicker.</summary>
    public void ShowFor(DrawnObject selectedObject)
    {
        if (selectedObject.ShipRoot) return;
        m_activeInfoObject = selectedObject;
        if (!UI_TutorManager.IsTutoring) Run(TellOf(selectedObject));
    }

    /// <summary>A kind that isn't on the board: there is nothing to be done with it.</summary>
    public void ShowForDefinition(MatchObjectDefinition definition)
    {
        Describe(definition, definition.DescriptionShort_Base);
        OfferNothing();
    }

    public void ObjectDeselected(DrawnObject deselected)
    {
        if (m_activeInfoObject == deselected) ClearInfo();
    }

    /// <summary>Taps what is shown, if it can be tapped.</summary>
    public void TryTriggerObjectAction()
    {
        if (m_activeInfoObject && m_activeInfoObject.IsInASelectableState() && m_activeInfoObject.OnAnyCell()) m_activeInfoObject.Tapped();
    }

    public void ClearInfo()
    {
        m_activeInfoObject = curCancelObj = null;
        Run(GoIn(seconds: 0));
    }

    /// <summary>The language has changed.</summary>
    public void ForceUpdataCurrent_ShowInfo()
    {
        if (m_activeInfoObject) ShowFor(m_activeInfoObject);
        else ClearInfo();
    }

    /// <summary>The player may fold it away, and finds it as he left it.</summary>
    public void UpdateVisibilityOfInfoBarBasedOnCurrentState() => _bar.IsFolded = !Game.ShowingObjectInfoBar;

    /// <summary>The player may give the window another shape meanwhile.</summary>
    protected override void OnUpdate()
    {
        if (_bar.SceneObject.Active && _stoodIn != Screen.Size) StandBetweenCorners();
    }

    void ShowHideButtonPressed()
    {
        Game.ShowingObjectInfoBar = !Game.ShowingObjectInfoBar;
        UpdateVisibilityOfInfoBarBasedOnCurrentState();
        if (!Game.ShowingObjectInfoBar && GuidePlayManager.IsNoPlay) TomeTip.ShowGameTip(GameTipTypeID.Tip_InfoBar, static () => !Game.ShowingObjectInfoBar);
    }

    void Describe(MatchObjectDefinition kind, string note)
    {
        _picture.Show(kind.PrefabName, anchorToBottomOfBounds: false);
        _bar.SetName(kind.InfoPanelHeadlineText, kind.Rarity is { Rareness: > RarityID.Common and var rareness } ? UIGlobal.ToneOf(rareness).Edge : Tokens.Ink);
        _bar.Note = note;
        Label_DragonPower.SceneObject.Active = kind is MonsterDefinition;
        if (kind is MonsterDefinition creature) Label_DragonPower.Text = $"{creature.DragonPower}";
    }

    void Appear()
    {
        UpdateVisibilityOfInfoBarBasedOnCurrentState();
        if (!_transition.IsShowing) _cameAt = Clock.RealTime;
        _transition.Show();
        StandBetweenCorners(); // what can't be seen has no size
    }

    /// <summary>
    /// It gives way to the buttons in the lower corners, and stands above them where they leave it no room.
    /// Where it would hide what was tapped, it goes up below the purse: the next tap is meant for the thing.
    /// </summary>
    void StandBetweenCorners()
    {
        const float Above = 190;

        _stoodIn = Screen.Size;
        var hud = CommonUISystem.Instance.mainPanel;
        Widget ways = hud.btn_Home_ChooseLevel.Around!, doors = hud.UberShopButton.Around!;
        float left = ways.PlaceOnScreen.X + ways.Size.X / 2 + Gap, right = doors.PlaceOnScreen.X - doors.Size.X / 2 - Gap, half = _bar.Size.X / 2;
        SceneObject.LocalPosition = right - left < 2 * half ? new(0, Above, 0) : new(Math.Clamp(Screen.Middle.X, left + half, right - half) - Screen.Middle.X, 0, 0);
        float height = _bar.Want(Screen.Width).Y;
        _isAtTop = HidesThing(height);
        if (_isAtTop) SceneObject.LocalPosition += new Vector3(0, Screen.Height - hud.FootOfPurse - Gap - height - Border - SceneObject.LocalPosition.Y, 0);
    }

    bool HidesThing(float height)
    {
        const float Margin = 60;

        if (!m_activeInfoObject || !CameraManager.Exists) return false;
        var place = CameraManager.Instance.Camera.ToScreen(m_activeInfoObject.Position2D);
        return place.Y > Screen.Height - SceneObject.LocalPosition.Y - height - Margin && MathF.Abs(place.X - Screen.Middle.X - SceneObject.LocalPosition.X) < _bar.Size.X / 2 + Margin;
    }

    /// <summary>The game waits for it to come and go, since a bar that has gone can't.</summary>
    void Run(IEnumerator<Wait?> steps)
    {
        Game.Instance.StopRoutine(_comingAndGoing);
        _comingAndGoing = Game.Instance.StartRoutine(steps);
    }

    /// <summary>If it is there already, it tells of the next thing at once.</summary>
    IEnumerator<Wait?> TellOf(DrawnObject selected)
    {
        const float SecondsUntilWord = .25f;

        if (!_transition.IsShowing) yield return Wait.Seconds(SecondsUntilWord);
        if (!selected || UI_TutorManager.IsTutoring) yield break;
        Describe(selected.Definition, selected.GetDescriptionForInfoBar());
        Offer(selected);
        Appear();
        double end = Clock.Time + SecondsForObject;
        yield return Wait.Until(() => !selected || Clock.Time >= end);
        _transition.Hide();
    }

    /// <summary>Even if it needn't wait, whatever is selected in the same frame still finds it there.</summary>
    IEnumerator<Wait?> GoIn(float seconds)
    {
        yield return Wait.Seconds(seconds);
        _transition.Hide();
    }

    void DragonPowerClicked()
    {
        if (!m_activeInfoObject || m_activeInfoObject.Definition is not MonsterDefinition creature) return;
        UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Simple1Button(
            Terms.Join("{0}: {1}", Terms.Find("Script/DragonPower"), creature.DragonPower), Terms.Find("Script/Dialog_DragonPowerInfo_Body"),
            Terms.Find("Script/Button_GotIt"), obscureScreen: false, MatchObjectDefinition.Definitions.GetValueOrDefault("Fog_Purple"),
            showSpinningRaysForFocalObject: false, modalClosedCallback: null));
    }
}
