namespace Tolvane.Merrowdale.View;

public static class CookieCrackerGridViewExt
{
    /// <summary>Hides the cookie when its breaking animation has ended.</summary>
    public static void OnAnimEvent(CookieCrackerGridView view, string eventName)
    {
        if (eventName == "Broken")
            view.GameObject.SetActive(false);
    }
}
