namespace Corvalis.Brambleton;

/// <summary>How it stands with a chest. Stored by number, under its name.</summary>
public enum BundleStatus { DEACTIVE, ACTIVE, PURCHASED, EXPIRED }
