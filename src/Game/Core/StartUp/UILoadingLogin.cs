using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The button on the loading screen by which the player comes in.</summary>
public sealed class UILoadingLogin : Singleton<UILoadingLogin>
{
    const float SecondsBeforeStart = .05f;

    readonly UIButton enterBtn;
    readonly Pinned _place;

    public UILoadingLogin()
    {
        enterBtn = Button(Green, "ScreenUI/Loading/Enter", OnEnterGame, 460, height: 120);
        enterBtn.IsFocused = true;
        _place = Pin(SceneObject, .5f, 1, enterBtn);
        WidgetNames.Give(this);
        UpdateBtnState();
    }

    /// <summary>The button comes when the game is there and the first place waits.</summary>
    public void UpdateBtnState()
    {
        _place.SceneObject.Active = Game.IsLoaded && !Game.UserStartPlay;
        if (Game.IsLoaded) GameLoader.Instance.HidePorgressBar();
    }

    void OnEnterGame()
    {
        _place.SceneObject.Active = false;
        DelayInvoke.DelayDo(StartPlay, SecondsBeforeStart);
    }

    static void StartPlay()
    {
        if (LocalDB.loginState == UserLoginState.None) LocalDB.UpdateLoginState(UserLoginState.Anonymous);
        Game.StartPlay();
    }
}
