namespace Tolvane.Merrowdale.Template;

public static class MBItemTemplateExt
{
    private const int PartOfOrderValue = 5;

    /// <summary>Coins that the player gets for selling the item. Orders usually pay more for it.</summary>
    public static int GetSellValue(this MBItemTemplate template) => Math.Max(1, template.orderValue / PartOfOrderValue);
}
