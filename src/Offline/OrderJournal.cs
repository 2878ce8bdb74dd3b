using System.Text;
using System.Text.Json;

namespace Corvalis.Brambleton.Offline;

/// <summary>Remembers what was bought, and whether it has arrived. Lines are only ever added, and an order's last line counts.</summary>
sealed class OrderJournal
{
    readonly string _path;
    readonly OwnLines _lines;
    readonly OrderedDictionary<Guid, Order> _orders = [];

    public OrderJournal(string path)
    {
        (_path, _lines) = (path, new(path, static line => line.StartsWith("{\"Id\":", StringComparison.Ordinal)));
        if (!File.Exists(path)) return;
        foreach (string line in File.ReadLines(path))
            if (line != "") Read(line);
    }

    public IEnumerable<Order> Orders => _orders.Values;

    /// <summary>The journal, if there is one.</summary>
    public IEnumerable<string> Files => _lines.Exist ? [_path] : [];

    /// <summary>It is on the disk when this returns.</summary>
    public void Write(Order order)
    {
        using var file = new FileStream(_path, FileMode.Append);
        file.Write(Encoding.UTF8.GetBytes($"\n{JsonSerializer.Serialize(order)}")); // so a line that was cut off spoils no other
        file.Flush(flushToDisk: true);
        _orders[order.Id] = order;
    }

    public void Clear()
    {
        _lines.Delete();
        _orders.Clear();
    }

    void Read(string line)
    {
        try
        {
            if (JsonSerializer.Deserialize<Order>(line) is { } order) _orders[order.Id] = order;
        }
        catch (JsonException e)
        {
            EngineLog.Error($"A line of the order journal can't be read: {e.Message}");
        }
    }
}
