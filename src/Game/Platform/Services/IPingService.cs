namespace Corvalis.Brambleton;

/// <summary>Remembers when the game was installed.</summary>
public interface IPingService;
