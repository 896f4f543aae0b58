using Lantern;
using System.Security.Cryptography;
using Tolvane.Social;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// The way to the garden on another computer. Where several games share a backend, a key of the player's own opens it in each of them;
/// a garden that lives on this computer alone is taken along in its folder.
/// </summary>
public class GardenKeyCard : UIOverlay
{
    private const int KeyLength = 20, ShortestKey = 16, Group = 5;
    private const string Letters = "abcdefghjkmnpqrstuvwxyz23456789";

    public Label? explanation, folder;
    [Calls("Check", "onValueChanged")] public TextField? field;
    public UIButton? doneButton;

    internal static PlatformSocialGooglePlaySubManager? SignIn => MetaManager.instance?.GetSubManager<PlatformSocialGooglePlaySubManager>();

    internal static void Open() => Panel.Open<GardenKeyCard>("settings/garden_key", static card => card.Fill());

    private void Fill()
    {
        bool isAlone = AppSettings.IsBackendOwn;
        explanation!.Text = CommonUtil.LString(isAlone ? "Settings/GardenFolderText" : "Settings/GardenKeyText");
        folder!.RichText = false;
        folder.Text = isAlone ? DataPath.persistentDataPath : "";
        field!.GameObject.SetActive(!isAlone);
        folder.Transform.Parent!.GameObject.SetActive(isAlone);
        if (isAlone)
            return;
        field.maxLength = 64;
        field.Text = GardenKey.Kept ?? Suggest();
        field.Begin();
    }

    private void Check(string key) => doneButton!.buttonState = key.Trim().Length < ShortestKey ? ButtonState.Disabled : ButtonState.Normal;

    private void OnDoneButtonClick()
    {
        if (AppSettings.IsBackendOwn)
        {
            ExternalLink.OpenFolder(DataPath.persistentDataPath);
            return;
        }
        GardenKey.Kept = field!.Text.Trim();
        RequestClose();
        if (SignIn is not { } signIn)
            return;
        signIn.onLinked = static () => Panel.Say("Toast/Saved");
        signIn.OnButtonClickGooglePlay();
    }

    /// <summary>Easy to write down: no letters that look alike, in groups of five.</summary>
    private static string Suggest() => string.Join('-', RandomNumberGenerator.GetString(Letters, KeyLength).Chunk(Group).Select(static part => new string(part)));
}

/// <summary>Opens it. Where a key is needed, it is there for those who may sign in.</summary>
public class GardenKeyButton : Component
{
    public UIButton? button;

    protected override void Activated() => GameObject.SetActive(AppSettings.IsBackendOwn || GardenKeyCard.SignIn?.IsInit() == true);

    private static void OnButtonClick() => GardenKeyCard.Open();
}
