using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The way to the player's other gardens; there only when there are any.</summary>
public class AccountsButton : Component
{
    public UIButton? button;

    protected override void Activated() =>
        GameObject.SetActive(MetaManager.instance?.GetSubManager<AccountSubManager>()?.Gardens.Count() >= 2);

    private static void OnButtonClick() => MetaManager.instance?.ForceReloadGame(TolScene.ChooseAccount);
}
