using Tolvane.Merrowdale.Core;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Shows a floor's gardener with their perks, and a button to choose another one. It has no price while offers wait that the player has
/// paid for.
/// </summary>
public class GardenerCard : UIOverlay
{
    private const string Offer = "GardenerReroll";

    public UIUnitInfo? unitInfo;
    public Lantern.Label? placeText;
    public UICostButton? changeButton;

    internal static void Open(GardenGame game, GardenGameView gameView, string floorId) => Panel.Open<GardenerCard>("garden/bear", card =>
    {
        Floor floor = game.floorManager.GetFloor(floorId)!;
        card.unitInfo!.Initialize(game, gameView, floor.staffId!);
        card.placeText!.Text = new StringParamLoc("Gardener/WorksOn", FloorNames.Of(floorId));
        if (floor.staffChoice != null)
        {
            card.changeButton!.Initialize(game, gameView, cost: null);
            card.changeButton.onClick = () => card.Show(game, gameView, floorId);
            return;
        }
        card.changeButton!.Initialize(game, gameView, TeaBreak.Price(Offer), Floors.GardenerOffers.NewFacesGems(game));
        card.changeButton.onClick = () =>
            GardenerLootChoiceSelectViewExt.AskNewFaces(game, () => card.Change(game, gameView, floorId));
    });

    public override void OnUnload() => unitInfo?.Unload();

    /// <summary>Pays for new offers and shows them. The present gardener stays until the player chooses another one.</summary>
    private void Change(GardenGame game, GardenGameView gameView,
        string floorId) => Floors.GardenerOffers.PayNewFaces(GameModes.instance!.gardenGameAI.context, floorId, isPaid =>
    {
        if (!isPaid)
            return;
        game.SetFloorStaffChoices(floorId, Floors.GardenerOffers.Draw(game, floorId, []));
        Show(game, gameView, floorId);
    });

    private void Show(GardenGame game, GardenGameView gameView, string floorId)
    {
        RequestClose();
        GardenerLootChoiceSelectViewExt.Open(game, gameView, floorId);
    }
}
