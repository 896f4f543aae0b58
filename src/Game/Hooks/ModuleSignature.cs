using System.Security.Cryptography;

namespace Tolvane;

/// <summary>
/// Signs logic modules and verifies them. A downloaded module runs with the rights of the game, so it needs a valid signature.
/// </summary>
public static class ModuleSignature
{
    /// <summary>Extension of the signature file, which lies beside the module.</summary>
    public const string Ending = ".sig";

    /// <summary>
    /// Returns the public key that this build trusts. Without one the build accepts no downloaded modules. Tests set a key of their own.
    /// </summary>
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
