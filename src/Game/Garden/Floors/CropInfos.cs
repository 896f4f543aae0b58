/*
 * Shows a crop through small widgets that share one way of starting: Initialize binds the game and
 * its view, stores the crop's id, then calls OnInitialize. There the icon runs a hook, the name
 * reads the template, and the list starts its own widgets with the same crop.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows one aspect of a crop.</summary>
public abstract class CropInfo : InfoWidget
{
    public string? TemplateId { get; private set; }

    protected override bool IsSubjectClearedFirst => true;

    public void Initialize(BaseGame game, BaseGameView gameView, string cropTemplateId)
    {
        Bind(game, gameView);
        TemplateId = cropTemplateId;
        // Has to come last, because the overrides read Game, GameView and TemplateId.
        OnInitialize();
    }

    public CropTemplate? GetCropTemplate() => CropTemplate.GetCropById(TemplateId);

    protected override void ClearSubject() => TemplateId = null;
}

public class CropInfoIcon : CropInfo
{
    public Image? icon;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload() => this.Hook().Call(Game, GameView, this);
}

public class CropInfoName : CropInfo
{
    public Label? nameText;

    /// <summary>
    /// Falls back to an empty text when no template is found for the id.
    /// </summary>
    public override void OnInitialize() => nameText?.Text = GetCropTemplate()?.name.ToString() ?? "";
}

/// <summary>Several aspects of the same crop.</summary>
public class CropInfoList : CropInfo
{
    public CropInfo[] infoList = [];

    public override T? Find<T>() where T : class => FindAmong<T>(infoList);

    public override void OnInitialize()
    {
        foreach (CropInfo info in infoList)
            info.Initialize(Game!, GameView!, TemplateId!);
    }

    public override void OnUnload()
    {
        foreach (CropInfo info in infoList)
            info.Unload();
    }
}
