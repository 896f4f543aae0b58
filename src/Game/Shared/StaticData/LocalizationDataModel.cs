using System.Text;

namespace Tolvane.StaticData;

/// <summary>The texts of the game in all languages, as a table in CSV format. Loading it replaces all current texts.</summary>
public class LocalizationDataModel : StaticDataModel<string>
{
    /// <summary>Replaces the game's texts. If the table can't be read, the texts stay as they are.</summary>
    public override void Load_Setup()
    {
        if (data != null && TermTable.Import(data) is { } fault)
            TolDebug.LogError("[LocalizationDataModel] Error importing CSV: " + fault);
        base.Load_Setup();
    }

    public override void Reset() => loadState = StaticDataLoadState.Initial;

    public override void SetValue(object? value) { }

    public override byte[] ToExportFormat() => Encoding.UTF8.GetBytes(data ?? "");

    protected override void Load_Deserialize_Impl(byte[] bytes)
    {
        string table = Encoding.UTF8.GetString(bytes);
        if (TermTable.FaultIn(table) is { } fault)
            throw new FormatException(fault);
        data = table;
        loadState = StaticDataLoadState.LoadDeserialized;
    }
}
