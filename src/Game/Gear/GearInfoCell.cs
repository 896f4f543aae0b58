using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>A piece of gear, with a mark when one of the bears wears it.</summary>
public class GearInfoCell : Component, IUnloadable
{
    public GameObject? equippedPanel;
    public UIGearInfo? gearInfo;

    public long GearId { get; private set; }

    public void Initialize(GardenGame game, GardenGameView? gameView, long gearId)
    {
        GearId = gearId;
        gearInfo?.Initialize(game, gameView, gearId);
        equippedPanel?.SetActive(game.IsGearEquipped(gearId));
    }

    public void Refresh(GardenGame game, GardenGameView? gameView, long gearId) => Initialize(game, gameView, gearId);

    public void Unload()
    {
        gearInfo?.Unload();
        GearId = 0;
    }
}
