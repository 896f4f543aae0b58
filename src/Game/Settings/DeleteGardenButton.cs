using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Button that deletes the account after a confirmation dialog. The player then starts with a new one.</summary>
public class DeleteGardenButton : Component
{
    public UIButton? button;

    private static void OnButtonClick() => new SystemDialog
    {
        Title = "Settings/DeleteAccount",
        Content = "Settings/DeleteAccountText",
        Accept = "Settings/DeleteAccountYes",
        Reject = "Word/Cancel",
        IsDestructive = true,
        HoldSec = 3,
        Footnote = "Settings/DeleteAccountHold",
        OnAccept = Delete,
    }.Show();

    private static void Delete() => MetaManager.instance?.GetSubManager<AccountSubManager>()?.ServerDeleteAccount(static error =>
    {
        if (!TolRestAPI.IsValidErr(error))
            MetaManager.instance?.ForceReloadGame();
    });
}
