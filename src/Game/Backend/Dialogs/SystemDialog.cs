namespace Tolvane;

/// <summary>A message from start-up or network code to the player. Without a UI to show it, it is only logged.</summary>
public sealed class SystemDialog
{
    public StringParamLoc Title { get; init; }

    public required StringParamLoc Content { get; init; }

    public required StringParamLoc Accept { get; init; }

    /// <summary>Label of the second button; null for a dialog with one button.</summary>
    public StringParamLoc? Reject { get; init; }

    /// <summary>Whether accepting deletes something for good. The accept button is then red.</summary>
    public bool IsDestructive { get; init; }

    /// <summary>Seconds for which the accept button must be held, for actions that can't be undone. 0: a click is enough.</summary>
    public float HoldSec { get; init; }

    /// <summary>Small text above the buttons.</summary>
    public StringParamLoc? Footnote { get; init; }

    public Action? OnAccept { get; init; }

    /// <summary>Called when the player chooses the second button, or closes the dialog by other means.</summary>
    public Action? OnReject { get; init; }

    /// <summary>Whether every button restarts the game. Only one such dialog is open at a time.</summary>
    public bool IsEndOfRun { get; init; }

    /// <summary>Whether the player has to choose one of the two answers: the dialog can't be closed in any other way.</summary>
    public bool IsChoice { get; init; }

    /// <summary>Whether the dialog is shown above everything else.</summary>
    public bool IsCritical { get; init; } = true;

    /// <summary>Closes the open dialog without an answer. Set by the UI when it shows the dialog.</summary>
    public Action? Withdraw { get; set; }

    /// <summary>Shows a dialog. Set by the UI; null while there is no UI.</summary>
    public static Action<SystemDialog>? Presenter { get; set; }

    public void Show()
    {
        if (Presenter != null)
            Presenter(this);
        else
            TolDebug.LogError("[SystemDialog].Show", $"nobody shows \"{Content}\"");
    }

    /// <summary>Shows a message and restarts the game when it is closed.</summary>
    public static SystemDialog ShowAndRestart(StringParamLoc content, string acceptTerm = "Word/Reload", string titleTerm = "",
        Action? beforeRestart = null, bool isCritical = true)
    {
        var dialog = new SystemDialog
        {
            Title = titleTerm,
            Content = content,
            Accept = acceptTerm,
            OnAccept = Restart,
            OnReject = Restart,
            IsCritical = isCritical,
            IsEndOfRun = true
        };
        dialog.Show();
        return dialog;

        void Restart()
        {
            beforeRestart?.Invoke();
            MetaManager.instance?.ForceReloadGame();
        }
    }
}
