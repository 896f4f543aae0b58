using Lantern;
using Tolvane;

namespace Merrowdale.Tests.UI;

public sealed class TextFieldTests : IDisposable
{
    public TextFieldTests() => GameContent.Open(GameContent.FindFolder());

    public void Dispose() => Scenes.Clear();

    /// <summary>What is kept is what is seen: no half signs, nothing that the font lacks, and lines from left to right alone.</summary>
    [Theory]
    [InlineData("Zoë & 小熊", "Zoë & 小熊")]
    [InlineData("Bear \U0001F43B!", "Bear !")]
    [InlineData("1234567890\U0001F43B", "1234567890")]
    [InlineData("שלום Bear", " Bear")]
    [InlineData("123456789012345", "123456789012")]
    public void Only_what_can_be_seen_is_written(string typed, string kept)
    {
        TextField field = GameObject.Instantiate(Templates.Parse("""
            Name rect
              + TextField label=@Text maxLength=12
              Text size=(400,60)
                + Label style=heading
            """)).GetComponent<TextField>()!;
        field.Text = typed;
        Assert.Equal(kept, field.Text);
    }
}
