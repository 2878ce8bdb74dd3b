namespace Corvalis.Brambleton.Bench;

/// <summary>A frame of a full board, beside the same drawing commands given by the drawing library alone.</summary>
static class FrameBench
{
    const int Frames = 100;

    public static void Run()
    {
        using var window = new GameWindow("Brambleton", Screen.Width, Screen.Height, isShown: false);
        window.TakeGame();
        Game.StartUp();
        FullBoard.Open();

        var (game, bare, garbage) = (new double[Frames], new double[Frames], new double[Frames]);
        for (int i = 0; i < Frames; i++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            game[i] = ThreadTime.Of(() =>
            {
                FrameLoop.Step();
                window.Draw(Game.Draw);
            });
            garbage[i] = GC.GetAllocatedBytesForCurrentThread() - before;
            Finish(window);

            using var picture = Record();
            bare[i] = ThreadTime.Of(() => window.Draw(canvas => canvas.DrawPicture(picture)));
            Finish(window);
        }
        double more = game.Median() - bare.Median();
        Row.Print("Full board, a frame of processor time", Row.Milliseconds(game.Median()), Row.Milliseconds(bare.Median()), "1 ms more", more <= 1);
        Row.Print("Full board, garbage of an idle frame", $"{garbage.Median() / 1024:0.0} KB", "", "2 KB", garbage.Median() <= 2048);
    }

    static SKPicture Record()
    {
        using var recorder = new SKPictureRecorder();
        Game.Draw(recorder.BeginRecording(SKRect.Create(Screen.Width, Screen.Height)));
        return recorder.EndRecording();
    }

    /// <summary>Else the next frame would wait for this one.</summary>
    static void Finish(GameWindow window) => window.Gpu.Flush(submit: true, synchronous: true);
}
