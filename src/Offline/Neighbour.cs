namespace Corvalis.Brambleton.Offline;

/// <summary>Somebody who lives on the hill, too.</summary>
/// <param name="Picture">His number among the faces.</param>
/// <param name="Points">What he gathers at an event until its end.</param>
sealed record Neighbour(int Picture, string Name, int Points)
{
    public static readonly IReadOnlyList<Neighbour> All =
    [
        new(11, "Hob", 9000), new(12, "Tilda", 12000), new(13, "Mr. Spade", 19000), new(2, "Pip", 4000), new(5, "Marmaduke", 26000),
        new(14, "Drizelda", 7000), new(15, "Flo and Bo", 6000), new(3, "Olive", 31000), new(16, "Somebody", 0), new(17, "Captain Early", 240000),
        new(18, "Otto", 52000), new(19, "Shelley", 1000), new(8, "Gudrun", 16000), new(1, "Uncle Bruno", 38000), new(20, "Madam Goose", 70000),
    ];
}
