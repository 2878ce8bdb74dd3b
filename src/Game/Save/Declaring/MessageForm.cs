/*
 * Carries values between saved records and the protobuf messages of the game server, one field at
 * a time. Put and PutNothing write a field, IsIn tells whether it holds a real value, and Get
 * reads it back. ToWire and FromWire convert single values and mirror each other, so a change to
 * one usually needs its counterpart in the other. Nested records go through SaveRecord.Fill and
 * SaveRecord.Take, lists element by element. When reading, the present value comes along as
 * current, so that what the message lacks can be kept.
 */
using System.Collections;
using Google.Protobuf;
using Google.Protobuf.Reflection;
using Merge.Proto.SyncLevelHomeProto;
using Merge.Proto.SyncPlayerProto;
using Position = Merge.Proto.SyncOwnedMonstersProto.Vector3;

namespace Corvalis.Brambleton;

/// <summary>How saved values stand in the messages of the game server. Fields are found by the names of their keys;
/// a number or text that is missing has a value that means nothing else.</summary>
static class MessageForm
{
    /// <summary>
    /// IsExisted compares with this very text, so a real text "NULL" would read as missing.
    /// </summary>
    const string NoText = "NULL";

    /// <summary>Both coordinates of what has no position.</summary>
    const float Nowhere = int.MinValue;

    /// <returns>The names of the few fields that are called differently.</returns>
    static string FieldNameOf(string key, string message) => (key, message) switch
    {
        ("EnemyNexus", "DrawnObject") => "EnemyNexusData",
        ("LootInstances", "LootBundle") => "InstanceLoot",
        ("IsSpawned", "EnemyNexus") => "Spawned",
        ("IsReceived", "SyncGoal") => "IsReceIved",
        ("Monsters", "OwnedMonsters") => "OwnedMonsters",
        ("Map", "SyncFogMap") => "MapCol",
        _ => key,
    };

    /// <summary>Texts that have to be there. Others may be empty.</summary>
    static bool IsNeeded(FieldDescriptor field) => field.FullName is
        "SyncTimedShopEntry.TimedShopId" or "SyncTimedShopEntry.PrefabId" or "SyncShopLimitedItem.PrefabId" or "Monster.Name" or "SyncLevel.AssetMapVersion"
        or "SyncHomeStats.BestDragon1" or "SyncHomeStats.BestDragon2" or "SyncHomeStats.BestDragon3" or "SyncHomeStats.BestHomeId";

    /// <summary>
    /// Null if the message has no such field. Put and PutNothing then do nothing and IsIn answers
    /// null, but Get relies on the field being there.
    /// </summary>
    static FieldDescriptor? Find(IMessage message, string key) => message.Descriptor.FindFieldByName(FieldNameOf(key, message.Descriptor.Name));

    /// <summary>
    /// A value that ToWire turns into null leaves its field unset. Repeated fields are added to,
    /// not replaced, so a second Put under the same key appends its elements to the first ones.
    /// </summary>
    public static void Put(IMessage message, string key, object? value)
    {
        if (Find(message, key) is not { } field) return;
        if (field.IsRepeated)
        {
            // The accessor hands out the message's own list, so adding to it is enough and nothing
            // has to be set.
            var list = (IList)field.Accessor.GetValue(message);
            foreach (var element in ElementsOf(value)) list.Add(ToWire(element, field));
        }
        else if (ToWire(value, field) is { } wire) field.Accessor.SetValue(message, wire);
    }

    /// <summary>
    /// Writes the marks that IsExisted recognises: an Int32 field gets -2147483648, for which IsIn
    /// then answers false. Message kinds without a mark stay unset, which counts as missing too. A
    /// position needs its mark, because an unset one counts as being there.
    /// </summary>
    public static void PutNothing(IMessage message, string key)
    {
        if (Find(message, key) is not { } field) return;
        object? nothing = field.FieldType switch
        {
            FieldType.Int32 => int.MinValue,
            FieldType.Int64 => long.MinValue,
            FieldType.Float => float.MinValue,
            FieldType.String => NoText,
            _ when field.MessageType == Position.Descriptor => new Position { X = Nowhere, Y = Nowhere, Z = Nowhere },
            _ when field.MessageType == SyncDailyPass.Descriptor => new SyncDailyPass(),
            _ => null,
        };
        if (nothing is not null) field.Accessor.SetValue(message, nothing);
    }

    /// <returns>Null if messages of this kind have no such field.</returns>
    public static bool? IsIn(IMessage message, string key) => Find(message, key) is { } field ? IsExisted(field.Accessor.GetValue(message), field) : null;

