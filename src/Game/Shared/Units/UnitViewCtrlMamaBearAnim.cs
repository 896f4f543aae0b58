/*
 * Passes the game's item box updates and the unit view's sprite changes on to hook rules between
 * OnInitialize and OnUnload. Rules() takes the name of the method that calls it, so renaming one
 * of these methods changes which rule it looks up.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>Lets Mama Bear cheer when coins are collected and when she gets new clothes.</summary>
public class UnitViewCtrlMamaBearAnim : UnitViewCtrl
{
    public override void OnInitialize(BaseGame game, BaseGameView gameView)
    {
        Listen(isListening: true);
        Rules().Call(Game, GameView, this);
    }

    public override void OnUnload() => Listen(isListening: false);

    private void Listen(bool isListening)
    {
        Game!.ModelEventItemBoxUpdated.Set(OnModelEventItemBoxUpdated, isListening);
        // Unsubscribing first in both cases keeps a repeated Listen(true) from leaving two
        // subscriptions, which would call the rule twice per sprite change.
        UnitView!.onSpriteChanged -= OnSpriteChanged;
        if (isListening)
            UnitView.onSpriteChanged += OnSpriteChanged;
    }

    private void OnSpriteChanged() => Rules().Call(Game, GameView, this);

    private void OnModelEventItemBoxUpdated(ModelEventItemBoxUpdatedData data) => Rules().Call(Game, GameView, this, data);

    private static HookRef Rules([System.Runtime.CompilerServices.CallerMemberName] string method = "") =>
        Hook.Named("Tolvane.Merrowdale.View.UnitViewCtrlMamaBearAnimHandler", method);
}
