using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Gives the garden back for good, after one more question; a new one waits behind the gate.</summary>
public class DeleteGardenButton : Component
{
    public UIButton? button;

    protected override void Activated() => button!.onClick.AddListener(Ask);

    protected override void Deactivated() => button!.onClick.RemoveListener(Ask);

    private static void Ask() => new SystemDialog
    {
        Title = "Settings/DeleteAccount", Content = "Settings/DeleteAccountText", Accept = "Settings/DeleteAccount", Reject = "Word/Cancel", IsDestructive = true, OnAccept = Delete,
    }.Show();

    private static void Delete() => MetaManager.instance?.GetSubManager<AccountSubManager>()?.ServerDeleteAccount(static error =>
    {
        if (!TolRestAPI.IsValidErr(error))
            MetaManager.instance?.ForceReloadGame();
    });
}
