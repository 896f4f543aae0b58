using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Button that opens the list of the player's accounts. Only shown if this device has more than one.</summary>
public class AccountsButton : Component
{
    public UIButton? button;

    protected override void Activated() =>
        GameObject.SetActive(MetaManager.instance?.GetSubManager<AccountSubManager>()?.UsableAccounts.Count() >= 2);

    private static void OnButtonClick() => MetaManager.instance?.ForceReloadGame(TolScene.ChooseAccount);
}
