using System.Collections.Generic;
using System.Numerics;

namespace Tolvane.Util;

/// <summary>What the backend may ask of a development build: to say something on the screen. It can grant and change nothing.</summary>
public static class TolDebugSubManagerExt
{
    public static void ProcessDebugCheck(TolDebugSubManager service, Dictionary<string, object?> result)
    {
        if (result.GetValueOrDefault("say") is string { Length: > 0 } text)
            DebugUtil.AddFloatingText(text, 3, Vector3.Zero, 1);
        if (result.GetValueOrDefault("fps") is bool isShown)
            TolFPSSubManager.GetInstance()?.isEnabled = isShown;
    }
}
