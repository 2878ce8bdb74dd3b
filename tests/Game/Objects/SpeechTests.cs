namespace Corvalis.Brambleton.Tests;

public class SpeechTests
{
    [Fact]
    public void WordsStandOverWhoeverSaysThem()
    {
        using var game = new HeadlessGame("........a");
        var speaker = DrawnObject.GetAllDrawnObjects()[0];
        Shouts.Shout("\"Good morning!\"", ShoutPrefabID.FloatingTextPro_ShoutRed, speaker);
        game.Step(60);
        var words = speaker.m_localPositionAnimTarget.GetAll<FloatingText>().Single();
        Assert.InRange(Vector2.Distance(words.SceneObject.Position.AsVector2(), speaker.Position2D), 0, 3);
    }
}
