using System.Globalization;

namespace Corvalis.Brambleton;

/// <summary>Decides whether a thing may be had twice for a film. Who lets the offers pass, or sells them, gets no more of them until he has gained some points.</summary>
[Listens(nameof(Listen))]
public static class VideoDupeController
{
    /// <summary>Before, the player has enough to do.</summary>
    const int StartScore = 5000;

    const string Allow = "VD_Allow", Left = "VD_Left", LeftFor = "VD_SaveLeft", Overtime = "VD_Overtime", Sale = "VD_Sale", Score = "VD_Score", ScoreFor = "VD_SaveScore";

    static Settings s_settings = new();

    static bool AllowShow
    {
        get => Prefs.GetInt(Allow, 1) > 0;
        set => LocalDB.SetFlag(Allow, value);
    }

    public static void Initialize()
    {
        s_settings = Read(RemoteConfigData.GetRemoteConfigJsonData(RemoteConfigKey.dupe_video, ForceRequst: true));
        if (!s_settings.IsEnabled) return;
        Follow(Left, LeftFor, s_settings.TimesADay);
        Follow(Score, ScoreFor, s_settings.ScoreToReturn);
        if (LocalDB.isNewDay) Prefs.SetInt(Left, s_settings.TimesADay);
        StopIfUnwanted();
        if (!AllowShow && Prefs.GetInt(Score) < 1) ActivateAgain();
    }

    /// <summary>Whether this is a good moment to offer it. It counts as one of today's.</summary>
    public static bool ShouldDupe(MatchObjectDefinition kind)
    {
        if (!s_settings.IsEnabled || Game.CurrentLevel is not { Points: > StartScore } || Board.Instance.BoardTooFullFor(kind)) return false;
        int left = Prefs.GetInt(Left, s_settings.TimesADay);
        float chance = s_settings.Chance > 0 ? s_settings.Chance : kind.GetDupeChance(Game.InAnEventArea);
        if (!AllowShow || left <= 0 || !Globals.Chance(chance)) return false;
        Prefs.SetInt(Left, left - 1);
        return true;
    }

    /// <summary>Nobody wanted it.</summary>
    public static void DisappearByOvertime() => CountUnwanted(Overtime, 1);

    /// <summary>He has sold the glass case instead.</summary>
    /// <param name="count">What it has brought.</param>
    public static void DisappearBySale(int count) => CountUnwanted(Sale, count);

    /// <summary>Who has gained enough points is offered something again.</summary>
    public static void CheckScoreCountToUnlock(int delta)
    {
        if (!s_settings.IsEnabled || AllowShow || !Game.InAHomeArea) return;
        Prefs.SetInt(Score, Prefs.GetInt(Score, s_settings.ScoreToReturn) - delta);
        if (Prefs.GetInt(Score) < 1) ActivateAgain();
    }

    static void Listen() => GameActionHandler.OnCount += static (deed, count) => { if (deed == GameActionTypeID.Score) CheckScoreCountToUnlock(count); };

    static void CountUnwanted(string key, int count)
    {
        if (s_settings.IsEnabled && !(AllowShow && Game.InAHomeArea)) return;
        Prefs.SetInt(key, Prefs.GetInt(key) + count);
        if (s_settings.IsEnabled) StopIfUnwanted();
    }

    static void StopIfUnwanted()
    {
        if (!AllowShow || (Prefs.GetInt(Overtime) < s_settings.MostUnwanted && Prefs.GetInt(Sale) < s_settings.MostSold)) return;
        AllowShow = false;
        Prefs.SetInt(Overtime, 0);
        Prefs.SetInt(Sale, 0);
    }

    static void ActivateAgain()
    {
        AllowShow = true;
        Prefs.SetInt(Score, s_settings.ScoreToReturn);
    }

    /// <summary>When the publisher changes a number, what is left of it changes by as much.</summary>
    static void Follow(string key, string keyOfWhole, int whole)
    {
        int known = Prefs.GetInt(keyOfWhole, whole);
        Prefs.SetInt(key, Prefs.GetInt(key, known) + whole - known);
        Prefs.SetInt(keyOfWhole, whole);
    }

    static Settings Read(System.Text.Json.Nodes.JsonNode? set)
    {
        var built = new Settings();
        return new(
            bool.TryParse(set?["show"]?.ToString(), out bool show) && show,
            float.TryParse(set?["percent"]?.ToString(), CultureInfo.InvariantCulture, out float chance) ? chance : built.Chance,
            Number("times", built.TimesADay), Number("coins", built.MostSold), Number("disappear", built.MostUnwanted), Number("score", built.ScoreToReturn));

        int Number(string key, int otherwise) => int.TryParse(set?[key]?.ToString(), CultureInfo.InvariantCulture, out int number) ? number : otherwise;
    }

    /// <param name="MostSold">Coins from sold cases.</param>
    /// <param name="MostUnwanted">Cases that nobody opened.</param>
    sealed record Settings(bool IsEnabled = false, float Chance = .5f, int TimesADay = 10, int MostSold = 50, int MostUnwanted = 5, int ScoreToReturn = 1000);
}
