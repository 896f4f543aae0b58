/*
 * Feeds text fields with text, clicks, keys and input method drafts and checks what they keep.
 * Make builds a field from a small template, and Do posts events and runs one frame, so a test
 * decides which events share a frame. The tests of input methods send Draft events for a
 * composition in progress and Text events for finished text. Scenes are static and are cleared
 * after each test.
 */
using System.Numerics;
using Lantern;
using Tolvane;

namespace Merrowdale.Tests.UI;

public sealed class TextFieldTests : IDisposable
{
    public TextFieldTests() => GameContent.Open(GameContent.FindFolder());

    public void Dispose() => Scenes.Clear();

    /// <summary>
    /// The field leaves out characters that the font lacks and those of right-to-left scripts, and cuts off text that is too long.
    /// </summary>
    [Theory]
    [InlineData("Zoë & 小熊", "Zoë & 小熊")]
    [InlineData("ㅋ 쿸 ㄋㄧˇ", "ㅋ 쿸 ㄋㄧˇ")]
    [InlineData("王璐 山﨑 沄 ·・", "王璐 山﨑 沄 ·・")]
    [InlineData("山田\u3000太郎", "山田\u3000太郎")]
    [InlineData("Bear \U0001F43B!", "Bear !")]
    [InlineData("1234567890\U0001F43B", "1234567890")]
    [InlineData("שלום Bear", " Bear")]
    [InlineData("123456789012345", "123456789012")]
    public void A_text_field_leaves_out_characters_that_cannot_be_shown(string typed, string kept)
    {
        TextField field = Make();
        // The filter works on assignment too, not only on typing. The limit of 12 comes from the
        // template in Make: of 15 digits, the first 12 stay.
        field.Text = typed;
        Assert.Equal(kept, field.Text);
    }

    [Fact]
    public void A_click_places_the_cursor_a_double_click_selects_all_and_Enter_ends_the_input()
    {
        // Pointer events carry screen positions, so the click below needs a screen size, a canvas
        // and a camera to convert a place in the field.
        Camera.ScreenSize = new Vector2Int(1080, 1920);
        Pointer.Start();
        TextField field = Make();
        Canvas canvas = new GameObject("Canvas", isRect: true).AddComponent<Canvas>();
        canvas.Camera = new GameObject("Camera").AddComponent<Camera>();
        field.Transform.SetParent(canvas.Transform, keepWorldPosition: false);
        field.Text = "Bear";
        for (int frame = 0; frame < 5; frame++)
            Do();

        // One unit to the right of the border between "Be" and "ar", so the cursor lands at index
        // 2 and the "l" goes in there.
        Click(field.label!.XBefore(2) + 1);
        Write("l");
        Do(new InputEvent(InputKind.Key, default, Key: Key.Enter));
        Write("o");
        Assert.Equal("Beloar", field.Text);
        Click(0);
        Write("Bo");
        Assert.Equal("Bo", field.Text);

        static void Write(string letters) => Do(new InputEvent(InputKind.Text, default, Text: letters));

        // Takes x in the field's own coordinates. Press and release are sent in separate frames.
        void Click(float x)
        {
            Vector2 place = canvas.Camera!.WorldToScreen(field.Transform.TransformPoint(new Vector3(x, 0, 0)));
            Do(new InputEvent(InputKind.Down, place));
            Do(new InputEvent(InputKind.Up, place));
        }
    }

    /// <summary>
    /// Input methods end a composition in different ways: with the text alone, or with an empty composition before or after it. In the test
    /// cases, "=" marks the text, and "_" is an empty composition.
    /// </summary>
    [Theory]
    [InlineData("ㅎ 한 =한 ㄱ 글", "한글")]
    [InlineData("ㅎ 한 _ =한 ㄱ 글", "한글")]
    [InlineData("ㅎ 한 =한 _ ㄱ 글", "한글")]
    [InlineData("くま 熊 _", "")]
    [InlineData("_", "Bear")]
    public void The_composition_of_an_input_method_counts_until_it_is_replaced(string sent, string written)
    {
        TextField field = Make();
        field.Text = "Bear";
        field.Begin();
        // With "Bear" selected, the first draft replaces it. That is why a withdrawn draft leaves
        // nothing in the fourth case, while an empty draft alone leaves "Bear" in the last.
        Do(new InputEvent(InputKind.Key, default, Key: Key.SelectAll));
        // For example, "=한" becomes a Text event with "한", "한" a Draft, and "_" a Draft with empty
        // text.
        foreach (string part in sent.Split(' '))
            Do(part[0] == '=' ? new InputEvent(InputKind.Text, default, Text: part[1..])
                : new InputEvent(InputKind.Draft, default, Text: part.Trim('_')));
        // A last draft that was never confirmed counts as well: "글" is part of the expected "한글".
        Assert.Equal(written, field.Text);
        field.End();
        // An empty draft that arrives after the end of the input must not take away what was
        // written.
        Do(new InputEvent(InputKind.Draft, default, Text: ""));
        Assert.Equal(written, field.Text);
    }

    [Fact]
    public void Keys_belong_to_the_input_method_until_its_draft_has_ended()
    {
        TextField field = Make();
        field.Begin();
        int confirmed = 0;
        field.onSubmit.AddListener(() => confirmed++);
        Do(new InputEvent(InputKind.Draft, default, Text: "熊"));
        // While the draft lasts, Enter must not submit the field and Backspace must not delete
        // anything from it.
        Do(new InputEvent(InputKind.Key, default, Key: Key.Enter), new InputEvent(InputKind.Key, default, Key: Key.Backspace));
        // The Escape comes in the same frame in which the draft ends, so it still belongs to the
        // input method and the game must not see it.
        Do(new InputEvent(InputKind.Draft, default, Text: ""), new InputEvent(InputKind.Text, default, Text: "熊"),
            new InputEvent(InputKind.Key, default, Key: Key.Escape));
        Assert.Equal(("熊", 0, false), (field.Text, confirmed, InputState.WasPressed(Key.Escape)));
        // One frame later the same kinds of keys do reach the field and the game.
        Do(new InputEvent(InputKind.Key, default, Key: Key.Enter), new InputEvent(InputKind.Key, default, Key: Key.Escape));
        Assert.Equal((1, true), (confirmed, InputState.WasPressed(Key.Escape)));
    }

    /// <summary>
    /// All events given are posted before the frame begins, so they arrive together. Without
    /// events, a frame just passes.
    /// </summary>
    private static void Do(params InputEvent[] events)
    {
        foreach (InputEvent e in events)
            InputState.Post(e);
        InputState.BeginFrame();
        FrameLoop.Run(0.1f);
    }

    private static TextField Make() => GameObject.Instantiate(Templates.Parse("""
        Name size=(500,100)
          + TextField label=@Text maxLength=12
          + Fill
          Text size=(400,60)
            + Label style=heading hitTarget=false
        """)).GetComponent<TextField>()!;
}
