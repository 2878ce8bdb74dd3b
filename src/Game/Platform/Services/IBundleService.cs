namespace Corvalis.Brambleton;

/// <summary>Knows the sets of things that are sold or given together.</summary>
public interface IBundleService;
