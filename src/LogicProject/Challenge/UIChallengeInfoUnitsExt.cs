/*
 * Shows the units tagged in the house template, emptying the pool first so that nothing appears
 * twice; without a template it stays empty.
 */
namespace Tolvane.Merrowdale.View;

public static class UIChallengeInfoUnitsExt
{
    public static void OnInitialize(HouseGame game, HouseGameView gameView, UIChallengeInfoUnits info)
    {
        info.unitPool!.ReleaseAll();
        foreach (string id in info.GetHouseTemplate()?.tagUnitIds ?? [])
            info.unitPool.Get<UIUnitInfo>()?.Initialize(game, gameView, id);
    }
}
