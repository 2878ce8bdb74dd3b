using Corvalis.Brambleton.Offline;

namespace Corvalis.Brambleton.Tests;

/// <summary>The days of somebody who never pays, one after the other.</summary>
/// <param name="isTaught">Newcomers get lessons.</param>
/// <param name="visits">How many minutes each visit of a day lasts.</param>
sealed class Lifetime(string folder, DateTime firstVisit, bool isTaught, params int[] visits)
{
    const int HoursBetween = 4, Morning = 7;

    /// <summary>All that he has come across.</summary>
    readonly HashSet<string> _known = [];

    int _lands;

    /// <param name="number">From 1 on.</param>
    public LivedDay Live(int number)
    {
        var day = new LivedDay(number);
        for (int visit = 0; visit < visits.Length; visit++)
        {
            using var run = new GameRun(folder, isTaught, now: firstVisit.AddDays(number - 1).AddHours(visit * HoursBetween), world: () => OfflineWorld.Open(folder, static _ => { }));
            Globals.s_randomNumberGenerator = new((number - 1) * visits.Length + visit);
            CommonUISystem.SkipsNews = false;
            run.Enter();
            if (_lands == 0) _lands = Board.Instance.m_fogMap.FogAreas.Count;
            var player = new Resident(run);
            player.Arrive();
            player.Live(visits[visit]);
            day.Add(player, _lands, _known);
            string[] errors = run.TakeErrors();
            Assert.True(errors.Length == 0, string.Join('\n', errors));
        }
        return day;
    }

    /// <summary>He looks in on the next morning, and closes whatever has waited for him.</summary>
    public void LookIn(int number)
    {
        using var run = new GameRun(folder, isTaught, now: firstVisit.Date.AddDays(number - 1).AddHours(Morning), world: () => OfflineWorld.Open(folder, static _ => { }));
        Globals.s_randomNumberGenerator = new(number);
        CommonUISystem.SkipsNews = false;
        run.Enter();
        var player = new Resident(run);
        while (player.Arrive()) { }
    }
}
