/*
 * Fills the widgets that each show one aspect of a character, given a template ID or an avatar.
 * Both Initialize overloads end in the one that takes an ID, which binds the game, stores the ID
 * and calls OnInitialize. The name widget then reads the template itself, the icon, tag and perk
 * widgets hand themselves to a hook, and a list initializes its children in the same way.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows one aspect of a character: its name, its figure, what it is good at.</summary>
public abstract class UIUnitInfo : InfoWidget
{
    public string? TemplateId { get; private set; }

    public Avatar? Avatar { get; private set; }

    protected override bool IsSubjectClearedFirst => true;

    public void Initialize(BaseGame game, BaseGameView? gameView, string? unitTemplateId)
    {
        Bind(game, gameView);
        // The ID must be stored before OnInitialize runs, because the overrides look up the
        // template through it.
        TemplateId = unitTemplateId;
        OnInitialize();
    }

    public void Initialize(BaseGame game, BaseGameView? gameView, Avatar avatar)
    {
        Avatar = avatar;
        Initialize(game, gameView, avatar.templateId);
    }

    public UnitTemplate? GetUnitTemplate() => UnitTemplate.GetUnitById(TemplateId);

    protected override void ClearSubject() => (TemplateId, Avatar) = (null, null);
}

public class UIUnitInfoName : UIUnitInfo
{
    public Label? nameText;

    /// <summary>
    /// If the ID has no template, the label is emptied, so that it doesn't keep an earlier name.
    /// </summary>
    public override void OnInitialize() => nameText?.Text = GetUnitTemplate()?.name.ToString() ?? "";
}

/// <summary>The figure itself.</summary>
public class UIUnitInfoIcon : UIUnitInfo
{
    public RigImage? figure;
    public string clip = "idle";

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);
}

/// <summary>A tag with what is special about the character.</summary>
public class UIUnitInfoTag : UIUnitInfo
{
    public Image? bgGraphic;
    public Label? tagText;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);
}

/// <summary>What the character is good at.</summary>
public class UIUnitInfoPerk : UIUnitInfo
{
    public Label? text;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);
}

/// <summary>Several aspects of the same character.</summary>
public class UIUnitInfoList : UIUnitInfo
{
    public UIUnitInfo[] infoList = [];

    public override T? Find<T>() where T : class => FindAmong<T>(infoList);

    public override void OnInitialize()
    {
        foreach (UIUnitInfo info in infoList)
        {
            // A child that is itself a list makes the same choice again, so the subject also
            // reaches nested widgets.
            if (Avatar != null)
                info.Initialize(Game!, GameView, Avatar);
            else
                info.Initialize(Game!, GameView, TemplateId);
        }
    }

    public override void OnUnload()
    {
        foreach (UIUnitInfo info in infoList)
            info.Unload();
    }
}