    /// <summary>
    /// The key has to name a field of this message. Current is the value of today; records in it
    /// are filled in place.
    /// </summary>
    public static object? Get(IMessage message, string key, Type type, object? current)
    {
        var field = Find(message, key)!;
        var wire = field.Accessor.GetValue(message);
        // Put writes a null text as "", so "" becomes null again where there was no text before.
        // Where there was one, or where the text is needed, it stays "".
        if (wire is "" && current is null && !IsNeeded(field)) return null;
        return field.IsRepeated ? ReadList((IList)wire, type, current) : FromWire(wire, type, current);
    }

    /// <summary>
    /// Only X and Y decide whether a position is there; Nowhere is a power of two, which a float
    /// holds exactly, so the comparison is reliable. A daily pass whose fields all have their
    /// defaults has size 0 and counts as missing.
    /// </summary>
    static bool IsExisted(object? wire, FieldDescriptor field) => wire switch
    {
        null => field.MessageType == Position.Descriptor, // then it is in the middle
        int number => number != int.MinValue,
        long number => number != long.MinValue,
        float number => number != float.MinValue,
        string text => text != NoText,
        Position { X: Nowhere, Y: Nowhere } => false,
        SyncDailyPass pass => pass.CalculateSize() > 0,
        _ => true,
    };

    /// <summary>
    /// The first arm that fits wins, so the null cases stand before the rest. Numbers of 64 bits
    /// change their sign but keep their bits: ulong.MaxValue goes into an Int64 field as -1, and
    /// FromWire makes ulong.MaxValue of it again. A time stamp is converted once more as a plain
    /// number, so that it suits either kind of field. A record without data gives null, and Put
    /// leaves its field unset.
    /// </summary>
    static object? ToWire(object? value, FieldDescriptor field) => (value, field.FieldType) switch
    {
        (null, FieldType.String) => IsNeeded(field) ? throw new ArgumentNullException(field.FullName) : "",
        (null, FieldType.Int64) => 0L,
        (null, FieldType.UInt64) => 0UL,
        (ulong number, FieldType.Int64) => unchecked((long)number),
        (long number, FieldType.UInt64) => unchecked((ulong)number),
        (DateTime date, _) => (ulong)date.Ticks,
        (SaveData_TimeStamp time, _) => ToWire(time.m_timestamp, field),
        (Enum member, _) => member.ToString(),
        (Vector3 position, _) => new Position { X = position.X, Y = position.Y, Z = position.Z },
        (SaveRecord { HasData: false }, _) => null,
        (SaveRecord record, _) => MessageOf(record, field.MessageType),
        _ => value,
    };

    /// <summary>
    /// Parsing no bytes gives an empty message of a kind that is known only by its descriptor; the
    /// record then fills it.
    /// </summary>
    static IMessage MessageOf(SaveRecord record, MessageDescriptor kind)
    {
        var message = kind.Parser.ParseFrom(ByteString.Empty);
        record.Fill(message);
        return message;
    }

    /// <summary>
    /// Null has no elements. Of the creatures only the values go, as ReadList finds their keys
    /// again in m_guid. A map with the columns [1, 2] and [3] becomes two FogMapDict, with the rows
    /// 1, 2 and 3.
    /// </summary>
    static IEnumerable ElementsOf(object? value) => value switch
    {
        null => Array.Empty<object>(),
        SaveData_PermaCostIncs costs => costs.PermaIncrements.Select(static it => new SyncPermaCostIncs { Key = it.Key, Value = it.Value }),
        Dictionary<ulong, SaveData_DrawnObject> creatures => creatures.Values,
        FogGroupID[][] map => map.Select(static column => new FogMapDict { MapRow = { column.Select(static group => (int)group) } }),
        _ => (IEnumerable)value,
    };

    /// <summary>
    /// Position is a message too, so its arm has to come before the one for IMessage, which expects
    /// a record. A name that the enum lacks or ticks out of range throw an ArgumentException, which
    /// ModelDownLoadAll takes as a sign that the copy makes no sense.
    /// </summary>
    static object? FromWire(object? wire, Type type, object? current) => wire switch
    {
        long number when type == typeof(ulong) => unchecked((ulong)number),
        ulong number when type == typeof(long) => unchecked((long)number),
        ulong ticks when type == typeof(DateTime) => new DateTime(unchecked((long)ticks), DateTimeKind.Utc),
        ulong seconds when type == typeof(SaveData_TimeStamp) => TimeOf(seconds, (SaveData_TimeStamp?)current),
        long seconds when type == typeof(SaveData_TimeStamp) => TimeOf(unchecked((ulong)seconds), (SaveData_TimeStamp?)current),
        string name when type.IsEnum => Enum.Parse(type, name),
        Position position => new Vector3(position.X, position.Y, position.Z),
        null when type == typeof(Vector3) => Vector3.Zero,
        null when type == typeof(SaveData_Timer) || type == typeof(SaveData_RangeF) => null, // there, nothing runs
        null => current, // what a message lacks isn't lost
        IMessage message => Take(message, (SaveRecord)(current ?? Activator.CreateInstance(type)!)),
        _ => wire,
    };

