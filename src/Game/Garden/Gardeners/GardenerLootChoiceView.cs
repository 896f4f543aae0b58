/*
 * Shows the first Choose_Gardener reward of a choice in unitInfo and ignores later ones; if there
 * is none, or no rewards at all, unitInfo isn't initialized.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>One of the gardeners to choose from.</summary>
public class GardenerLootChoiceView : LootChoiceView
{
    public UIUnitInfo? unitInfo;

    public override void OnInitialize()
    {
        foreach (LootChest reward in LootChoice!.rewards ?? [])
            if (reward.specType == SpecType.Choose_Gardener)
            {
                unitInfo?.Initialize(Game!, GameView!, reward.dropType!);
                return;
            }
    }

    public override void OnUnload() => unitInfo?.Unload();
}
