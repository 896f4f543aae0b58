using Tolvane.Tables;

namespace Merrowdale.Tests.Kernel;

public class TableTests
{
    /// <summary>The last row has the error; the rows before it are valid.</summary>
    [Theory]
    [InlineData("a,1,1.5\nb,1,1,5", "table.csv:3: there are 4 cells for 3 columns")]
    [InlineData("a,1,8s", "table.csv:2: number: \"8s\" is not a number")]
    [InlineData("a,1,\"0,25\"", "table.csv:2: number: \"0,25\" is not a number")]
    [InlineData("\"two\nlines\",,\n\nb,1.5,2", "table.csv:5: count: \"1.5\" is not a whole number")]
    [InlineData("\"a, \"\"b\"\"\",1,2\nb", "table.csv:3: there is no \"count\"")]
    public void A_fault_is_told_with_its_file_line_and_column(string rows, string fault)
    {
        var said = Assert.Throws<TableException>(() => Csv.ReadTable("table.csv", "name,count,number\n" + rows)
            .ForEach(static row => _ = row.Int("count") + row.Number("number")));
        Assert.StartsWith(fault, said.Message, StringComparison.Ordinal);
    }
}
