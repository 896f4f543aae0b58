namespace Tolvane;

/// <summary>A message that the start-up or the network has for the player. The screen shows it; without one nobody can answer.</summary>
public sealed class SystemDialog
{
    public StringParamLoc Title { get; init; }

    public required StringParamLoc Content { get; init; }

    public required StringParamLoc Accept { get; init; }

    /// <summary>The second button; none without a text.</summary>
    public StringParamLoc? Reject { get; init; }

    /// <summary>To accept takes something away for good: that button is the red one.</summary>
    public bool IsDestructive { get; init; }

    /// <summary>What can't be brought back is not given away with a tap: the red button is held for so long.</summary>
    public float HoldSec { get; init; }

    /// <summary>A small line above the buttons.</summary>
    public StringParamLoc? Footnote { get; init; }

    public Action? OnAccept { get; init; }

    /// <summary>Also runs when the player closes the dialog by other means.</summary>
    public Action? OnReject { get; init; }

    /// <summary>Every answer starts the game anew.</summary>
    public bool IsEndOfRun { get; init; }

    /// <summary>Neither answer can be taken back: nothing but a button gives one.</summary>
    public bool IsChoice { get; init; }

    /// <summary>Stands over everything else.</summary>
    public bool IsCritical { get; init; } = true;

    /// <summary>Set by the part of the screen that shows dialogs.</summary>
    public static Action<SystemDialog>? Presenter { get; set; }

    public void Show()
    {
        if (Presenter != null)
            Presenter(this);
        else
            TolDebug.LogError("[SystemDialog].Show", $"nobody shows \"{Content}\"");
    }

    /// <summary>A message whose only way out is a fresh start of the game.</summary>
    public static void ShowAndRestart(StringParamLoc content, string acceptTerm = "Word/Reload", string titleTerm = "",
        Action? beforeRestart = null, bool isCritical = true)
    {
        new SystemDialog
        {
            Title = titleTerm,
            Content = content,
            Accept = acceptTerm,
            OnAccept = Restart,
            OnReject = Restart,
            IsCritical = isCritical,
            IsEndOfRun = true
        }.Show();

        void Restart()
        {
            beforeRestart?.Invoke();
            MetaManager.instance?.ForceReloadGame();
        }
    }
}
