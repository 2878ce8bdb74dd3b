/*
 * Turns save records into the protobuf messages of the game server and back, and checks what
 * survives the way. Send does the way out, by filling an empty message of the wanted kind and
 * passing it through bytes, while Take and SyncDataParse.ParseS2C do the way back. Random records
 * go through both directions for the kinds in Pairs. The other tests fix single rules: marks for
 * what is missing, objects matched by their id, and a timer that stops.
 */
using System.Text;
using Google.Protobuf;
using Google.Protobuf.Reflection;
using Merge.Proto.SyncHomeStatsProto;
using Merge.Proto.SyncLevelHomeProto;
using Merge.Proto.SyncLevelStatsProto;
using Merge.Proto.SyncObjectDefStateProto;
using Merge.Proto.SyncOwnedMonstersProto;
using Merge.Proto.SyncPlayerProto;
using Merge.Proto.SyncTutorialProto;

namespace Corvalis.Brambleton.Tests;

using DrawnObject = Merge.Proto.SyncOwnedMonstersProto.DrawnObject;

/// <summary>Records as messages of the game server.</summary>
public class MessageTests
{
    /// <summary>
    /// The message only tells its kind through its descriptor and is never filled itself. A record
    /// has to stand beside the message that its Fill accepts.
    /// </summary>
    public static TheoryData<Type, IMessage> Pairs => new()
    {
        { typeof(SaveData_PlayerData), new PlayerData() },
        { typeof(SaveData_ObjectDefState), new ObjectDefState() },
        { typeof(SaveData_OwnedMonsters), new OwnedMonsters() },
        { typeof(SaveData_Level), new SyncLevel() },
        { typeof(SaveData_LevelStats), new SyncLevelStats() },
        { typeof(SaveData_Tutorial), new SyncTutorial() },
        { typeof(SaveData_HomeStats), new SyncHomeStats() },
    };

    /// <summary>On this machine it is the same afterwards, whatever messages don't speak of. On another one, all that they do speak of is there.</summary>
    [Theory, MemberData(nameof(Pairs))]
    public void RecordsComeBackFromTheirMessages(Type type, IMessage kind)
    {
        // The fixed seed makes a failure repeatable, and one generator for the whole loop gives
        // each round its own record.
        var random = new RandomRecords(seed: 3);
        for (int i = 0; i < 100; i++)
        {
            var record = (SaveRecord)Activator.CreateInstance(type)!;
            record.Import(QVSyncObject.Of(random.Make(type))); // as it comes from the disk
            var message = Send(record, kind.Descriptor);
            // Taken after sending, so that only Take stands between the two texts.
            string before = TextOf(record);
            record.Take(message);
            Assert.Equal(before, TextOf(record));

            var stranger = (SaveRecord)Activator.CreateInstance(type)!;
            stranger.Take(message);
            // A blank record can't have the same text, as it lacks what messages leave out. So it
            // is sent again, and the two messages are compared.
            Assert.Equal(message, Send(stranger, kind.Descriptor));
        }
    }

    /// <summary>What isn't there has to be told from what is 0.</summary>
    [Fact]
    public void WhatIsMissingHasAMark()
    {
        // Only id and name are set, so the rest shows the marks. The id has all its bits set and
        // comes out as -1.
        var bare = (DrawnObject)Send(new SaveData_DrawnObject { m_guid = ulong.MaxValue, m_prefabName = "a" }, DrawnObject.Descriptor);
        Assert.Equal((-1, int.MinValue, int.MinValue, float.MinValue), (bare.Guid, bare.TapsLeft, bare.StartingHarvestCharges, bare.DynamicStrength));
        Assert.Equal(("NULL", long.MinValue, (float)int.MinValue), (bare.AlarmBonusID, bare.AlarmBonusStartTime, bare.Position.Z));
        var back = SyncDataParse.ParseS2C<SaveData_DrawnObject>(bare)!;
        Assert.False(back.m_exists_position || back.m_exists_tapsLeft || back.m_exists_dynamicStrength || back.m_exists_alarmBonus || back.m_exists_monsterData);
        // An empty message holds zeros and not marks, so its position counts as given.
        Assert.True(SyncDataParse.ParseS2C<SaveData_DrawnObject>(new DrawnObject())!.m_exists_position);
        Assert.Null(((SyncCell)Send(new SaveData_Cell { m_exists_deathComponent = true, m_deathSaveData = new() }, SyncCell.Descriptor)).Death);
        Assert.NotNull(((SyncShop)Send(new SaveData_Shop(), SyncShop.Descriptor)).DailyPass);
        Assert.Throws<ArgumentNullException>(static () => Send(new SaveData_TimedShopEntry(), SyncTimedShopEntry.Descriptor));
        Assert.Throws<ArgumentException>(static () => SyncDataParse.ParseS2C<SaveData_EnemyDirector>(new SyncEnemyDirector()));
    }

    /// <summary>The server sends objects in any order, and without what only this machine knows of them.</summary>
    [Fact]
    public void ObjectsKeepWhatMessagesDontSayOfThem()
    {
        SaveData_DrawnObject Castle(ulong guid, int level) => new() { m_guid = guid, m_prefabName = "castle", m_castleData = new() { m_curentLevel = level } };
        var here = new SaveData_Level { m_drawnObjectsData = [Castle(1, 11), Castle(2, 22)] };
        // The message names 2 and 3, the record here has 1 and 2. Object 2 keeps its castle level
        // 22 though it stands elsewhere in the list, 3 is new and has no castle, and 1 is gone.
        var message = new SyncLevel { DrawnObjects = { new DrawnObject { Guid = 2 }, new DrawnObject { Guid = 3 } } };
        var both = SyncDataParse.ParseS2C(message, here)!;
        Assert.Equal([22, null], both.m_drawnObjectsData!.Select(static it => it.m_castleData?.m_curentLevel));
    }

    /// <summary>Here somebody builds; there, nobody has begun.</summary>
    [Fact]
    public void ATimerThatDoesntRunThereStopsHere()
    {
        var here = new SaveData_DrawnObject { m_exists_constructible = true, m_constructibleData = new() { m_timeLeft = new() { m_timeLeft = 5 } } };
        // The message speaks of the building but names no timer, so the 5 that was left here
        // becomes null and isn't kept the way the castle above is.
        Assert.Null(SyncDataParse.ParseS2C(new DrawnObject { ConstructibleData = new() }, here)!.m_constructibleData!.m_timeLeft);
    }

    static IMessage Send(SaveRecord record, MessageDescriptor kind)
    {
        // Parsing no bytes gives a blank message of a kind known only at run time.
        var message = kind.Parser.ParseFrom(ByteString.Empty);
        record.Fill(message);
        // Through bytes and back, so that the tests see what would really be sent and not the
        // object that was filled.
        return kind.Parser.ParseFrom(message.ToByteArray());
    }

    /// <summary>Messages know only one zero.</summary>
    static string TextOf(SaveRecord record)
    {
        using var text = JsonBuffer.Of(record.Export);
        return Encoding.UTF8.GetString(text.Written).Replace("-0.0", "0.0");
    }
}
