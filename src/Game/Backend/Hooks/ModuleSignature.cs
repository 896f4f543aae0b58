using System.Security.Cryptography;

namespace Tolvane;

/// <summary>A logic module that was fetched runs with the rights of the game, so it has to prove who made it.</summary>
internal static class ModuleSignature
{
    /// <summary>Whether a module comes from the owner of the key. A build without a key takes no modules from outside.</summary>
    internal static bool Fits(byte[] module, byte[] signature, string? publicKeyPem)
    {
        if (publicKeyPem == null)
            return false;
        using var key = ECDsa.Create();
        key.ImportFromPem(publicKeyPem);
        return key.VerifyData(module, signature, HashAlgorithmName.SHA256, DSASignatureFormat.Rfc3279DerSequence);
    }
}
