namespace Tolvane.Merrowdale.View;

public static class UINameChangeViewExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, UINameChangeView view) => Show(view, PlayerName.Current);

    public static void OnEditButtonClick(BaseGame game, BaseGameView gameView, UINameChangeView view)
    {
        if (game != null)
            Panel.Open<UINameChangeDialog>("settings/name", dialog => dialog.Initialize(game, gameView));
    }

    public static void OnModelEventNameChanged(BaseGame game, BaseGameView gameView, UINameChangeView view,
        ModelEventNameChangedData data) => Show(view, data.newName);

    /// <summary>Shows the name as plain text, so that nothing in it is interpreted as a localisation key or a formatting tag.</summary>
    private static void Show(UINameChangeView view, string name)
    {
        view.nameText!.RichText = false;
        view.nameText.Text = name != "" ? name : ScriptLocalization.Settings.Name;
    }
}
