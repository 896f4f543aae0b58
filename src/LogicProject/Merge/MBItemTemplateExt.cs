namespace Tolvane.Merrowdale.Template;

public static class MBItemTemplateExt
{
    private const int PartOfOrderValue = 5;

    /// <summary>Selling makes room and pays a little, always less than an order does.</summary>
    public static int GetSellValue(this MBItemTemplate template) => Math.Max(1, template.orderValue / PartOfOrderValue);
}
