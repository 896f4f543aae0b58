namespace Tolvane.Merrowdale.View;

public static class StoreItemInfoFestivalExt
{
    /// <summary>Who comes with the parcel; what is for the festival is held up by the bear who gathers for it.</summary>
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
