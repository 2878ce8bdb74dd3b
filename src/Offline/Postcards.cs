using System.Globalization;
using System.Text.Json;
using SkiaSharp;

namespace Corvalis.Brambleton.Offline;

/// <summary>Makes whoever has settled in an offer by postcard: one a week, with a picture of what is in it.</summary>
static class Postcards
{
    public const string Address = "/offers/assignment", Pictures = "/offers/pictures/";

    const int DaysOfNewcomers = 2, DaysBetween = 7, SecondsOfOffer = 2 * 24 * 60 * 60;

    /// <summary>What is in them is worth more than the dew.</summary>
    static readonly (string Items, int Price, string[] Signs)[] Cards =
    [
        ("Mystery_Egg_1,3;RainbowFlower_2,3", 60, ["1f95a", "1f308", "1f338"]),
        ("Mystery_Egg_2,3;Magic_Coin_4_Root,3", 40, ["1f95a", "1fa99", "1f45b"]),
        ("Green_Tree_4,3;Life_Orb_3_Root,3", 45, ["1f333", "1f31e", "1f332"]),
    ];

    /// <returns>No text for whom there is no offer.</returns>
    public static string For(IReadOnlyList<KeyValuePair<string, string>> player)
    {
        string? age = player.FirstOrDefault(static it => it.Key == "request.custom.user_age").Value;
        if (!int.TryParse(age, CultureInfo.InvariantCulture, out int days) || days < DaysOfNewcomers) return "";
        int week = (days - DaysOfNewcomers) / DaysBetween; // his own weeks
        if (QVServices.GetTimerService().GetTimer($"postcard-{week - 1}") is { Status: EnumTimerStatus.STARTED }) week--; // none takes away an offer that still runs
        int card = week % Cards.Length;
        return JsonSerializer.Serialize(new
        {
            Experiment = "postcards",
            Variables = new
            {
                Id = $"postcard-{week}", BundleId = "crm_offer_1", Name = "Offline/Postcard_Title", Description = "Offline/Postcard_Body",
                Currency = "gem", Cards[card].Price, Duration = SecondsOfOffer, Cards[card].Items, ImageLink = $"{Pictures}{card}.png",
            },
        });
    }

    /// <returns>Null if there is no such picture.</returns>
    public static byte[]? Paint(string address)
    {
        const int Width = 760, Height = 380, Size = 190;
        if (!int.TryParse(Path.GetFileNameWithoutExtension(address), CultureInfo.InvariantCulture, out int card) || card < 0 || card >= Cards.Length) return null;
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height));
        using var sky = new SKPaint { Shader = SKShader.CreateLinearGradient(default, new(0, Height), [new(0x8F, 0xD8, 0xF5), new(0xFF, 0xF0, 0xC8)], SKShaderTileMode.Clamp) };
        using var hill = new SKPaint { Color = new(0x8C, 0xC9, 0x5B), IsAntialias = true };
        surface.Canvas.DrawRect(0, 0, Width, Height, sky);
        surface.Canvas.DrawOval(Width / 2f, Height * 1.25f, Width * .75f, Height * .62f, hill);
        for (int i = 0; i < Cards[card].Signs.Length; i++)
            surface.Canvas.Picture(Cards[card].Signs[i], SKRect.Create(70 + i * 215, i == 1 ? 60 : 110, Size, Size), shadow: 8);
        using var picture = surface.Snapshot();
        using var data = picture.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }
}
