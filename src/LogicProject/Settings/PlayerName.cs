using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The player's name. The backend keeps it, since others may read it.</summary>
internal static class PlayerName
{
    internal static string Current => Kept?.name ?? "";

    /// <summary>The first name costs nothing.</summary>
    internal static bool IsCanChange => Current == "" || Kept?.nameChangeCredits > 0;

    internal static NameManager? Kept => MetaManager.instance?.GetSubManager<PlayerAuxSubManager>()?.GetDbPlayerAux()?.playerAuxData?.nameManager;

    /// <summary>Lets the player write a name, their own or a pet's, beginning with the present one.</summary>
    internal static void Edit(TextField field, string name)
    {
        field.maxLength = UINameChangeDialog.NAME_LENGTH_MAX;
        field.Text = name;
        field.Begin();
    }

    /// <summary>Only a name that fits can be taken; nobody who has yet to begin is told what is wrong, but how much room there is.</summary>
    internal static void Check(string input, UIButton confirm, Label warning)
    {
        bool fits = Fits(input);
        confirm.buttonState = fits ? ButtonState.Normal : ButtonState.Disabled;
        warning.Text = fits || input == ""
            ? new StringParamLoc("Settings/NameCount", input.Length, UINameChangeDialog.NAME_LENGTH_MAX)
            : new StringParamLoc("Settings/NameLength", UINameChangeDialog.NAME_LENGTH_MIN);
    }

    internal static bool Fits(string name) => name.Trim().Length is >= UINameChangeDialog.NAME_LENGTH_MIN and <= UINameChangeDialog.NAME_LENGTH_MAX;

    internal static void TellFailure(string? problem)
    {
        if (problem != null)
            Panel.Say(problem);
    }
}

public static class UINameChangeDialogExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, UINameChangeDialog dialog)
    {
        PlayerName.Edit(dialog.inputField!, PlayerName.Current);
        OnInputChanged(game, gameView, dialog, dialog.inputField!.Text);
        dialog.creditsText!.Text = PlayerName.IsCanChange ? new StringParamLoc("Settings/NameCredits", PlayerName.Kept?.nameChangeCredits ?? 0) : CommonUtil.LString("Settings/NoNameCredits");
        dialog.creditsText.Color = PlayerName.IsCanChange ? dialog.hasCreditColor : dialog.noCreditColor;
    }

    public static void OnInputChanged(BaseGame game, BaseGameView gameView, UINameChangeDialog dialog, string input)
    {
        PlayerName.Check(input, dialog.confirmButton!, dialog.warningText!);
        if (!PlayerName.IsCanChange)
            dialog.confirmButton!.buttonState = ButtonState.Disabled;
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

    public static void OnModelEventNameChanged(BaseGame game, BaseGameView gameView, UINameChangeView view, ModelEventNameChangedData data) => Show(view, data.newName);

    /// <summary>What a player wrote is shown as it is, never read as a term or as tags.</summary>
    private static void Show(UINameChangeView view, string name)
    {
        view.nameText!.RichText = false;
        view.nameText.Text = name != "" ? name : CommonUtil.LString("Settings/Name");
    }
}
