using System.Diagnostics;
using Merrowdale.ContentBuild;
using Merrowdale.ContentBuild.Art;
using Merrowdale.ContentBuild.Data;
using Merrowdale.ContentBuild.Sound;

// ContentBuild [REPO]              makes what has changed, from REPO/content into REPO/.build/content
// ContentBuild sheet FILE [WORD]   one picture of all drawings whose names contain the word
// ContentBuild sign MODULE KEY     signs a logic module for the games that know the key (docs/publishing.md)

string repo = args.Length == 1 ? args[0] : RepoAbove(AppContext.BaseDirectory);
string source = Path.Combine(repo, "content"), build = Path.Combine(repo, ".build"), target = Path.Combine(build, "content");
var art = new ArtStep(source, target, Path.Combine(build, "art-cache"));
try
{
    if (args is ["sheet", var file, .. var words])
    {
        art.Gather();
        ContactSheet.Write(file, [.. art.Pictures.Where(p => words.Length == 0 || p.Key.Contains(words[0]))],
            Path.Combine(source, "fonts/Fredoka-Bold.ttf"));
        return 0;
    }

    if (args is ["sign", var module, var key])
    {
        ModuleSigning.Run(repo, module, key);
        return 0;
    }

    Directory.CreateDirectory(target);
    // Several projects may build the content at once: one does it, and the others wait and find it done.
    using FileStream turn = WaitForTurn(Path.Combine(build, "content.lock"));
    Step[] steps =
    [
        new("art", [
            "art", "rigs", "balance/outfits.csv", "balance/gear.csv", "gamedata/AvatarSettingsTemplateModel.json",
            "gamedata/PetOutfitTemplateModel.json"
        ], ["AB", "icon.png"], art.Run, Picture.Libraries),
        new("gamedata", ["balance", "gamedata", "texts", "fonts", "BuildInfo"], ["gamedata"], new DataStep(source, target).Run,
            Step.SourcesOf(typeof(LoadedData).Assembly)),
        new("sound", ["sound"], ["sound"], new SoundStep(source, target).Run),
        Copy("rigs", "*.json"),
        Copy("fonts", "*"),
        Copy("templates", "*.tpl"),
        Copy("animations", "*.anim"),
        Copy("materials", "*.txt"),
        Copy("BuildInfo", "*"),
    ];
    Parallel.ForEach(steps, step =>
    {
        long start = Stopwatch.GetTimestamp();
        if (step.RunIfChanged(source, target, build))
            Console.WriteLine($"content: {step.Name} made in {Stopwatch.GetElapsedTime(start).TotalSeconds:0.0} s");
    });
    return 0;
}
catch (Exception e) when (Causes(e).All(static cause => cause is ContentException or TableException))
{
    foreach (Exception cause in Causes(e))
        Console.Error.WriteLine($"error : {cause.Message}");
    return 1;
}
catch (Exception e) when (Causes(e).Select(static c => c.GetBaseException()).OfType<DllNotFoundException>().FirstOrDefault() is { } missing)
{
    // The first line of the message is general. On Linux, the second one names the missing library.
    Console.Error.WriteLine("error : a system library for drawing is missing (on Debian: apt-get install libfontconfig1): "
        + (missing.Message.Split('\n') is [_, var library, ..] ? library : missing.Message));
    return 1;
}

// Returns the errors behind an exception. There can be several, because build steps run in parallel, as do the songs within one step.
static IReadOnlyList<Exception> Causes(Exception e) => e is AggregateException several ? several.Flatten().InnerExceptions : [e];

// Copies files that the game reads as they are.
Step Copy(string folder, string pattern) => new("copy-" + folder, [folder], [folder], () =>
{
    string from = Path.Combine(source, folder), to = Path.Combine(target, folder);
    if (Directory.Exists(to))
        Directory.Delete(to, recursive: true);
    Directory.CreateDirectory(to);
    foreach (string file in Directory.EnumerateFiles(from, pattern, SearchOption.AllDirectories))
    {
        string copy = Path.Combine(to, Path.GetRelativePath(from, file));
        Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
        File.Copy(file, copy);
    }
});

static string RepoAbove(string folder)
{
    for (DirectoryInfo? at = new(folder); at != null; at = at.Parent)
        if (File.Exists(Path.Combine(at.FullName, "Merrowdale.slnx")))
            return at.FullName;
    throw new ContentException("the repository was not found; name its folder");
}

static FileStream WaitForTurn(string file)
{
    while (true)
    {
        try { return new FileStream(file, FileMode.OpenOrCreate, FileAccess.Write, FileShare.None); }
        catch (IOException) { Thread.Sleep(50); }
    }
}
