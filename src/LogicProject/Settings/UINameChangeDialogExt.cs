/*
 * Runs the dialog in which the player changes their name. Opening it fills in the current name,
 * each edit is checked by PlayerName, and confirming raises a view event instead of changing the
 * name here.
 */
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class UINameChangeDialogExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, UINameChangeDialog dialog)
    {
        PlayerName.Edit(dialog.inputField!, PlayerName.Current);
        OnInputChanged(game, gameView, dialog, dialog.inputField!.Text);
        // A player without a name may choose one even with 0 credits, so the label then shows 0 in
        // the colour for available credits.
        dialog.creditsText!.Text = PlayerName.IsCanChange
            ? new StringParamLoc("Settings/NameCredits", PlayerName.Stored?.nameChangeCredits ?? 0)
            : ScriptLocalization.Settings.NoNameCredits;
        dialog.creditsText.Color = PlayerName.IsCanChange ? dialog.hasCreditColor : dialog.noCreditColor;
    }

    public static void OnInputChanged(BaseGame game, BaseGameView gameView, UINameChangeDialog dialog, string input)
    {
        PlayerName.Check(input, dialog.confirmButton!, dialog.warningText!);
        // Must follow Check, which enables the button for any valid name without looking at
        // credits.
        if (!PlayerName.IsCanChange)
            dialog.confirmButton!.buttonState = ButtonState.Disabled;
    }

    /// <summary>Sends the new name to the backend. If the name hasn't changed, only closes the dialog.</summary>
    public static void OnConfirmButtonClick(BaseGame game, BaseGameView gameView, UINameChangeDialog dialog)
    {
        // Normalised before comparing, so "Anna " counts as the unchanged "Anna" and sends no
        // request.
        string name = PlayerName.Written(dialog.inputField!.Text);
        if (name == PlayerName.Current)
            dialog.RequestClose();
        else
            gameView.ViewEventNameChangeRequested?.Invoke(EventDataPool.instance.GetViewEventNameChangeRequestedData(name));
    }

    public static void OnModelEventNameChanged(BaseGame game, BaseGameView gameView, UINameChangeDialog dialog,
        ModelEventNameChangedData data) => dialog.RequestClose();
}
