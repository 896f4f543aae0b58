namespace Tolvane.Merrowdale.View;

public static class CookieCrackerGridViewExt
{
    /// <summary>The crumbs have fallen.</summary>
    public static void OnAnimEvent(CookieCrackerGridView view, string eventName)
    {
        if (eventName == "Broken")
            view.GameObject.SetActive(false);
    }
}
