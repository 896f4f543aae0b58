/*
 * Shows three rows, each either open or with the number of quests still to finish. Open creates
 * the panel, and Initialize binds the game before it fills the two buttons and the rows. After
 * that, OnUpdateFourFPS keeps the neighbour button and the wardrobe alert current, and Unloading
 * releases both buttons.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The panel for the player's bears: their gear, their clothes, and the neighbours.</summary>
public class BearsPanel : GamePanel<GardenGame, GardenGameView>
{
    /// <summary>
    /// BearsAlerts reads this and the next constant too, so a row and its alert open at the same
    /// quest.
    /// </summary>
    internal const int GearFromQuest = 22;
    internal const int WardrobeFromQuest = 31;

    public UIAnchor? wardrobeAlert;
    /// <summary>
    /// The handler is named by a string, so renaming OpenWardrobe means changing it here as well.
    /// </summary>
    [Calls("OpenWardrobe")] public UIButton? wardrobeButton;
    public BearsRow? gearRow, wardrobeRow, neighborRow;
    public GearHudButton? gear;
    public NeighborHudButton? neighbors;

    internal static void Open(GardenGame game, GardenGameView gameView) =>
        Panel.Open<BearsPanel>("wardrobe/bears", panel => panel.Initialize(game, gameView));

    private void Initialize(GardenGame game, GardenGameView gameView)
    {
        Bind(game, gameView);
        HeadsUpDisplaySubView hud = gameView.GetSubView<HeadsUpDisplaySubView>()!;
        gear!.Initialize(game, gameView, hud);
        neighbors!.Initialize(game, gameView, hud);
        gearRow!.Show("Gear/Title", "Bears/Gear", Closed(HudGate.IsReached(game, GearFromQuest), GearFromQuest));
        wardrobeRow!.Show("Outfit/Title", "Bears/Wardrobe", Closed(HudGate.IsReached(game, WardrobeFromQuest), WardrobeFromQuest));
        neighborRow!.Show("Neighbor/Title", "Neighbor/Text",
            Closed(NeighborPanels.IsOpen(game), AI.AvatarGardenAISubControllerExt.FromQuest));

        // Null stands for an open row. The text is worked out once, in Initialize, so it doesn't
        // count down while the panel is open.
        string? Closed(bool isOpen, int fromQuest) =>
            isOpen ? null : (string)new StringParamLoc("Bears/FromQuest", Income.GardenProgress.QuestsLeft(game, fromQuest));
    }

    private void OpenWardrobe() => OutfitCustomizeViewExt.Open(Game!, GameView!);

    public override void OnUpdateFourFPS()
    {
        base.OnUpdateFourFPS();
        if (Game != null)
        {
            neighbors!.OnUpdateFourFPS(Game, GameView!);
            // Clothes doesn't look at the quest, so it is checked here first; otherwise the alert
            // could show on a closed row.
            wardrobeAlert!.AddOrRemoveChild(HudGate.IsReached(Game, WardrobeFromQuest) && BearsAlerts.Clothes(Game));
        }
    }

    protected override void Unloading()
    {
        gear!.Unload();
        neighbors!.Unload();
    }
}
