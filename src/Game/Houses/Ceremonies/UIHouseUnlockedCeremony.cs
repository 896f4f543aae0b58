/*
 * Holds the widgets for announcing new rooms, and unloads both unit displays and the pooled names
 * before the base class unloads.
 */
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel that announces newly opened rooms.</summary>
public class UIHouseUnlockedCeremony : UIOverlay
{
    public UIUnitInfo? unitInfo0, unitInfo1;
    public UIObjectPool? unlockedNamePool;

    public override void OnUnload()
    {
        unitInfo0?.Unload();
        unitInfo1?.Unload();
        unlockedNamePool?.ReleaseAll();
        base.OnUnload();
    }
}
