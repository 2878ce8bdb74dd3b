namespace Corvalis.Brambleton;

public partial class Monster
{
    /// <summary>What the player reads: that a name is his own is nobody else's business.</summary>
    public string ShownName => Modal_SetDragonName.Unquote(FirstName);

    /// <summary>What comes of a merge that it leads is called as it is, unless only others have got their names from the player.</summary>
    public string NameWith(IEnumerable<DrawnObject> partners) =>
        partners.OfType<Monster>().Prepend(this).Select(static it => it.FirstName).FirstOrDefault(Modal_SetDragonName.IsQuoted) ?? FirstName;
}
