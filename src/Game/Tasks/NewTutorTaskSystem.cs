namespace Corvalis.Brambleton;

/// <summary>Small tasks that show a newcomer around.</summary>
public static partial class NewTutorTaskSystem
{
    /// <summary>Home has no goals of its own before.</summary>
    [NotBuilt]
    public static bool IsFinished => true;

    /// <summary>Whether one of them is open.</summary>
    [NotBuilt]
    public static bool HasAnyTask => false;

    /// <summary>One of them waits until the fourth level was won.</summary>
    public static bool NotFinishedLevelFour { get; set; }

    [NotBuilt]
    public static void AddNewTaskFromCoding(string task) { }

    /// <summary>Counts the levels that were won already.</summary>
    [NotBuilt]
    public static void CheckCompleteLevel02() { }

    [NotBuilt]
    public static void FinishAllNewTutorTask() { }
}
