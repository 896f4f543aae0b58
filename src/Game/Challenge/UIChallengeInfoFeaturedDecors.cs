/*
 * Leaves the choice and display of example decor to a hook, and on unload releases both the single
 * decor and the pooled ones.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows examples of decor that fits the task.</summary>
public class UIChallengeInfoFeaturedDecors : UIChallengeInfo
{
    public GameObject? singleDecorPanel;
    public UIHouseDecorInfo? singleDecorInfo;
    public UIObjectPool? multiDecorPool;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload()
    {
        singleDecorInfo?.Unload();
        multiDecorPool?.ReleaseAll();
    }
}
