namespace Corvalis.Brambleton;

/// <summary>What opening a panel does to those that are open.</summary>
public enum ShowUIType
{
    /// <summary>Closes them all.</summary>
    RemoveAll,

    /// <summary>Closes the foremost one of the same path.</summary>
    ReplaceSameAndShow,

    /// <summary>Closes the one in front.</summary>
    ReplaceFirst,

    /// <summary>Comes in front of them; a panel of which there is only one takes the place of its like in front.</summary>
    AddFirst,

    AddTop,

    /// <summary>Waits until all of them have closed.</summary>
    AddLast,

    /// <summary>A message takes the place of the message in front, which goes at the same time.</summary>
    RemoveGenerialPopup,
}
