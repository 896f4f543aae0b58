using Lantern;
using Tolvane.UI;

namespace Merrowdale.Tests.UI;

public sealed class ButtonTests : IDisposable
{
    public ButtonTests() => ComponentTypes.Add(typeof(UIButton).Assembly);

    public void Dispose() => Scenes.Clear();

    /// <summary>
    /// A disabled button is gray. Once it is enabled and its parent is active again, it must be gray only if a rule says so.
    /// </summary>
    [Fact]
    public void A_button_that_is_enabled_again_is_gray_only_if_a_rule_made_it_gray()
    {
        GameObject mode = GameObject.Instantiate(Templates.Parse("""
            Mode rect
              + CanvasGroup
              Button
                + Image
                + UIButton
                + SelectableTransition transition=MaterialSwap transitionMaterial={targetGraphics=(@)}
            """));
        UIButton button = mode.GetComponentInChildren<UIButton>()!;
        Image look = button.GetComponent<Image>()!;
        foreach (bool isGray in (bool[])[true, false])
        {
            button.IsGray = isGray;
            button.buttonState = ButtonState.Disabled;
            Assert.Equal(Effect.Grayscale, look.Effect);
            button.buttonState = ButtonState.Normal;
            mode.SetActive(false);
            mode.SetActive(true);
            FrameLoop.Run(0.1f);
            Assert.Equal(isGray ? Effect.Grayscale : Effect.None, look.Effect);
        }
    }
}
