using Lantern;
using Tolvane.Social;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Panel that explains how to continue on another computer. With a shared backend, an adult enters the account's recovery key there. With
/// the backend that is built into the game, the player copies the data folder, and so do minors, who never sign in.
/// </summary>
public class GardenKeyCard : UIOverlay
{
    private const int ShortestKey = 16;

    /// <summary>Label for the recovery key, or for the path of the data folder.</summary>
    public Label? taken;

    public Label? explanation, answer;
    [Calls("Check", "onValueChanged")] public TextField? field;
    public UIButton? copyButton, doneButton;

    internal static PlatformSocialGooglePlaySubManager? SignIn => MetaManager.instance?.GetSubManager<PlatformSocialGooglePlaySubManager>();

    internal static bool IsFolderCopied => AppSettings.IsBackendOwn || TolConsentManager.IsPlayerAgeMinor();

    internal static void Open() => Panel.Open<GardenKeyCard>("settings/garden_key", static card => card.Fill());

    private void Fill()
    {
        bool isCopied = IsFolderCopied;
        explanation!.Text = CommonUtil.LString(isCopied ? "Settings/GardenFolderText" : "Settings/GardenKeyText");
        taken!.RichText = false;
        taken.Text = isCopied ? DataPath.persistentDataPath : TiedKey();
        // The path can't be copied: "Copied" would sound as if the garden had been.
        copyButton!.buttonState = isCopied ? ButtonState.Disabled : ButtonState.Normal;
        answer!.Text = ScriptLocalization.Settings.GardenKeyOther;
        answer.GameObject.SetActive(!isCopied);
        field!.GameObject.SetActive(!isCopied);
        field.maxLength = 64;
        doneButton!.buttonState = isCopied ? ButtonState.Normal : ButtonState.Disabled;
    }

    /// <summary>
    /// Returns the account's recovery key. If there is none, creates one and registers it at once, because the player may write it down and
    /// close the panel.
    /// </summary>
    private static string TiedKey()
    {
        AccountSubManager accounts = MetaManager.instance!.GetSubManager<AccountSubManager>()!;
        TolAuthClient garden = accounts.GetCurTolAuthClient()!;
        if (string.IsNullOrEmpty(garden.gardenKey))
        {
            garden.gardenKey = GardenKey.Create();
            accounts.LocalSaveTolAuthModel();
            SignIn?.OnButtonClickGooglePlay();
        }
        // On the other computer, the key loads the save from the backend, so send the current save there now.
        MetaManager.instance.GetSubManager<PlayerDataSubManager>()!.SendOnNextUpdate();
        return garden.gardenKey;
    }

    private void Check(string key) => doneButton!.buttonState = key.Trim().Length < ShortestKey ? ButtonState.Disabled : ButtonState.Normal;

    private void OnCopyButtonClick()
    {
        Clipboard.Text = taken!.Text;
        Panel.Say("Settings/Copied");
    }

    private void OnDoneButtonClick()
    {
        if (IsFolderCopied)
        {
            ExternalLink.OpenFolder(DataPath.persistentDataPath);
            return;
        }
        doneButton!.buttonState = ButtonState.Disabled;
        SignIn?.OpenGarden(field!.Text.Trim(), () =>
        {
            if (this.IsAlive())
                answer!.Text = ScriptLocalization.Settings.GardenKeyNone;
        });
    }
}

/// <summary>
/// Button that opens the panel for continuing on another computer. It is hidden if that takes a recovery key, but the player can't sign in.
/// </summary>
public class GardenKeyButton : Component
{
    public UIButton? button;

    protected override void Activated() => GameObject.SetActive(GardenKeyCard.IsFolderCopied || GardenKeyCard.SignIn?.IsInit() == true);

    private static void OnButtonClick() => GardenKeyCard.Open();
}
