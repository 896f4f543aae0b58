using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The emotion symbols beside a speaker, only one of which is shown at a time.</summary>
public class DialogEmotionsController : Component
{
    public List<DialogEmotionView> emotions = [];

    protected override void Activated() => emotions.ForEach(static e => e.GameObject.SetActive(false));
}
