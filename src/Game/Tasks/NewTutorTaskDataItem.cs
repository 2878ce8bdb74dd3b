namespace Corvalis.Brambleton;

/// <summary>A newcomer's task as it was authored.</summary>
[NotBuilt]
public sealed partial class NewTutorTaskDataItem;
