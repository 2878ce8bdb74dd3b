/*
 * Reads and writes the book's record under one key; loading may give null.
 */
namespace Corvalis.Brambleton;

public static partial class QVSaveLoad
{
    public static SaveData_ElvesBook? LoadDragonBook() => Load<SaveData_ElvesBook>(DRAGON_BOOK);

    public static void SaveDragonBook(SaveData_ElvesBook record) => Save(record, DRAGON_BOOK);
}
