/*
 * Gives old, damaged or shortened data to the readers of save records, and checks that one bad
 * value falls back alone while its neighbours stay. Most tests parse JSON into a QVSyncObject tree
 * and then import it into a record or read lists from it; one cuts off the binary form instead.
 * The rest fix how trees are patched and reached by a path, and how keys are found by name or
 * number.
 */
using System.Text;

namespace Corvalis.Brambleton.Tests;

/// <summary>Old and damaged records: what is wrong with one value costs no more than that value.</summary>
public class OddRecordTests
{
    /// <summary>
    /// A row holds the kind of record, what is stored, and pieces of text that must stand in the
    /// export, in any order. In the shop row the amount -5 comes out as 0. In the fog row the
    /// unknown name Q9 becomes NONE, null becomes an empty record, and the list of B and C gets the
    /// keys 0 and 1.
    /// </summary>
    [Theory]
    [InlineData(typeof(SaveData_PlayerData), """{"8":"ten","9":4,"44":1,"56":{"0":{"0":{"0":"Dragon_Singing","1":2.5},"1":7}}}""", "\"9\":4", "\"1\":2.5")]
    [InlineData(typeof(SaveData_Shop), """{"12":{"a":{"0":"a","1":"9"},"b":{"0":"a","1":"-5"}}}""", "{\"0\":\"a\",\"1\":\"0\"}")]
    [InlineData(typeof(SaveData_DrawnObject), """{"0":"3","1":"Rose","21":"Alarm_Bonus_1","22":"-8"}""", "\"22\":\"0\"", "\"26\":true")]
    [InlineData(typeof(SaveData_DrawnObject), """{"0":"3","1":"Rose","27":6}""", "\"26\":false")]
    [InlineData(typeof(SaveData_OwnedMonsters), """{"0":{"5":{"0":"5","1":"Robin"},"6":{"0":"5","1":"Wren"},"7":{"0":"x","1":"Owl"}}}""", "Robin", "Wren", "Owl")]
    [InlineData(typeof(SaveData_DailyQuest), """{"-2":1,"5":"638396640000000000","7":false,"8":"Q1"}""", "\"5\":\"638396640000000000\"", "\"7\":false,\"18\"")]
    [InlineData(typeof(SaveData_FogMap), """{"0":{"0":{"0":"A","1":"Q9"},"1":null,"2":["B","C"]}}""", """{"0":{"0":{"0":"A","1":"NONE"},"1":{},"2":{"0":"B","1":"C"}}}""")]
    [InlineData(typeof(SaveData_GoodsShip), """{"0":"x","7":{},"8":0}""", "\"7\":{},\"8\":2")]
    [InlineData(typeof(SaveData_DrawnObject), """{"0":"3","1":"Rose","32":{"1":4}}""", "\"28\":{},\"29\":{}", "\"32\":{\"0\":\"0\",\"1\":4")]
    public void WhatCanBeReadIsKept(Type type, string stored, params string[] expected)
    {
        var record = (SaveRecord)Activator.CreateInstance(type)!;
        record.Import(QVSyncObject.ReadFromIntKeyJson(Encoding.UTF8.GetBytes(stored)));
        using var text = new JsonBuffer();
        record.Export(text);
        var kept = Encoding.UTF8.GetString(text.Written);
        Assert.All(expected, part => Assert.Contains(part, kept));
    }

    /// <summary>Old ones counted from 1601, new ones follow the clock on the player's wall.</summary>
    [Theory]
    [InlineData("133485408000000000", "2024-01-01")]
    [InlineData("-5", "1601-01-01")]
    [InlineData("9223372036854775807", "9999-12-31T23:59:59.9999999")]
    public void TheDayOfAnOldQuestIsKept(string stored, string expected)
    {
        var quest = new SaveData_DailyQuest();
        quest.Import(QVSyncObject.ReadFromIntKeyJson(Encoding.UTF8.GetBytes($$"""{"5":"{{stored}}"}""")));
        // The old number counts steps of 100 nanoseconds from 1601 in UTC: 133485408000000000 is
        // 154497 days, which leads to 2024-01-01. Numbers below zero or past the last date stop at
        // the ends of the range. The result is in local ticks, so the expected day is converted
        // too.
        Assert.Equal(DateTime.SpecifyKind(DateTime.Parse(expected), DateTimeKind.Utc).ToLocalTime().Ticks, quest.lastRefreshTime);
    }

    /// <summary>Goals come late in a level, so whatever stands before the damage is kept.</summary>
    [Fact]
    public void ALevelThatIsCutOffKeepsWhatCameBefore()
    {
        var bytes = new MemoryStream();
        new SaveData_Level
        {
            m_currentPoints = 7,
            m_drawnObjectsData = [new() { m_prefabName = "Rose" }],
            m_goals = [new() { m_localID = "first" }, new() { m_localID = "second" }],
            m_levelComplete = true,
        }.Write(new(bytes));
        int second = bytes.ToArray().AsSpan().IndexOf("second"u8);

        // The data ends after "sec", in the middle of the second goal. That goal is dropped, the
        // first one stays, and the completion mark behind it keeps its default.
        var level = SaveData_Level.From(new QVBinaryReader(new MemoryStream(bytes.ToArray(), 0, second + 3)));
        Assert.Equal((7, "first", false), (level.m_currentPoints, Assert.Single(level.m_goals!).m_localID, level.m_levelComplete));
        int rose = bytes.ToArray().AsSpan().IndexOf("Rose"u8);
        // The objects come before the goals, and a cut inside them, here after "Ro", isn't
        // forgiven: the reader throws and gives no half level.
        Assert.Throws<EndOfStreamException>(() => SaveData_Level.From(new QVBinaryReader(new MemoryStream(bytes.ToArray(), 0, rose + 2))));
    }

