namespace Tolvane.Merrowdale.View;

public static class StoreItemInfoFestivalExt
{
    /// <summary>Shows a bear beside the offer: a gardener who is part of the offer or, for festival goods, the festival's bear.</summary>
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
