namespace Corvalis.Brambleton;

/// <summary>Makes up what somebody has who is at a certain place on the ranks.</summary>
public static class RivalProfile
{
    const int Hour = 3600;

    /// <summary>For places up to the first number; what each place further down has less, and what comes by chance.</summary>
    static readonly (int Last, (int Most, int Less, int Chance) Pluck, (int Most, int Less, int Chance) Stars, (int Most, int Less, int Chance) Level,
        (int Most, int Less, int Chance) Hours, (int Least, int Most) Likes, (int Least, int Most) Friends)[] Figures =
    [
        (2, (14000, 2000, 500), (440, 30, 30), (160, 20, 15), (900, 100, 50), (150, 300), (30, 80)),
        (9, (10000, 800, 400), (380, 20, 15), (150, 10, 5), (800, 50, 30), (90, 200), (25, 66)),
        (19, (3800, 180, 100), (320, 12, 8), (160, 7, 4), (540, 22, 10), (10, 100), (10, 30)),
        (29, (300, 10, 10), (242, 8, 4), (63, 2, 2), (295, 10, 7), (0, 30), (0, 10)),
    ];

    /// <summary>Who has them, down to which place, and who may have several.</summary>
    static readonly (string Wonder, int Last, int LastWithMore, int Most)[] Wonders =
    [
        ("Vuzozuzazed_7", 19, 4, 6), ("Green_Tree_8", 9, 2, 4), ("Hill_8", 6, 1, 3), ("Mushroom_8", 4, -1, 0), ("RainbowFlower_7", 2, -1, 0),
        ("Bramble_8", 1, -1, 0), ("Clock_8", 0, -1, 0),
    ];

    /// <param name="place">The winner's is 0.</param>
    public static SaveData_RankUserExtraInfo Make(string name, string picture, int place, string tag)
    {
        var it = Array.Find(Figures, row => place <= row.Last);
        return new()
        {
            campName = name,
            avatarUrl = picture,
            sex = Below(3),
            friendTag = tag,
            elfPower = Draw(it.Pluck),
            homeStar = Draw(it.Stars),
            maxUnlockedLevelIdx = Draw(it.Level),
            playGameTime = Draw(it.Hours) * Hour,
            likeCount = it.Likes.Least + Below(it.Likes.Most - it.Likes.Least),
            friendCount = it.Friends.Least + Below(it.Friends.Most - it.Friends.Least),
            wonderItems = place > 19 ? null : [.. Wonders.Where(wonder => place <= wonder.Last)
                .Select(wonder => new GoodsData(GoodsType.Item, wonder.Wonder, place <= wonder.LastWithMore ? Below(wonder.Most - place) + 1 : 1))],
        };

        int Draw((int Most, int Less, int Chance) figure) => figure.Most - figure.Less * place + Below(figure.Chance);
    }

    static int Below(int end) => end > 0 ? Globals.RandomInt(0, end - 1) : 0;
}
