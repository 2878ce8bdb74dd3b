namespace Corvalis.Brambleton;

/// <summary>Whether there is an egg bank, and what it asks for.</summary>
public readonly record struct QVEggBankVariant(bool isEnabled, QVEggBankVariant.Pricing pricing)
{
    public readonly record struct Pricing(bool isFlat, int value);
}
