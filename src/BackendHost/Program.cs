/*
 * Checks the command line, takes hold of the data folder and then runs a BackendServer until it
 * shuts down. The checks come before the lock, so wrong arguments leave the data folder untouched.
 * The exit code is 2 for wrong arguments, 1 if the folder or the server can't be used, and 0 after
 * a normal end.
 */
using System.Net;
using Merrowdale;
using Merrowdale.BackendHost;
using Merrowdale.LocalBackend;

// Runs the backend as a separate server, for clients on other machines.

// Calls must not fail only because the log can't be written, such as when the disk is full.
Console.SetOut(new FaultTolerantWriter(Console.Out));
Console.SetError(new FaultTolerantWriter(Console.Error));

const string Usage = "usage: --data FOLDER --content FOLDER [--urls URL] [--proxy ADDRESS] [--module FILE] [--say TEXT] [--fps]";
string[] withValue = ["--data", "--content", "--urls", "--proxy", "--module", "--say"];
for (int i = 0; i < args.Length; i++)
{
    // The ++i skips an option's value, so that it isn't checked as an option itself. If "--data"
    // comes last, i reaches args.Length and args[^1] is that very option.
    string? wrong = args[i] == "--fps" ? null
        : !withValue.Contains(args[i]) ? $"unknown option \"{args[i]}\""
        : ++i == args.Length ? $"{args[^1]} needs a value"
        : null;
    if (wrong == null)
        continue;
    Console.Error.WriteLine($"{wrong}\n{Usage}");
    return 2;
}

string? Argument(string name) => Array.IndexOf(args, name) is >= 0 and var at && at + 1 < args.Length ? args[at + 1] : null;

if (Argument("--data") is not { } data || Argument("--content") is not { } content)
{
    Console.Error.WriteLine(Usage);
    return 2;
}
IPAddress? proxy = null;
// The first check that fails decides the message. The one for --proxy also fills in proxy, which
// stays null without that option.
string? module = Argument("--module"),
    missing = !Directory.Exists(Path.Combine(content, "gamedata")) ? $"{content} holds no \"gamedata\": it isn't the game's content folder"
    : Argument("--proxy") is { } address && !IPAddress.TryParse(address, out proxy) ? $"\"{address}\" isn't an IP address"
    : module != null && !File.Exists(module) ? $"there is no module {module}"
    : module != null && !File.Exists(module + ".sig") ? $"{module} is not signed, so no game would load it"
    : null;
if (missing != null)
{
    Console.Error.WriteLine(missing);
    return 2;
}
using FileStream? folderLock = LockFolder(data);
if (folderLock == null)
{
    Console.Error.WriteLine($"{data} can't be written, or another backend is using it");
    return 1;
}
var options = new BackendOptions
{
    DataFolder = data,
    ContentFolder = content,
    LogicModule = module,
    Say = Argument("--say"),
    ShowsFrameRate = args.Contains("--fps")
};
string url = Argument("--urls") ?? "http://127.0.0.1:5080";
try
{
    // Leaving this block disposes the server while folderLock is still held, so no other backend
    // opens the data before this one has closed.
    await using BackendServer server = await BackendServer.Start(options, url, proxy: proxy);
    Console.WriteLine($"The backend is running at {server.Url}");
    await server.WaitForEnd();
    return 0;
}
catch (InvalidDataException e)
{
    Console.Error.WriteLine(e.Message);
    return 1;
}
catch (Exception e) when (e is IOException or FormatException or InvalidOperationException)
{
    Console.Error.WriteLine($"{url} can't be used: {e.Message}");
    return 1;
}

// Locks the data folder: two backends on the same data would overwrite each other's changes.
static FileStream? LockFolder(string folder)
{
    try
    {
        Directory.CreateDirectory(folder);
        // The open handle is the lock, not the file's existence: a second open fails with an
        // IOException, but a file left behind by a crash blocks nobody.
        return new FileStream(Path.Combine(folder, "running.lock"), FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
    }
    catch (Exception e) when (e is IOException or UnauthorizedAccessException)
    {
        return null;
    }
}