    /// <summary>None goes as 0. Back as a moment, it would have passed long ago.</summary>
    static SaveData_TimeStamp? TimeOf(ulong seconds, SaveData_TimeStamp? current) =>
        seconds == 0 && current is null ? null : new() { m_timestamp = seconds, nonUTC = current?.nonUTC ?? false };

    /// <summary>
    /// Changes the given record itself and returns it, so whoever passed it in as current sees the
    /// change.
    /// </summary>
    static SaveRecord Take(IMessage message, SaveRecord record)
    {
        record.Take(message);
        return record;
    }

    static object ReadList(IList wire, Type type, object? current)
    {
        if (type == typeof(SaveData_PermaCostIncs))
        {
            // Begins empty instead of with current, so increments that the message lacks are gone.
            // If a key comes twice, the last value counts.
            var costs = new SaveData_PermaCostIncs();
            foreach (SyncPermaCostIncs it in wire) costs.PermaIncrements[it.Key] = it.Value;
            return costs;
        }
        if (type == typeof(FogGroupID[][])) return wire.Cast<FogMapDict>().Select(static column => column.MapRow.Select(static group => (FogGroupID)group).ToArray()).ToArray();
        if (type == typeof(Dictionary<ulong, SaveData_DrawnObject>))
        {
            // Current may not be null here. Its creatures only complete those in the message; one
            // that the message doesn't name is not in the result.
            var known = (Dictionary<ulong, SaveData_DrawnObject>)current!;
            var creatures = (List<SaveData_DrawnObject>)ReadList(wire, typeof(List<SaveData_DrawnObject>), known.Values.ToList());
            // ToDictionary would throw on a guid that comes twice, so the first one is kept: 7, 7,
            // 9 gives two creatures.
            return creatures.DistinctBy(static it => it.m_guid).ToDictionary(static it => it.m_guid);
        }
        return ReadElements(wire, type, (IList?)current);
    }

    /// <summary>What a message doesn't say of an element is taken from the one of today that begins alike: with the same guid, say.</summary>
    static IList ReadElements(IList wire, Type type, IList? current)
    {
        // The type has to be a generic list such as List<int>; an array has no type arguments.
        var element = type.GenericTypeArguments[0];
        var list = (IList)Activator.CreateInstance(type)!;
        // Only records can be completed from older ones. All elements of a repeated field are of
        // one kind, so the first one's descriptor serves for all.
        var known = element.IsAssignableTo(typeof(SaveRecord)) && wire.Count > 0 ? new KnownRecords(current, ((IMessage)wire[0]!).Descriptor) : null;
        foreach (var one in wire) list.Add(FromWire(one, element, known?.Find((IMessage)one)));
        return list;
    }

    /// <summary>Each is found once.</summary>
    sealed class KnownRecords
    {
        /// <summary>
        /// Records may begin alike, so each name has a queue. With two records under one name, the
        /// first two elements get them in their order, and a third begins with a new record.
        /// </summary>
        readonly Dictionary<object, Queue<SaveRecord>> _records = [];
        readonly FieldDescriptor _name;

        public KnownRecords(IList? records, MessageDescriptor kind)
        {
            // The field with number 1 is what elements are matched by, so its number may not move
            // to another field.
            _name = kind.FindFieldByNumber(1);
            foreach (SaveRecord record in records ?? Array.Empty<SaveRecord>())
            {
                // The record is put into message form first, so that both sides are compared as
                // the same wire type, an enum as its text for instance.
                object name = _name.Accessor.GetValue(MessageOf(record, kind));
                if (!_records.TryGetValue(name, out var alike)) _records[name] = alike = [];
                alike.Enqueue(record);
            }
        }

        public SaveRecord? Find(IMessage message) =>
            _records.TryGetValue(_name.Accessor.GetValue(message), out var alike) && alike.TryDequeue(out var record) ? record : null;
    }
}
