namespace Corvalis.Brambleton;

/// <summary>What may follow a merge: a closer look, a gift of the day, an offer.</summary>
public partial class DrawnObject
{
    /// <summary>Wonders and great nests are shown from near.</summary>
    [NotBuilt]
    public void MatchCreated_HandleSpecialCelebrations() { }

    /// <summary>A building of the maple-leaf event is still to be finished.</summary>
    [NotBuilt]
    public void CheckIfLeafBuild() { }

    /// <summary>On a day of merging, each group of three gives one more.</summary>
    [NotBuilt]
    void Update_Matching_ExtraMergeBuffDrop(DrawnObject result) { }

    [NotBuilt]
    void Update_Matching_ExtraMergeBirthdayTokenDrop() { }

    [NotBuilt]
    void TryOfferCreaturePack(DrawnObject result, bool hasMergedFive) { }
}
