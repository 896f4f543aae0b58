/*
 * Reads and checks the player's name, and drives the dialog that changes it and the view that
 * shows it. The view opens the dialog, whose confirm button raises a request event. When the model
 * answers with its name-changed event, the dialog asks to close and the view shows the new name.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The player's name. The backend keeps it, since others may read it.</summary>
internal static class PlayerName
{
    /// <summary>
    /// Empty while any link of the chain is still null, so callers need no null check.
    /// </summary>
    internal static string Current => MetaManager.instance?.GetSubManager<PlayerAuxSubManager>()?.GetDbPlayerAux()?.playerAuxData?.nameManager?.name ?? "";

    /// <summary>
    /// Both limits are inclusive and count the name without outer spaces; a name of spaces alone
    /// counts as length 0.
    /// </summary>
    internal static bool Fits(string name) => name.Trim().Length is >= UINameChangeDialog.NAME_LENGTH_MIN and <= UINameChangeDialog.NAME_LENGTH_MAX;

    internal static void TellFailure(string? problem)
    {
        if (problem != null)
            Panel.Say(problem);
    }
}

/// <summary>
/// Uses PlayerName.Fits to decide whether the name can be confirmed. The same trimming is repeated
/// on confirm, so the text that is sent is the text that was measured.
/// </summary>
public static class UINameChangeDialogExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, UINameChangeDialog dialog)
    {
        dialog.inputField!.maxLength = UINameChangeDialog.NAME_LENGTH_MAX;
        dialog.inputField.Text = PlayerName.Current;
        dialog.inputField.Begin();
        OnInputChanged(game, gameView, dialog, dialog.inputField.Text);
    }

    public static void OnInputChanged(BaseGame game, BaseGameView gameView, UINameChangeDialog dialog, string input)
    {
        bool fits = PlayerName.Fits(input);
        dialog.confirmButton!.buttonState = fits ? ButtonState.Normal : ButtonState.Disabled;
        // The warning gives only the minimum, since maxLength already limits typing; an empty
        // field gets no warning.
        dialog.warningText!.Text = fits || input == "" ? "" : new StringParamLoc("Settings/NameLength", UINameChangeDialog.NAME_LENGTH_MIN);
    }

    public static void OnConfirmButtonClick(BaseGame game, BaseGameView gameView, UINameChangeDialog dialog) =>
        gameView.ViewEventNameChangeRequested?.Invoke(EventDataPool.instance.GetViewEventNameChangeRequestedData(dialog.inputField!.Text.Trim()));

    public static void OnModelEventNameChanged(BaseGame game, BaseGameView gameView, UINameChangeDialog dialog, ModelEventNameChangedData data) => dialog.RequestClose();
}

public static class UINameChangeViewExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, UINameChangeView view) => Show(view, PlayerName.Current);

    public static void OnEditButtonClick(BaseGame game, BaseGameView gameView, UINameChangeView view)
    {
        if (game != null)
            Panel.Open<UINameChangeDialog>("settings/name", dialog => dialog.Initialize(game, gameView));
    }

    /// <summary>
    /// Takes the name from the event instead of reading PlayerName.Current again.
    /// </summary>
    public static void OnModelEventNameChanged(BaseGame game, BaseGameView gameView, UINameChangeView view, ModelEventNameChangedData data) => Show(view, data.newName);

    /// <summary>What a player wrote is shown as it is, never read as a term or as tags.</summary>
    private static void Show(UINameChangeView view, string name)
    {
        view.nameText!.RichText = false;
        // Without a name, the localized label stands in for it.
        view.nameText.Text = name != "" ? name : CommonUtil.LString("Settings/Name");
    }
}
