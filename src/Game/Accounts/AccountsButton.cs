using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Opens the choice between the player's accounts; shown only if this device has more than one.</summary>
public class AccountsButton : Component
{
    public UIButton? button;

    protected override void Activated() =>
        GameObject.SetActive(MetaManager.instance?.GetSubManager<AccountSubManager>()?.UsableAccounts.Count() >= 2);

    private static void OnButtonClick() => MetaManager.instance?.ForceReloadGame(TolScene.ChooseAccount);
}
