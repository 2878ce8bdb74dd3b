namespace Corvalis.Brambleton.Tests;

/// <summary>Writes down what the game asks for, and answers as a test wants.</summary>
sealed class ScriptedSdk : IPublisherSdk
{
    public List<string> Calls { get; } = [];

    public Dictionary<string, object?> Answers { get; } = [];

    public object? Call(string method, params object?[] arguments)
    {
        Calls.Add(string.Join(' ', [method, .. arguments]));
        return Answers.GetValueOrDefault(method);
    }
}
