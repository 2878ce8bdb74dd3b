using Corvalis.Brambleton.Bench;

// Prints the game beside the bare libraries that do the same work, and the ways of somebody with a garden: its folder comes after "--garden".
// With other arguments, it is one of the processes that are measured.
if (args is ["--play", ..]) return (int)typeof(CommandLine).Assembly.EntryPoint!.Invoke(null, [args])!;
EngineLog.Written += static line =>
{
    if (line.IsError) Console.Error.WriteLine(line.Text);
};

if (args is [var start])
{
    if (start == MomentBench.Argument) MomentBench.Begin();
    else StartBench.Begin(start);
    return 0;
}
Console.WriteLine($"{"",-48}{"game",12}{"bare",12}{"times",8}  aim");
FrameBench.Run();
SaveBench.Run();
StartBench.Run();
MomentBench.Run();
if (args is ["--garden", var garden]) ArrivalBench.Run(garden);
return 0;
