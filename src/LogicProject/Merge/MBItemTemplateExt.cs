namespace Tolvane.Merrowdale.Template;

public static class MBItemTemplateExt
{
    private const int PartOfOrderValue = 5;

    /// <summary>Coins for selling the item: always fewer than an order pays for it.</summary>
    public static int GetSellValue(this MBItemTemplate template) => Math.Max(1, template.orderValue / PartOfOrderValue);
}
