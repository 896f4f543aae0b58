/*
 * Shows the loot box through a hook that runs once at initialization and again on each live
 * update. Unloading releases the nested chest and tag widgets, which hold their own content.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows the loot box of the day.</summary>
public class UIChallengeInfoGacha : UIChallengeInfoLive
{
    public UIChestInfo? lootboxInfo;
    public UIHouseDecorInfoTag? tagInfo;
    public Label? itemCountText, timerText;
    public GameObject? availablePanel, timerPanel;
    public UIButton? infoButton, openButton;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload()
    {
        lootboxInfo?.Unload();
        tagInfo?.Unload();
    }

    protected override void OnUpdateFourFPS() => this.Hook().Call(Game, GameView, this);
}
