using System.Text;

namespace Merrowdale;

/// <summary>
/// Says what the program has to say, as long as somebody takes it: a closed terminal or a full disk behind it ends no game.
/// </summary>
internal sealed class PatientWriter(TextWriter inner) : TextWriter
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
            // Nobody listens.
        }
    }
}
