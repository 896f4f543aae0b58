using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.PortableExecutable;
using System.Security.Cryptography;
using System.Text;

namespace Merrowdale.ContentBuild;

/// <summary>
/// A step of the content build. It runs only when its sources, its <c>Version</c> or the code of this tool have changed since it last
/// succeeded, or when some of its output is missing.
/// </summary>
public sealed record Step(string Name, string[] Sources, string[] Made, Action Run, object? Version = null)
{
    private static readonly string tool = SourcesOf(typeof(Step).Assembly);

    /// <summary>
    /// The hashes of an assembly's source files, with the packages it refers to. They are the same for ./play and ./test, which share the
    /// content. They come from the PDB, since the files on disk may be newer than the assembly.
    /// </summary>
    public static string SourcesOf(Assembly code)
    {
        using var module = new PEReader(File.OpenRead(code.Location));
        if (!module.TryOpenAssociatedPortablePdb(code.Location, static file => File.Exists(file) ? File.OpenRead(file) : null,
            out MetadataReaderProvider? symbols, out _))
            return code.ManifestModule.ModuleVersionId.ToString();
        using (symbols)
        {
            MetadataReader reader = symbols!.GetMetadataReader();
            // Leave out AssemblyInfo: it differs between ./play and ./test, so each would rebuild the content that the other has built.
            IEnumerable<string> sources = reader.Documents.Select(reader.GetDocument)
                .Where(source => !reader.GetString(source.Name).EndsWith(".AssemblyInfo.cs", StringComparison.Ordinal))
                .Select(source => Convert.ToHexString(reader.GetBlobBytes(source.Hash)));
            IEnumerable<string> packages = code.GetReferencedAssemblies().Select(static used => used.FullName);
            return string.Join('\n', sources.Concat(packages).Order(StringComparer.Ordinal));
        }
    }

    /// <summary>Runs the step if needed, and returns whether it did.</summary>
    public bool RunIfChanged(string contentFolder, string targetFolder, string stampFolder)
    {
        string stampFile = Path.Combine(stampFolder, Name + ".stamp");
        string stamp = Stamp(contentFolder);
        if (File.Exists(stampFile) && File.ReadAllText(stampFile) == stamp + CountMade())
            return false;
        File.Delete(stampFile);
        Run();
        File.WriteAllText(stampFile, stamp + CountMade());
        return true;

        string CountMade() => $" {FilesOf(targetFolder, Made).Count()}";
    }

    private string Stamp(string contentFolder)
    {
        var text = new StringBuilder().Append(tool).Append(Version);
        foreach (string file in FilesOf(contentFolder, Sources))
            text.Append(file).Append(new FileInfo(file).Length).Append(File.GetLastWriteTimeUtc(file).Ticks);
        return Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(text.ToString())));
    }

    private static IEnumerable<string> FilesOf(string folder, string[] names)
    {
        foreach (string path in names.Select(name => Path.Combine(folder, name)))
            if (File.Exists(path))
                yield return path;
            else if (Directory.Exists(path))
                foreach (string file in Directory.EnumerateFiles(path, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
                    yield return file;
    }
}
