namespace Corvalis.Brambleton.Bench;

/// <summary>A frame of a full board, beside the same drawing commands given by the drawing library alone.</summary>
static class FrameBench
{
    const int Frames = 100;

    /// <summary>So many full boards the library would draw in the time of a frame, on the machine on which the aim was set.</summary>
    const double LongestFrame = 21;

    static double s_bare;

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
        s_bare = bare.Median();
        Row.Print("Full board, a frame of processor time", game.Median(), s_bare, aim: 2.2);
        Row.PrintGarbage("Full board, garbage of an idle frame", garbage.Median(), aim: 2);
    }

    /// <summary>For what nobody may feel: how long it holds up a frame, beside the bare drawing of a full board.</summary>
    public static void Compare(string what, double time) => Row.Print(what, time, s_bare, LongestFrame);

    static SKPicture Record()
    {
        using var recorder = new SKPictureRecorder();
        Game.Draw(recorder.BeginRecording(SKRect.Create(Screen.Width, Screen.Height)));
        return recorder.EndRecording();
    }

    /// <summary>Else the next frame would wait for this one.</summary>
    static void Finish(GameWindow window) => window.Gpu.Flush(submit: true, synchronous: true);
}
