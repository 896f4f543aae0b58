using Lantern;
using Merrowdale.Checks;
using Tolvane;

namespace Merrowdale.Tests.Checks;

public class ContentCheckTests
{
    [Fact]
    public void Templates_animations_texts_and_tables_are_without_faults()
    {
        GameContent.Open(GameContent.FindFolder());
        PlayedGame.OpenRules();
        Assert.Empty(Templates.CheckAll().Concat(AnimatorController.CheckAll(GameContent.AnimationFolder)).Concat(TextCheck.Run()).Concat(TableCheck.Run()).Select(f => f.Message));
    }
}
