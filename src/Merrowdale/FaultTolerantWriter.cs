using System.Text;

namespace Merrowdale;

/// <summary>Ignores write errors, so that a closed terminal or a full disk doesn't end the game.</summary>
internal sealed class FaultTolerantWriter(TextWriter inner) : TextWriter
{
    public override Encoding Encoding => inner.Encoding;

    public override void Write(char value) => Write(value.ToString());

    public override void Write(string? value)
    {
        try
        {
            inner.Write(value);
        }
        catch (IOException)
        {
            // The output can't be written.
        }
    }
}
