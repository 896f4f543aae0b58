using Lantern;
using Merrowdale.Checks;
using Tolvane;

namespace Merrowdale.Tests.Checks;

public class ContentCheckTests
{
    [Fact]
    public void Templates_animations_and_texts_are_without_faults()
    {
        GameContent.Open(GameContent.FindFolder());
        LogicModule.Use(System.Reflection.Assembly.Load("LogicProject"));
        Assert.Empty(Templates.CheckAll().Concat(AnimatorController.CheckAll(GameContent.AnimationFolder)).Concat(TextCheck.Run()).Select(f => f.Message));
    }
}
