using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The signs beside a speaker, one at a time.</summary>
public class DialogEmotionsController : Component
{
    public List<DialogEmotionView> emotions = [];

    protected override void Activated() => emotions.ForEach(static e => e.GameObject.SetActive(false));
}
