using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The way to the player's other gardens; there only when there are any.</summary>
public class AccountsButton : Component
{
    public UIButton? button;

    protected override void Activated()
    {
        if (MetaManager.instance?.GetSubManager<AccountSubManager>() is not { } accounts || accounts.GetNumTolAuthClients() < 2)
            GameObject.SetActive(false);
        else
            button?.onClick.AddListener(OpenChoice);
    }

    protected override void Deactivated() => button?.onClick.RemoveListener(OpenChoice);

    private static void OpenChoice() => MetaManager.instance?.ForceReloadGame(TolScene.ChooseAccount);
}
