using Lantern;
using Merrowdale.Checks;
using Tolvane;
using Tolvane.Merrowdale.View;

namespace Merrowdale.Tests.Checks;

public class ContentCheckTests
{
    [Fact]
    public void Templates_animations_texts_and_tables_are_without_faults()
    {
        GameContent.Open(GameContent.FindFolder());
        PlayedGame.OpenRules();
        Assert.Empty(Templates.CheckAll().Concat(AnimatorController.CheckAll(GameContent.AnimationFolder)).Concat(TextCheck.Run())
            .Concat(TableCheck.Run()).Select(f => f.Message));
    }

    /// <summary>
    /// Where a panel shows the player's two bears, it must draw them with a UIAvatarIcon: only this shows them as the player designed them.
    /// </summary>
    [Fact]
    public void All_panels_show_the_players_bears_as_the_player_designed_them()
    {
        GameContent.Open(GameContent.FindFolder());
        PlayedGame.OpenRules();
        RigLook?[] stand = [Assets.Load<RigLook>("you"), Assets.Load<RigLook>("partner")];
        List<RigImage> figures = [];
        foreach (GameObject panel in Templates.All())
            panel.GetComponentsInChildren(figures, includeInactive: true);
        RigImage[] players = [.. figures.Where(figure => stand.Contains(figure.Look))];
        Assert.NotEmpty(players);
        Assert.All(players, static figure => Assert.NotNull(figure.GetComponent<UIAvatarIcon>()));
    }
}
