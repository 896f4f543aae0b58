/*
 * Shows either the gear or an empty slot, depending on what the neighbour wears there.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows the gear that a neighbour wears in one slot.</summary>
public class NeighborGearSlotView : Component, IUnloadable
{
    public GearSlot gearSlot;
    public GameObject? unequippedPanel, equippedPanel;
    public UIGearInfo? gearInfo;

    public void Initialize(GardenGame game, GardenGameView? gameView, NeighborAvatar? avatar)
    {
        // Without an avatar, the panels stay as they were.
        if (avatar == null)
            return;
        GearTemplate? worn = GearTemplate.GetById(avatar.GetGearBySlot(game, gearSlot)?.templateId);
        // The two conditions are opposites, so one panel is switched on and the other off.
        unequippedPanel?.SetActive(worn == null);
        equippedPanel?.SetActive(worn != null);
        if (worn != null)
            gearInfo?.Initialize(game, gameView, worn.templateId);
    }

    public void Unload() => gearInfo?.Unload();
}
