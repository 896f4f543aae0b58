namespace Tolvane.Merrowdale.AI;

public static class SettingsGardenAISubControllerExt
{
    /// <summary>
    /// Returns the settings feature. An event's garden has none, but the player can change settings there, too; so it is created when
    /// needed.
    /// </summary>
    internal static SettingsAISubController Of(GardenLogicContext context)
    {
        if (context.Ai.GetAISubController<SettingsAISubController>() is { } own)
            return own;
        var feature = new SettingsAISubController();
        feature.Initialize(context);
        return feature;
    }

    /// <summary>
    /// Asks the backend to change the name. The callback gets null on success, or the localisation key of the reason for a refusal.
    /// </summary>
    public static void NameChange(this SettingsAISubController feature, string newName, Action<string?> doneAction)
    {
        if (MetaManager.instance?.GetSubManager<PlayerAuxSubManager>() is not { } backend || !View.PlayerName.Fits(newName))
        {
            doneAction("Settings/NameBad");
            return;
        }
        backend.ServerGeneric("setName", _ =>
        {
            feature.Garden.Game.ModelEventNameChanged.Invoke(EventDataPool.instance.GetModelEventNameChangedData(View.PlayerName.Current));
            doneAction(null);
        }, error =>
        {
            if (!error.Contains("ERR_NAME"))
                return false;
            doneAction(error.Contains("ERR_NAME_CREDITS") ? "Settings/NoNameCredits" : "Settings/NameBad");
            return true;
        }, false, new KeyValuePair<string, object?>("name", newName));
    }
}
