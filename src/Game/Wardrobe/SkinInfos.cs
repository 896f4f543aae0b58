/*
 * Gives skin widgets a shared way to receive a template id and draw from it. Initialize binds the
 * game, stores the id and calls OnInitialize, which each subclass implements. The list variant
 * repeats this for its children, so one call updates a whole group.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows a look that somebody can take on.</summary>
public abstract class UISkinInfo : InfoWidget
{
    public string? TemplateId { get; set; }

    protected override bool IsSubjectClearedFirst => true;

    public void Initialize(BaseGame? game, BaseGameView? gameView, string? skinTemplateId)
    {
        Bind(game, gameView);
        // Must precede OnInitialize, because the subclasses read the id there.
        TemplateId = skinTemplateId;
        OnInitialize();
    }

    public SkinTemplate? GetSkinTemplate() => TemplateId == null ? null : SkinTemplate.GetById(TemplateId);

    protected override void ClearSubject() => TemplateId = null;
}

public class UISkinInfoName : UISkinInfo
{
    public Label? nameText;

    /// <summary>
    /// A missing skin empties the text, so a reused label doesn't keep the previous name.
    /// </summary>
    public override void OnInitialize() => nameText?.Text = GetSkinTemplate()?.name ?? "";
}

public class UISkinInfoIcon : UISkinInfo
{
    public RigImage? figure;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);
}

public class UISkinInfoList : UISkinInfo
{
    public List<UISkinInfo?> infoList = [];

    public override T? Find<T>() where T : class => FindAmong<T>(infoList);

    /// <summary>
    /// Children get the same game, view and id; empty entries in the list are skipped.
    /// </summary>
    public override void OnInitialize() => infoList.ForEach(part => part?.Initialize(Game, GameView, TemplateId));

    public override void OnUnload() => infoList.ForEach(static part => part?.Unload());
}
