/*
 * Moves, scales and fades an object by sampling curves at a progress from 0 to 1. Play and
 * PlayBackwards go through Begin, which resets the time and shows the first pose; LateFrame then
 * turns the elapsed time into progress, and PlayHelper applies it. Stop ends the run by applying
 * the default values, not the last curve values, so the object jumps if the two differ.
 * Deactivating the object stops it too. Each animate flag decides whether its property is touched
 * at all.
 */
using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>
/// Animates the position, scale and opacity of an object along curves. At the end, they are set to the values in the fields whose names
/// start with "default".
/// </summary>
public class AnimSimple : Component
{
    public string id = "";
    public bool playOnEnable = true, loop, removeComponentOnStop;
    public float delay, duration = 1;

    public bool animateScale, uniformScale = true;
    public Vector3 defaultScale = Vector3.One;
    public Curve scale = Curve.Constant(1), scaleX = Curve.Constant(1), scaleY = Curve.Constant(1), scaleZ = Curve.Constant(1);

    public bool animateGraphicAlpha;
    public Graphic? graphic;
    public float defaultAlpha = 1;
    public Curve graphicAlpha = Curve.Constant(1);

    public bool animateCanvasGroupAlpha, changeCanvasGroupInteractable;
    public CanvasGroup? canvasGroup;
    public float defaultCanvasGroupAlpha = 1;
    public Curve canvasGroupAlpha = Curve.Constant(1);

    public bool animateLocalPos, useAnchorPos;
    public Vector3 defaultLocalPos;
    public Curve localPosX = Curve.Constant(0), localPosY = Curve.Constant(0), localPosZ = Curve.Constant(0);

    private bool m_isPlayBackwards;
    private double m_elapsedTime;

    public bool isPlaying { get; private set; }

    /// <summary>
    /// Returns the first match in component order if several share an id. An empty id finds
    /// nothing, so components without an id can't be reached this way.
    /// </summary>
    public static AnimSimple? GetById(GameObject? target, string id)
    {
        if (!target.IsAlive() || string.IsNullOrEmpty(id))
            return null;
        foreach (Component component in target.Components)
            if (component is AnimSimple found && found.id == id)
                return found;
        return null;
    }

    public static void PlayById(GameObject? target, string id) => GetById(target, id)?.Play();

    public AnimSimple? GetById(string otherId) => GetById(GameObject, otherId);

    public void PlayById(string otherId) => PlayById(GameObject, otherId);

    public void Play() => Begin(isBackwards: false);

    public void PlayBackwards() => Begin(isBackwards: true);

    public void Stop()
    {
        SetToDefault();
        if (removeComponentOnStop)
            GameObject.Destroy(this);
    }

    public void SetToDefault()
    {
        isPlaying = m_isPlayBackwards = false;
        if (animateScale)
            Transform.LocalScale = defaultScale;
        SetAlphas(defaultAlpha, defaultCanvasGroupAlpha);
        if (animateLocalPos)
            SetPosition(defaultLocalPos);
    }

    /// <summary>Shows the object as it is at this progress of the animation, from 0 to 1.</summary>
    public void PlayHelper(float percent)
    {
        if (animateScale)
            Transform.LocalScale = uniformScale
                ? new Vector3(scale.At(percent))
                : new Vector3(scaleX.At(percent), scaleY.At(percent), scaleZ.At(percent));
        SetAlphas(graphicAlpha.At(percent), canvasGroupAlpha.At(percent));
        if (animateLocalPos)
            SetPosition(new Vector3(localPosX.At(percent), localPosY.At(percent), localPosZ.At(percent)));
    }

    protected override void Activated()
    {
        if (playOnEnable)
            Play();
    }

    protected override void Deactivated() => Stop();

    protected override void LateFrame()
    {
        if (!isPlaying || duration <= 0 || !(animateScale || animateGraphicAlpha || animateCanvasGroupAlpha || animateLocalPos))
            return;
        // Progress stays 0 during the delay, so the first pose is held. With a delay of 0.5 and a
        // duration of 2, an elapsed time of 1 gives 0.25, or 0.75 when playing backwards.
        double passed = m_elapsedTime < delay ? 0 : (m_elapsedTime - delay) / duration;
        // At an elapsed time of 3 the same example has passed 1.25 rounds: a loop continues at
        // 0.25, while a single run is capped at 1 and stops below.
        var t = (float)(loop ? passed % 1 : Math.Min(passed, 1));
        PlayHelper(m_isPlayBackwards ? 1 - t : t);
        if (t >= 1)
            Stop();
        else
            m_elapsedTime += Clock.Delta;
    }

    /// <summary>
    /// Restarting a running animation first returns it to its defaults. The first pose is applied
    /// at once, so the object doesn't show its old state until the next LateFrame.
    /// </summary>
    private void Begin(bool isBackwards)
    {
        if (isPlaying)
            Stop();
        (isPlaying, m_isPlayBackwards, m_elapsedTime) = (true, isBackwards, 0);
        PlayHelper(isBackwards ? 1 : 0);
    }

    private void SetAlphas(float ofGraphic, float ofGroup)
    {
        if (animateGraphicAlpha && graphic.IsAlive())
            ColorUtil.SetAlpha(graphic, ofGraphic);
        if (!animateCanvasGroupAlpha || !canvasGroup.IsAlive())
            return;
        canvasGroup.Alpha = ofGroup;
        // Any opacity above 0 accepts input, even 0.01 early in a fade; at exactly 0 the invisible
        // group neither reacts nor blocks hits.
        if (changeCanvasGroupInteractable)
            canvasGroup.BlocksHits = canvasGroup.Interactable = ofGroup > 0;
    }

    private void SetPosition(Vector3 place)
    {
        // An anchored position has only two axes, so the Z curve and the default Z have no effect
        // here.
        if (useAnchorPos && Transform is RectTransform rect)
            rect.AnchoredPosition = new Vector2(place.X, place.Y);
        else
            Transform.LocalPosition = place;
    }
}
