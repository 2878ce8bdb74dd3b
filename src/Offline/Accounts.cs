namespace Corvalis.Brambleton.Offline;

/// <summary>Logins with a name. This world has one player, so whoever asks is let in.</summary>
sealed class Accounts(Identity identity, DocumentStore documents)
{
    const string FacebookId = "1", GoogleId = "local-1";

    const string Done = "0", Failed = "1";

    public bool IsGoogleLogin => identity.Login == Identity.Google;

    public bool IsLogin => identity.Login == Identity.Facebook;

    /// <summary>What Facebook would tell of him.</summary>
    public string Me => IsLogin ? $$"""{"id":"{{FacebookId}}"}""" : "";

    public void LoginGoogle()
    {
        if (identity.LogIn(Identity.Google)) VantorSdkListener.Post("onLoginGoogleSuccess", GoogleId);
        else VantorSdkListener.Post("onLoginGoogleFailure", "");
    }

    public void LogoutGoogle() => VantorSdkListener.Post("onLogoutGoogle", identity.LogOut() ? Done : Failed);

    public void Login() => VantorSdkListener.Post("onReceiveLoginResult", identity.LogIn(Identity.Facebook) ? Done : Failed);

    public void LogoutFacebook() => identity.LogOut();

    /// <summary>Opens the documents of an account.</summary>
    public void SignIn(bool hasName)
    {
        identity.Open(hasName ? identity.Login : "");
        documents.Connect(IsLogin && hasName ? FacebookId : identity.Account);
    }
}
