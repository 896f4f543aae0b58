using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Announces what an upgrade brought: a banner for stars and perks, a rolling number for single levels.</summary>
public class UIUpgradeResult : HeadsUpDisplayButton
{
    public GameObject? majorPanel, minorPanel;
    public Label? majorTitleText, majorText, minorDescText, minorOldValText, minorNewValText;

    /// <summary>The running animations of the banner and of the number.</summary>
    public Tween MajorShow { get; set; }

    public Tween MinorShow { get; set; }

    /// <summary>Coroutines that animate the banner and the number. Not used by the shipped logic module.</summary>
    public Routine? MajorCoroutine { get; set; }

    public Routine? MinorCoroutine { get; set; }

    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnUnload()
    {
        MajorShow.Stop();
        MinorShow.Stop();
        MajorCoroutine?.Stop();
        MinorCoroutine?.Stop();
        (MajorCoroutine, MinorCoroutine) = (null, null);
        majorPanel?.SetActive(false);
        minorPanel?.SetActive(false);
    }
}
