namespace Tolvane.Merrowdale.View;

public static class StoreItemInfoFestivalExt
{
    /// <summary>Shows the gardener who comes with the offer. Goods for the festival are presented by Cobnut.</summary>
    public static void OnInitialize(BaseGame game, BaseGameView gameView, StoreItemInfoFestival info)
    {
        LootChest[] goods = info.Offer?.buy ?? [];
        string? unit = Array.Find(goods, static b => b.specType == SpecType.BattlePassStaff)?.dropType
            ?? (Array.Exists(goods, static b => b.specType == SpecType.Skin || SpecTypeExt.IsFestivalResource(b.specType))
                ? Festival.FestivalBear.Cobnut
                : null);
        info.specialUnitInfo?.GameObject.SetActive(unit != null);
        if (unit != null)
            info.specialUnitInfo?.Initialize(game, gameView, unit);
    }
}
