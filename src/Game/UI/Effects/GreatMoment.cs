using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>
/// The entrance of a panel with prizes: the medal is stamped in, the prizes pop up one by one, and the buttons come last.
/// </summary>
public class GreatMoment : Component
{
    private const float StampAt = 0.3f, StampSec = 0.18f, StampFrom = 2.4f, PrizesAt = 0.55f, Gap = 0.1f, PopSec = 0.32f;

    public GameObject? stamp;

    /// <summary>Objects whose children pop up one by one.</summary>
    public GameObject[] prizes = [];

    public GameObject[] last = [];

    public string sound = "";

    /// <summary>
    /// Hides everything that has an entrance, since a panel can be drawn before its first frame. The rows are hidden as a whole: their
    /// prizes are added later.
    /// </summary>
    protected override void Created()
    {
        stamp?.Transform.LocalScale = Vector3.Zero;
        foreach (GameObject part in prizes.Concat(last))
            part.Transform.LocalScale = Vector3.Zero;
    }

    protected override void FirstFrame()
    {
        if (sound != "")
            Audio.AudioTrigger.PlaySound(sound);
        if (stamp?.Transform is { } medal)
            Tween.Run(medal, StampSec, Ease.InQuad, part => medal.LocalScale = new Vector3(StampFrom + (1 - StampFrom) * part),
                delay: Hide(medal, StampAt));
        float at = PrizesAt;
        foreach (GameObject row in prizes)
        {
            row.Transform.LocalScale = Vector3.One;
            foreach (Transform prize in row.Transform.Children)
                if (prize.GameObject.ActiveSelf)
                    Pop(prize, at += Gap);
        }
        foreach (GameObject part in last)
            Pop(part.Transform, at + 2 * Gap);
    }

    private static void Pop(Transform part, float at) => Tween.Scale(part, 1, PopSec, delay: Hide(part, at));

    private static float Hide(Transform part, float until)
    {
        part.LocalScale = Vector3.Zero;
        return until;
    }
}
