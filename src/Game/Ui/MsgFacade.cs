namespace Corvalis.Brambleton;

/// <summary>Lets list entries tell their panel that something has changed, without knowing it.</summary>
public static class MsgFacade
{
    static List<MsgMediator> mediators = [];

    public static void RegistorMediator(MsgMediator mediator)
    {
        if (!mediators.Contains(mediator)) mediators.Add(mediator);
    }

    public static void RemoveMediator(MsgMediator mediator) => mediators.Remove(mediator);

    /// <summary>The latest to come hears it first. One that fails keeps it from those that came earlier.</summary>
    public static void SendMsg(MsgType type, object? payload = null, params Action[] callbacks)
    {
        CleanEmptyMediator();
        try
        {
            for (int i = mediators.Count - 1; i >= 0; i--)
                if (i < mediators.Count) mediators[i].HandleMsg(type, payload, callbacks);
        }
        catch (Exception exception)
        {
            EngineLog.Error($"MsgFacade.sendMsg--msgId:::{type}\n{exception.Message}\n{exception.StackTrace}");
        }
    }

    /// <summary>Forgets those that were destroyed.</summary>
    public static void CleanEmptyMediator() => mediators.RemoveAll(static mediator => mediator is EngineObject it && !it);
}
