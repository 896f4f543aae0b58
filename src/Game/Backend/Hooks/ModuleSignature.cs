using System.Security.Cryptography;

namespace Tolvane;

/// <summary>A logic module that was fetched runs with the rights of the game, so it has to prove who made it.</summary>
public static class ModuleSignature
{
    /// <summary>The signature lies beside the module, under its name with this ending.</summary>
    public const string Ending = ".sig";

    /// <summary>The key that this build trusts. A build without one takes no modules from outside. Set before the game starts.</summary>
    public static Func<string?> PublicKey { get; set; } = static () => BuildInfo.Read("module_key");

    public static bool Fits(byte[] module, byte[] signature, string publicKeyPem)
    {
        using var key = ECDsa.Create();
        key.ImportFromPem(publicKeyPem);
        return key.VerifyData(module, signature, HashAlgorithmName.SHA256, DSASignatureFormat.Rfc3279DerSequence);
    }

    public static byte[] Sign(byte[] module, string privateKeyPem)
    {
        using var key = ECDsa.Create();
        key.ImportFromPem(privateKeyPem);
        return key.SignData(module, HashAlgorithmName.SHA256, DSASignatureFormat.Rfc3279DerSequence);
    }
}
