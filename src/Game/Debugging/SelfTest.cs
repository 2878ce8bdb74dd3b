using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <summary>Looks whether this machine reads, writes and sums up texts as saved games need it.</summary>
public static class SelfTest
{
    enum Keys
    {
        TestInt, TestFloat, TestBool, TestNested, TestMissing,
    }

    /// <returns>Whether nothing has failed.</returns>
    public static bool Run()
    {
        bool isWhole = true;
        Title("Quillet Encoding");
        RunTest_Encoding(Check);
        Title("SHA256 Hash");
        RunTest_Sha256(Check);
        Title("QVSyncData");
        TestSyncData(Check);
        return isWhole;

        void Check(string what, object? expected, object? result)
        {
            bool isRight = Equals(expected, result);
            isWhole &= isRight;
            if (isRight) EngineLog.Notice($"{what}: PASSED!");
            else EngineLog.Error($"{what}: FAILED!  expected={expected}  result={result}");
        }

        static void Title(string test) => EngineLog.Notice($" ===== START TEST: {test} =====");
    }

    static void RunTest_Encoding(Action<string, object?, object?> check)
    {
        const string Words = "The quick brown fox \"jumps\" over the lazy dog.", Foreign = "ぁ Menú sesión";
        const string Text = """{"array":[1.44,2,3,"hello",15],"obj":{"key1":"value1","key2":256},"str":"The quick brown fox \"jumps\" over the lazy dog.","int":65536,"float":3.1415926,"b":true,"null":null}""";

        var decoded = JsonNode.Parse(Text)!;
        check("decode int", 65536, (int)decoded["int"]!);
        check("decode float", 1.44f, (float)decoded["array"]![0]!);
        check("decode string", Words, (string?)decoded["str"]);
        check("decode unicode", Foreign, (string?)JsonNode.Parse($"\"{Foreign}\""));
        check("decode nested int", 256, (int)decoded["obj"]!["key2"]!);
        check("re-encode json", Text, decoded.ToJsonString(new() { Encoder = System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping }));
    }

    static void RunTest_Sha256(Action<string, object?, object?> check)
    {
        const string Sum = "FeKw08M4keuw8e9gnsQZQgwg4yDOlMZfvIwzEkSOsiU=";

        using var parts = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (string part in (string[])["123", "456", "789"]) parts.AppendData(Encoding.ASCII.GetBytes(part));
        check("multi-hash", Sum, Convert.ToBase64String(parts.GetHashAndReset()));
        check("single-hash", Sum, Convert.ToBase64String(SHA256.HashData("123456789"u8)));
    }

    static void TestSyncData(Action<string, object?, object?> check)
    {
        var nested = Make(345, 7.89f);
        var record = Make(3, 3.14159f);
        record.SetValue((int)Keys.TestNested, nested);

        Look("", record, 3, 3.14159f);
        Look("nested ", record.GetSyncObject((int)Keys.TestNested), 345, 7.89f);
        check("missing value", 0, record.GetInt((int)Keys.TestMissing));
        check("invalid value", false, record[$"{(int)Keys.TestInt}"] is float); // whole numbers stay whole
        string text = record.WriteToIntKeyJson();
        check("json encoding", """{"0":3,"1":3.14159,"2":true,"3":{"0":345,"1":7.89,"2":true}}""", text);
        Look("decoded ", QVSyncObject.ReadFromIntKeyJson(Encoding.UTF8.GetBytes(text)), 3, 3.14159f);

        void Look(string name, QVSyncObject tree, int whole, float number)
        {
            check($"{name}int", whole, tree.GetInt((int)Keys.TestInt));
            check($"{name}float", number, tree.GetFloat((int)Keys.TestFloat));
            check($"{name}bool", true, tree.GetBool((int)Keys.TestBool));
        }

        static QVSyncObject Make(int whole, float number)
        {
            var tree = new QVSyncObject();
            tree.SetValue((int)Keys.TestInt, whole);
            tree.SetValue((int)Keys.TestFloat, number);
            tree.SetValue((int)Keys.TestBool, true);
            return tree;
        }
    }
}
