using Corvalis.Brambleton.Bench;

// Prints the game beside the bare libraries that do the same work. With an argument, it is one of the processes whose start is measured.
EngineLog.Written += static line =>
{
    if (line.IsError) Console.Error.WriteLine(line.Text);
};

if (args is [var start])
{
    if (start == MomentBench.Argument) MomentBench.Begin();
    else StartBench.Begin(start);
    return;
}
Console.WriteLine($"{"",-44}{"game",12}{"bare",12}  aim");
FrameBench.Run();
SaveBench.Run();
StartBench.Run();
MomentBench.Run();
