using System.Text;

namespace Corvalis.Brambleton;

/// <summary>Words as long as other languages need them, to see whether panels have room. They mean nothing.</summary>
public static class TrialWords
{
    /// <summary>German needs a third more room, in long words.</summary>
    const string German = "Frühaufsteher wecken verschlafene Gartenzwerge am Brombeerhügel, Sonnenblumenversammlung, Marmeladenglas und Teekannenwärmer";

    /// <summary>Chinese needs less than half the letters, and has no spaces.</summary>
    const string Chinese = "小山打了个哈欠，整个镇子都睡着了。你起得最早，请把邻居们叫醒吧！";

    public static string InGerman(string words) => Write(words, German, MathF.Max(words.Length * 1.35f, MathF.Min(words.Length * 3, 9)));

    public static string InChinese(string words) => Write(words, Chinese, MathF.Max(2, words.Length * .42f));

    /// <summary>As long as asked for, and always the same for the same words.</summary>
    static string Write(string words, string source, float length)
    {
        if (words == "" || !words.Any(char.IsLetter)) return words;
        var text = new StringBuilder();
        int place = words.Length * 7 % source.Length;
        while (place > 0 && source[place - 1] != ' ' && source.Contains(' ')) place--;
        while (text.Length < length) text.Append(source[place++ % source.Length]);
        return text.ToString().Trim(' ', ',');
    }
}
