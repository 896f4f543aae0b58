/*
 * Runs the same names through the client's check and the backend's, which must agree, or a player
 * could type a name that is refused after sending. The second test checks the form in which the
 * client writes a name before the backend sees it.
 */
using Merrowdale.LocalBackend.Functions;
using Tolvane.Merrowdale.View;

namespace Merrowdale.Tests.Settings;

public sealed class PlayerNameTests
{
    /// <summary>
    /// One Chinese, Japanese or Korean character is enough, while Latin letters need three, also in
    /// their wide form. The client gets the name with its outer spaces and the backend without
    /// them, so Fits must ignore them itself. The last two rows lie on both sides of the greatest
    /// length.
    /// </summary>
    [Theory]
    [InlineData("小明", true)]
    [InlineData("明", true)]
    [InlineData("はな", true)]
    [InlineData("ミ", true)]
    [InlineData("々木", true)]
    [InlineData("민준", true)]
    [InlineData("솔", true)]
    [InlineData("﨑", true)]
    [InlineData(" 明　", true)]
    [InlineData("Mo明", true)]
    [InlineData("阿依古丽·买买提", true)]
    [InlineData("マリア・クララ", true)]
    [InlineData("Zoe", true)]
    [InlineData(" Zo ", false)]
    [InlineData("Ю", false)]
    [InlineData("ＡＢ", false)]
    [InlineData("ＡＢＣ", true)]
    [InlineData("   ", false)]
    [InlineData("", false)]
    [InlineData("明!", false)]
    [InlineData("明明明明明明明明明明明明明明明明明明明明明明明明明明明明明明明明", true)]
    [InlineData("明明明明明明明明明明明明明明明明明明明明明明明明明明明明明明明明明", false)]
    public void The_client_and_the_backend_accept_the_same_names(string name, bool isAccepted) =>
        Assert.Equal((isAccepted, isAccepted), (PlayerName.Fits(name), AuxFunctions.IsName(name.Trim())));

    /// <summary>
    /// Spaces at the ends are dropped and don't count towards the length: "Zo" with a wide space is
    /// still too short.
    /// </summary>
    [Theory]
    [InlineData("山田\u3000太郎", "山田 太郎", true)]
    [InlineData("\u3000 山田\u3000太郎 \u3000", "山田 太郎", true)]
    [InlineData("Zo\u3000", "Zo", false)]
    [InlineData("\u3000\u3000\u3000", "", false)]
    public void Wide_spaces_become_ordinary_ones_which_every_backend_accepts(string typed, string sent, bool isAccepted)
    {
        Assert.Equal(sent, PlayerName.Written(typed));
        Assert.Equal(isAccepted, AuxFunctions.IsName(PlayerName.Written(typed)));
    }
}
