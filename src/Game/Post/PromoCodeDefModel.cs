/*
 * Finds promo code definitions by their text in a dictionary that is built on the first lookup and
 * then kept. The export check rejects empty codes, duplicates and codes without rewards.
 */
namespace Tolvane.StaticData;

public class PromoCodeDefModel : ListDataModel<PromoCodeDef>
{
    private Dictionary<string, PromoCodeDef>? dataByPromoCode;

    /// <summary>
    /// A null code returns null without building the dictionary; an unknown code returns null, too.
    /// </summary>
    public PromoCodeDef? GetByPromoCode(string? promoCode) =>
        promoCode == null ? null : (dataByPromoCode ??= IndexBy(static d => d.promoCode)).GetValueOrDefault(promoCode);

    public override void ExporterVerify()
    {
        var codes = new HashSet<string>();
        foreach (PromoCodeDef def in All)
        {
            if (string.IsNullOrEmpty(def.promoCode))
                throw new InvalidDataException("[PromoCodeDefModel.ExporterVerify] promoCode is null or empty");
            // Add returns false if the set already contains the code.
            if (!codes.Add(def.promoCode))
                throw new InvalidDataException("[PromoCodeDefModel.ExporterVerify] Duplicate promoCode: " + def.promoCode);
            if (def.rewards is not { Length: > 0 })
                throw new InvalidDataException("[PromoCodeDefModel.ExporterVerify] rewards is null or empty: " + def.promoCode);
        }
    }
}
