/*
 * Reads the term table as plain UTF-8 text and imports it into TermTable during setup.
 */
using System.Text;
using Lantern;

namespace Tolvane;

/// <summary>The term table, as comma-separated text.</summary>
public class LocalizationDataModel : StaticDataModel<string>
{
    public override void Load_Setup()
    {
        // A faulty import is only logged: the state still becomes LoadSetupDone, so LoadFolder
        // goes on.
        if (data != null && TermTable.Import(data) is { } fault)
            Log.Error("[LocalizationDataModel] Error importing CSV: " + fault);
        base.Load_Setup();
    }

    public override void Reset() => loadState = StaticDataLoadState.Initial;

    protected override void Load_Deserialize_Impl(byte[] bytes)
    {
        data = Encoding.UTF8.GetString(bytes);
        loadState = StaticDataLoadState.LoadDeserialized;
    }
}
