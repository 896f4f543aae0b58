/*
 * Passes requests to play, stop, mute or unmute sound effects on to hooks looked up by the type
 * name in HookType, with this controller as an argument.
 */
namespace Tolvane.Audio;

/// <summary>The sound effects: everything but the music.</summary>
public class SfxController : AudioController
{
    public const string Setting = "IsSoundOn";

    private const string HookType = "Tolvane.Audio.SfxControllerCore";

    public void PlaySound(string groupName, float fadeTime = 0) => Hook.Named(HookType, "OnPlaySound").Call(this, groupName, fadeTime);

    public void StopSound(string groupName, float fadeTime = 0) => Hook.Named(HookType, "OnStopSound").Call(this, groupName, fadeTime);

    public bool GetIsUnmute() => Hook.Named(HookType).Ask(true, this);

    public void SetIsUnmute(bool isUnmute, bool isSetPrefs = true) => Hook.Named(HookType).Call(this, isUnmute, isSetPrefs);

    public override void OnInitialized()
    {
        base.OnInitialized();
        // Feeds the current flag back through the setter, so that the setter's hook also runs at
        // startup.
        SetIsUnmute(GetIsUnmute());
    }
}
