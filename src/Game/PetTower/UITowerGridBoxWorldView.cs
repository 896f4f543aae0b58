/*
 * Stores what the picture of a box needs and drives its animator. Initialize fills the fields and
 * then calls the hook that sets up the picture. PlayAnimation and PlayHighlight can be called
 * afterwards, and do nothing if there is no animator.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The animated picture of a box. Taps and the contents of the box are handled by <see cref="UITowerGridBoxView"/>.</summary>
public class UITowerGridBoxWorldView : Component, IUnloadable
{
    public enum AnimationClips { Hide = 0, Appear = 1, Idle = 2 }

    public const string HighlightTrigger = "DoHighlight";

    /// <summary>
    /// Maps each clip to the name of an animator state, so Appear plays "BoxSprite_Tower_Appear".
    /// The names must match the animator's states, and a new clip needs an entry here, or the
    /// lookup in PlayAnimation throws.
    /// </summary>
    public static readonly IReadOnlyDictionary<AnimationClips, string> AnimationStates = new Dictionary<AnimationClips, string>
    {
        [AnimationClips.Hide] = "BoxSprite_Tower_Hidden",
        [AnimationClips.Appear] = "BoxSprite_Tower_Appear",
        [AnimationClips.Idle] = "BoxSprite_Tower_Idle",
    };

    public SpriteSelector? BoxSpriteSelector, HoleSpriteSelector;
    public GameObject? QuestionmarkGroup;
    public Animator? Animator;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public UITowerGameView? TowerView { get; private set; }

    public UITowerGridBoxView? BoxView { get; private set; }

    public Vector2Int Coord { get; private set; }

    public bool IsFancy { get; private set; }

    public bool IsRevealed { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView, UITowerGameView towerView, UITowerGridBoxView boxView, Vector2Int coord,
        bool isFancy, bool isRevealed)
    {
        (Game, GameView, TowerView, BoxView, Coord, IsFancy, IsRevealed) = (game, gameView, towerView, boxView, coord, isFancy, isRevealed);
        // The hook isn't given the tower view or the box view as arguments, so it can only take
        // them from this object. That is why the fields are set first.
        this.Hook().Call(game, gameView, this, coord, isFancy, isRevealed);
    }

    public void PlayHighlight(string trigger) => Animator?.SetTrigger(trigger);

    /// <summary>Starts the animation from the beginning, even if it is playing already.</summary>
    public void PlayAnimation(AnimationClips clip) => Animator?.Play(AnimationStates[clip]);

    /// <summary>
    /// Only drops the references. The GameObject is destroyed by the box view that owns it.
    /// </summary>
    public void Unload() =>
        (Game, GameView, TowerView, BoxView, IsFancy, IsRevealed, Coord) = (null, null, null, null, false, false, default);
}