    [Fact]
    public void ArraysKeepTheirLengthAndOrder()
    {
        var tree = new QVSyncObject();
        tree.SetValue(1, QVSyncUtils.SerializeArray([true, false, true]));
        // No array at all is stored so that it comes back empty and not as null.
        tree.SetValue(2, QVSyncUtils.SerializeArray<int>(null));
        var stored = Read(tree.WriteToIntKeyJson());
        Assert.Equal([true, false, true], QVSyncUtils.TryDeserializeArray<bool>(stored, 1));
        Assert.Empty(QVSyncUtils.TryDeserializeArray<int>(stored, 2));
    }

    /// <summary>What was claimed stands at its place, whatever is missing before it.</summary>
    [Fact]
    public void AGapInAListMovesNothing()
    {
        var tree = Read("""{"1":{"0":true,"2":true,"3":"odd"},"2":{"0":{"0":1.5},"2":{"0":2.5}}}""");
        // The missing place 1 is filled with false, so the claim at 2 stays at 2. The unreadable
        // value at the end adds nothing.
        Assert.Equal([true, false, true], QVSyncUtils.TryDeserializeArray<bool>(tree, 1));
        // Place 1 gets a blank record with 0, and the 2.5 stored under 2 doesn't move up into it.
        Assert.Equal([1.5f, 0], QVSyncUtils.TryDeserializeSyncObjectList<SaveData_RangeF>(tree, 2).Select(range => range.m_min));
        Assert.Equal([true, false, true], FieldForms.Flags.FromTree(tree["1"]!));
    }

    [Fact]
    public void ListsOfRecordsKeepTheirOrder()
    {
        var tree = new QVSyncObject();
        tree.SetValue(4, QVSyncUtils.SerializeSyncObjectList<SaveData_RangeF>([new() { m_min = 2 }, new() { m_min = 1 }]));
        // The larger value stands first, so a reader that sorted by content would be noticed. A
        // key that isn't there gives an empty list.
        Assert.Equal([2, 1], QVSyncUtils.TryDeserializeSyncObjectList<SaveData_RangeF>(tree, 4).Select(range => range.m_min));
        Assert.Empty(QVSyncUtils.TryDeserializeSyncObjectList<SaveData_RangeF>(tree, 5));
    }

    [Fact]
    public void TreesKeepWhatAPatchDoesNotName()
    {
        var tree = Read("""{"1":{"a":1,"b":2.5},"2":"x","3":{"c":true}}""");
        // Inside "1" only "a" changes, even to another type, and "b" stays. An empty tree empties
        // "3" instead of leaving it alone, and null is stored as a value and doesn't remove the
        // key.
        tree.ApplyPatch(Read("""{"1":{"a":"new"},"3":{},"4":null}"""));
        Assert.Equal("""{"1":{"a":"new","b":2.5},"2":"x","3":{},"4":null}""", tree.WriteToIntKeyJson());
    }

    [Fact]
    public void ValuesFindTheirPlaceInATree()
    {
        var tree = Read("""{"1":{"5":{"0":2}}}""");
        // The value comes first and the path after it. Trees missing on the way are made, as the
        // next line does for key 2.
        tree.InsertValue("deep", 1, 5, 7);
        tree.InsertValue(true, 2, 3);
        // What is set through the reference shows up in the tree itself, as the text below proves.
        tree.GetSyncObjectReference("2").SetValue(4, 1.5f);
        Assert.Equal("""{"1":{"5":{"0":2,"7":"deep"}},"2":{"3":true,"4":1.5}}""", tree.WriteToIntKeyJson());
        Assert.True(tree.TryGetSyncObject(2, out var copy));
        Assert.Equal(["True", "1.5"], copy.GetStrings());
        Assert.False(tree.TryGetSyncObject(9, out _));
    }

    [Fact]
    public void KeysAreFoundByNameAndNumber()
    {
        var level = new SaveData_Level();
        // A number becomes its name, a name stays as it is, and an unknown number comes back
        // unchanged.
        Assert.Equal(("Camera", "Camera", "99"), (level.GetKeyString("3"), level.GetKeyString("Camera"), level.GetKeyString("99")));
        // Names are found whatever their case, but an empty one finds nothing.
        Assert.True(level.GetEnumKeyValueByName("camera", out int key));
        Assert.Equal(3, key);
        Assert.False(level.GetEnumKeyValueByName("", out _));
        Assert.Null(level.GetEnumKeyNameByValue("x"));
        Assert.Equal("Version", new SaveData_DrawnObject().GetEnumKeyNames()[27]);
    }

    static QVSyncObject Read(string json) => QVSyncObject.ReadFromIntKeyJson(Encoding.UTF8.GetBytes(json));
}
