/*
 * Describes posters as plain data and finds them through the list model in LoadedData, whose key
 * selector picks appId.
 */
namespace Tolvane.CrossPromo;

/// <summary>A poster that advertises a place in the game: its texts, pictures and link.</summary>
public class CrossPromoAppDef
{
    public string appId = "";
    public StringParamLoc appTitle;
    public StringParamLoc appDesc;
    public string appUrlAdView = "";
    public TolAssetSprite? appIcon;
    public TolAssetSprite[] appPosters = [];
    public TolAssetSprite? staticAd;

    /// <summary>
    /// Must be declared, because the constructor with parameters suppresses the implicit one.
    /// </summary>
    public CrossPromoAppDef() { }

    /// <summary>
    /// Assigns by position, so both tuples need the same order; swapping appId and appUrlAdView,
    /// both strings, would still compile.
    /// </summary>
    public CrossPromoAppDef(string appId, StringParamLoc appTitle, StringParamLoc appDesc, string appUrlAdView, TolAssetSprite? appIcon,
        TolAssetSprite[] appPosters, TolAssetSprite? staticAd) =>
        (this.appId, this.appTitle, this.appDesc, this.appUrlAdView, this.appIcon, this.appPosters, this.staticAd) =
        (appId, appTitle, appDesc, appUrlAdView, appIcon, appPosters, staticAd);

    /// <summary>
    /// The result can be null, so callers must check it.
    /// </summary>
    public static CrossPromoAppDef? GetById(string? appId) => LoadedData.Get<CrossPromoAppDefModel>().GetByID(appId);

    public static List<CrossPromoAppDef>? GetAll() => LoadedData.Get<CrossPromoAppDefModel>().data;
}

public class CrossPromoAppDefModel() : TemplateListModel<CrossPromoAppDef>(static d => d.appId);
