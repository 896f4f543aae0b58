namespace Tolvane.Merrowdale.Template;

/// <summary>A code that gives rewards, once for each player.</summary>
public class PromoCodeDef
{
    public string promoCode = "";
    public LootChest[] rewards = [];

    public static PromoCodeDef Create(string promoCode, LootChest[] rewards) => new() { promoCode = promoCode, rewards = rewards };

    public static PromoCodeDef? GetByPromoCode(string? promoCode) => LoadedData.Find<PromoCodeDefModel>()?.GetByPromoCode(promoCode);
}
