using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Corvalis.Brambleton;

/// <summary>When it is which season in the maple corner, by the player's own clock.</summary>
public sealed class LeafActivityTimeData
{
    public List<ActivityTimeData> dataList = [];
}

/// <summary>A season's days. Without a year, they come each year.</summary>
public sealed class ActivityTimeData
{
    public LeafActivityType type;

    [JsonConverter(typeof(DayForm))] public DateTime startTime, endTime;

    /// <summary>Reads "5 January" or "5 January 2027 10:00". What can't be read would open the season at once.</summary>
    sealed class DayForm : JsonConverter<DateTime>
    {
        public override DateTime Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            const int LettersOfYear = 4;
            string text = reader.GetString() ?? "";
            bool hasYear = text.Split(' ').Any(static part => part.Length == LettersOfYear && part.All(char.IsAsciiDigit));
            return DateTime.TryParse(hasYear ? text : $"{text} {Clock.LocalDate.Year}", CultureInfo.InvariantCulture, out var day)
                ? day
                : throw new JsonException($"'{text}' is no date; write it as 5 January");
        }

        public override void Write(Utf8JsonWriter writer, DateTime value, JsonSerializerOptions options) => throw new NotSupportedException();
    }
}
