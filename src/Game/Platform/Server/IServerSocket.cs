namespace Corvalis.Brambleton;

/// <summary>A line to a game server, over which whole messages go. None of this waits.</summary>
public interface IServerSocket
{
    bool IsOpen { get; }

    void Open();

    void Close();

    /// <summary>Messages leave in the order in which they are sent.</summary>
    void Send(byte[] message);

    /// <summary>Takes the next thing that has happened on the line, if there is any.</summary>
    bool TryTake(out SocketEvent happened);
}

/// <param name="Message">What has come; empty for anything but a message.</param>
public readonly record struct SocketEvent(SocketEventType Type, byte[] Message);

public enum SocketEventType { Opened, Text, Data, Failed, Closed }
