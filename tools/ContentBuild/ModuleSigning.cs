using System.Security.Cryptography;
using Tolvane;

namespace Merrowdale.ContentBuild;

/// <summary>
/// Signs a logic module, so that games that contain the public key run it. The private key must stay outside the repository; the public one
/// belongs in it. Module and signature go to a folder of their own, where no build overwrites them.
/// </summary>
internal static class ModuleSigning
{
    internal static void Run(string repo, string module, string keyFile)
    {
        if (!Path.GetRelativePath(repo, Path.GetFullPath(keyFile)).StartsWith("..", StringComparison.Ordinal))
            throw new ContentException($"{keyFile}: the private key must not lie in the repository");
        if (!File.Exists(module))
            throw new ContentException($"{module} does not exist: build it first");
        string publicFile = Path.Combine(repo, "content", "BuildInfo", "module_key.pem"),
            publicName = Path.GetRelativePath(repo, publicFile);
        if (!File.Exists(keyFile))
        {
            if (File.Exists(publicFile))
                throw new ContentException(
                    $"{keyFile} does not exist. Games know the key of {publicName}, and would take nothing that a new one has signed");
            if (!Directory.Exists(Path.GetDirectoryName(Path.GetFullPath(keyFile))))
                throw new ContentException($"{keyFile}: there is no such folder for the new key");
            MakeKey(keyFile);
        }
        string privateKey = File.ReadAllText(keyFile);
        using var key = ECDsa.Create();
        key.ImportFromPem(privateKey);
        string publicKey = key.ExportSubjectPublicKeyInfoPem() + "\n";
        // Don't write an existing file again: its new modification time would make the next start of the game rebuild the game data.
        if (!File.Exists(publicFile))
            File.WriteAllText(publicFile, publicKey);
        else if (File.ReadAllText(publicFile).ReplaceLineEndings("\n") != publicKey)
            throw new ContentException($"{keyFile} does not belong to {publicName}, and games would not take what it signs");

        string target = Path.Combine(repo, ".build", "module", Path.GetFileName(module));
        Directory.CreateDirectory(Path.GetDirectoryName(target)!);
        byte[] content = File.ReadAllBytes(module);
        // Replace both files at almost the same moment, because a backend may be serving the previous pair.
        File.WriteAllBytes(target + ".new", content);
        File.WriteAllBytes(target + ModuleSignature.Ending + ".new", ModuleSignature.Sign(content, privateKey));
        File.Move(target + ".new", target, overwrite: true);
        File.Move(target + ModuleSignature.Ending + ".new", target + ModuleSignature.Ending, overwrite: true);
        Console.WriteLine($"{Path.GetRelativePath(repo, target)} is signed for games that were built with {publicName}");
    }

    private static void MakeKey(string file)
    {
        using var key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using var writer = new StreamWriter(new FileStream(file, options));
        writer.WriteLine(key.ExportPkcs8PrivateKeyPem());
    }
}
