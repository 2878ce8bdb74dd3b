namespace Corvalis.Brambleton;

/// <summary>Hears what is sent through the message bus.</summary>
public interface MsgMediator
{
    void HandleMsg(MsgType type, object? payload, params Action[] callbacks);
}
