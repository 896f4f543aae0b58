/*
 * Lets one entry in the heads-up display stand for several buttons. HeadsUpDisplaySubView doesn't
 * search below a group, so the group collects its buttons itself and forwards initialization,
 * updates and unloading to them. Show runs after the members are initialized and after each
 * OnUpdateFourFPS, because it reads their IsWanted.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Base class of buttons that contain others and forward all calls to them.</summary>
public abstract class HudButtonGroup : HeadsUpDisplayButton
{
    protected readonly List<HeadsUpDisplayButton> inside = [];

    public override void OnInitialize()
    {
        // The display calls OnInitialize again when a quest is completed; without clearing, each
        // button would be listed twice.
        inside.Clear();
        Collect(Holder);
        foreach (HeadsUpDisplayButton member in inside)
            member.Initialize(Game!, GameView!, HudSubView!);
        Show();
    }

    public override void OnPostInitialize(BaseGame game, BaseGameView gameView)
    {
        foreach (HeadsUpDisplayButton member in inside)
            member.OnPostInitialize(game, gameView);
    }

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView)
    {
        foreach (HeadsUpDisplayButton member in inside)
            member.OnUpdateFourFPS(game, gameView);
        Show();
    }

    public override void OnUpdate(BaseGame game, BaseGameView gameView, float deltaTime)
    {
        foreach (HeadsUpDisplayButton member in inside)
            member.OnUpdate(game, gameView, deltaTime);
    }

    public override void OnUnload()
    {
        foreach (HeadsUpDisplayButton member in inside)
            member.Unload();
        inside.Clear();
    }

    /// <summary>The parent object of the buttons.</summary>
    protected virtual Transform Holder => Transform;

    /// <summary>Updates which of the buttons are visible.</summary>
    protected abstract void Show();

    private void Collect(Transform place)
    {
        // The search stops at a button, so a nested group keeps its own members.
        foreach (Transform child in place.Children)
            if (child.GameObject.GetComponent<HeadsUpDisplayButton>() is { } member)
                inside.Add(member);
            else
                Collect(child);
    }
}

/// <summary>A slot for several buttons: shows the first button that has something to show, and the number of such buttons.</summary>
public class HudSlot : HudButtonGroup
{
    public GameObject? countPanel;
    public Label? countText;

    /// <summary>
    /// -1 matches no real count, so the first Show sets the panel and the layout even when nothing
    /// is wanted.
    /// </summary>
    private int count = -1;

    public override bool IsWanted => count > 0;

    protected override void Show()
    {
        int wanted = 0;
        foreach (HeadsUpDisplayButton member in inside)
        {
            // wanted++ runs only for wanted members. For false, true, true, the second member is
            // first, the third is not, and wanted ends at 2.
            bool isFirst = member.IsWanted && wanted++ == 0;
            member.Transform.LocalScale = isFirst ? System.Numerics.Vector3.One : default;
        }
        // The scales are set before this check, since another member may now be first although the
        // count is the same.
        if (wanted == count)
            return;
        count = wanted;
        countPanel?.SetActive(wanted > 1);
        countText?.Text = wanted.ToString(System.Globalization.CultureInfo.InvariantCulture);
        SetInLayout(wanted > 0);
    }
}
