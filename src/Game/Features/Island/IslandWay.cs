namespace Corvalis.Brambleton;

/// <summary>The island as one sees it from the hill.</summary>
sealed class IslandWay() : MapWay("1f3dd-fe0f", "UI/Shop/Island")
{
    public override void Go()
    {
        if (DemonIslandManager.IsOpen) RemoteDemonIslandItem.Enter();
        else RemoteDemonIslandItem.ShowWhatOpensIt();
    }
}
