/*
 * Checks how StringParamLoc builds a sentence from a term and its arguments. In the imported
 * table, `{0:cup|cups}` chooses a form by the first argument and `{1:lower}` inserts the second in
 * lower case. The tests switch the global TermTable.CurrentLanguage, which Dispose sets back.
 */
using Tolvane;

namespace Merrowdale.Tests.Kernel;

public sealed class TextFormatTests : IDisposable
{
    private readonly string before = TermTable.CurrentLanguage;

    public TextFormatTests() => TermTable.Import("""
        Key,Type,Desc,English (United States),French,Russian,Japanese
        Tea,Text,,{0} {0:cup|cups} of {1:lower},{0} {0:tasse|tasses},{0} {0:чашка|чашки|чашек},{0}杯
        Crop/Mint,Text,,Peppermint,Menthe,Мята,ミント
        """);

    public void Dispose() => TermTable.CurrentLanguage = before;

    /// <summary>
    /// French uses the singular for 0 as well, Russian uses the form of 1 again for 21 but not for
    /// 11, and Japanese has a single form.
    /// </summary>
    [Theory]
    [InlineData("English (United States)", "0 cups", "1 cup", "2 cups", "11 cups", "21 cups")]
    [InlineData("French", "0 tasse", "1 tasse", "2 tasses", "11 tasses", "21 tasses")]
    [InlineData("Russian", "0 чашек", "1 чашка", "2 чашки", "11 чашек", "21 чашка")]
    [InlineData("Japanese", "0杯", "1杯", "2杯", "11杯", "21杯")]
    public void Plural_forms_fit_the_number(string language, params string[] said)
    {
        TermTable.CurrentLanguage = language;
        Assert.Equal(said, new[]
        {
            0, 1, 2, 11, 21
        }.Select(static n => new StringParamLoc("Tea", n, "Crop/Mint").ToString().Split(" of ")[0]));
    }

    [Fact]
    public void Abbreviated_amounts_and_translated_names_are_inserted_correctly_into_a_sentence()
    {
        TermTable.CurrentLanguage = "English (United States)";
        Assert.Equal("1.234M cups of peppermint", new StringParamLoc("Tea", new IdleNum(1.2345, 2), "Crop/Mint").ToString());
        TermTable.CurrentLanguage = "Russian";
        Assert.Equal("1.5 чашки", new StringParamLoc("Tea", 1.5f, "Crop/Mint").ToString());
        // The decimal sign follows the device's locale, not the language of the text. The locale
        // is set back before the assertion, so a failed comparison doesn't leave it changed.
        DeviceLocale.Follow("ru-RU");
        string withComma = new StringParamLoc("Tea", 1.5f, "Crop/Mint").ToString();
        DeviceLocale.Follow("en-US");
        Assert.Equal("1,5 чашки", withComma);
    }
}
