/*
 * Fills an icon and two labels from the definition found for an app ID, and reports button clicks
 * with that ID.
 */
using Lantern;
using Tolvane.CrossPromo;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows the icon and texts of what a poster advertises.</summary>
public class CrossPromoAppInfo : Component, IUnloadable
{
    public UIButton? button;
    public TolAssetSpriteRenderer? icon;
    public Label? titleText, descText;

    public Action<string>? onClick;

    public string? AppId { get; private set; }

    public void Initialize(string appId)
    {
        AppId = appId;
        CrossPromoAppDef? app = CrossPromoAppDef.GetById(appId);
        icon?.SetAndUpdateSprite(app?.appIcon);
        // An unknown ID blanks both texts, so nothing remains from an earlier call.
        titleText?.Text = app == null ? "" : app.appTitle;
        descText?.Text = app == null ? "" : app.appDesc;
    }

    public void OnButtonClick()
    {
        // Until Initialize has set an ID, clicks are ignored.
        if (AppId != null)
            onClick?.Invoke(AppId);
    }

    public virtual void Unload()
    {
        icon?.Unload();
        onClick = null;
    }
}
