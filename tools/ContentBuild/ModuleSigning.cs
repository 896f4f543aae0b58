using System.Security.Cryptography;
using Tolvane;

namespace Merrowdale.ContentBuild;

/// <summary>
/// Signs a logic module, so that games which know the public half of the key run it. The private half never lies in the repository;
/// the public one belongs there.
/// </summary>
internal static class ModuleSigning
{
    internal static void Run(string repo, string module, string keyFile)
    {
        if (!Path.GetRelativePath(repo, Path.GetFullPath(keyFile)).StartsWith("..", StringComparison.Ordinal))
            throw new ContentException($"{keyFile}: the private key must not lie in the repository");
        if (!File.Exists(keyFile))
            MakeKey(keyFile);
        string privateKey = File.ReadAllText(keyFile), publicFile = Path.Combine(repo, "content", "BuildInfo", "module_key.pem");
        using var key = ECDsa.Create();
        key.ImportFromPem(privateKey);
        File.WriteAllText(publicFile, key.ExportSubjectPublicKeyInfoPem() + "\n");
        File.WriteAllBytes(module + ModuleSignature.Ending, ModuleSignature.Sign(File.ReadAllBytes(module), privateKey));
        Console.WriteLine($"{module}{ModuleSignature.Ending} is for games that were built with {Path.GetRelativePath(repo, publicFile)}");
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
