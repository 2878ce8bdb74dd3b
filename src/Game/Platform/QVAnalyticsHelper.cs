namespace Corvalis.Brambleton;

/// <summary>Tells the publisher what players do.</summary>
public static partial class QVAnalyticsHelper;
