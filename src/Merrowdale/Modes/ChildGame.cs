using System.Diagnostics;

namespace Merrowdale.Modes;

/// <summary>Starts this program in another process.</summary>
internal static class ChildGame
{
    /// <summary>Runs the game, passes each line of its standard output to a callback, and returns the exit code.</summary>
    internal static int Run(Action<string> hear, params IEnumerable<string> arguments)
    {
        using Process game = Start(arguments);
        // Standard error must be read, or the process would block once the pipe is full.
        game.ErrorDataReceived += static (_, _) => { };
        game.BeginErrorReadLine();
        while (game.StandardOutput.ReadLine() is { } line)
            hear(line);
        game.WaitForExit();
        return game.ExitCode;
    }

    internal static Process Start(params IEnumerable<string> arguments)
    {
        var start = new ProcessStartInfo(Environment.ProcessPath!) { RedirectStandardOutput = true, RedirectStandardError = true };
        if (Path.GetFileNameWithoutExtension(Environment.ProcessPath) == "dotnet")
            start.ArgumentList.Add(typeof(ChildGame).Assembly.Location);
        foreach (string argument in arguments)
            start.ArgumentList.Add(argument);
        return Process.Start(start)!;
    }
}
