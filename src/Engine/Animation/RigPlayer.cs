/*
 * Keeps the playing state of one figure: a main clip, an optional overlay and the blend from an
 * earlier pose. `SetLook`, `Play` and `PlayOverlay` choose the clips, and `Advance` only moves
 * their times. `Draw` computes the pose, turns it into bone matrices and draws the layers; it
 * needs a look and a playing clip, which `IsReady` tells. Since the pose changes only there, a
 * blend starts from what was last drawn.
 */
using System.Numerics;

namespace Lantern;

/// <summary>Plays the clips of a rig and draws it. A new clip blends in from the present pose.</summary>
internal sealed class RigPlayer
{
    private const float BlendSeconds = 0.16f;

    private RigLook? look;
    /// <summary>
    /// The requested names, kept even when no clip is found, so that `SetLook` can look them up in
    /// the next rig.
    /// </summary>
    private string clip = "idle", overlay = "";
    private RigClip? playing, playingOverlay;
    private float time, overlayTime, blend = 1f;
    /// <summary>
    /// Five values per bone: x, y, rotation in degrees, x scale and y scale.
    /// </summary>
    private float[] bones = [], blendFrom = [];
    private int[] parts = [];
    private Matrix3x2[] matrices = [];
    private bool isPosed;

    internal bool IsReady => look != null && playing != null;

    internal string Clip => clip;

    internal float Speed = 1;

    /// <summary>The clip that plays; null until a look is set.</summary>
    internal RigClip? Playing => playing;

    internal void SetLook(RigLook? wanted)
    {
        if (look == wanted)
            return;
        look = wanted;
        if (look == null)
            return;
        int count = look.Rig.Bones.Length;
        if (bones.Length != count * RigClip.ValuesPerBone)
        {
            bones = new float[count * RigClip.ValuesPerBone];
            blendFrom = new float[bones.Length];
            matrices = new Matrix3x2[count];
            // The new arrays hold zeros, not a pose, so no blend may start from them before the
            // next draw.
            isPosed = false;
        }
        if (parts.Length != look.Parts.Length)
            parts = new int[look.Parts.Length];
        playing = look.Rig.FindClip(clip) ?? look.Rig.FindClip("idle");
        playingOverlay = look.Rig.FindClip(overlay);
        // Ends a running blend, as `blendFrom` may belong to another skeleton. `time` is kept, so
        // a change of look doesn't restart the clip.
        blend = 1;
    }

    internal void Play(string name, bool restart)
    {
        if (clip == name && !restart && playing != null)
            return;
        clip = name;
        // Without a look or such a clip, the present clip goes on.
        if (look?.Rig.FindClip(name) is not { } next)
            return;
        StartBlend();
        (playing, time) = (next, 0);
    }

    internal void PlayOverlay(string name)
    {
        if (overlay == name)
            return;
        overlay = name;
        StartBlend();
        (playingOverlay, overlayTime) = (look?.Rig.FindClip(name), 0);
    }

    /// <summary>Moves a looping clip to a random position, so that figures that appear together don't move in step.</summary>
    internal void StartAnywhere()
    {
        if (playing is { IsLooping: true })
            time = GlobalRandom.Value * playing.Length;
    }

    internal void Advance(float delta, Action<string>? raise)
    {
        if (playing == null)
            return;
        float before = time;
        time = Step(playing, time, delta);
        // Only the main clip raises events; those of the overlay are ignored.
        if (raise != null)
            playing.RaiseEvents(before, time, raise);
        if (playingOverlay != null)
            overlayTime = Step(playingOverlay, overlayTime, delta);
        blend = Math.Min(1f, blend + delta / BlendSeconds);
    }

    internal void Draw(SpriteBatch batch, in Matrix3x2 placed, uint tint)
    {
        Pose();
        PlaceBones(placed);
        foreach (ref readonly Rig.Layer layer in look!.Rig.Layers.AsSpan())
            if (look.Sprites[parts[layer.Slot]] is { } sprite)
                batch.Sprite(sprite, matrices[layer.Bone], tint);
    }

    /// <summary>Returns the transform that a bone had when the figure was last drawn; null if there is no such bone.</summary>
    internal Matrix3x2? BoneMatrix(string bone) => look?.Rig.BoneNumber(bone) is >= 0 and var number ? matrices[number] : null;

    private void StartBlend()
    {
        // A figure that hasn't been drawn yet has no pose to blend from.
        if (!isPosed)
            return;
        bones.CopyTo(blendFrom, 0);
        blend = 0;
    }

    private float Step(RigClip of, float at, float delta)
    {
        at += delta * Speed;
        // A looping clip keeps the remainder: with length 1, 0.9 + 0.3 gives 0.2. `RaiseEvents`
        // recognises the new round by the smaller time.
        return of.IsLooping ? at % of.Length : Math.Min(at, of.Length);
    }

    private void Pose()
    {
        isPosed = true;
        // Back to the rest pose first, because clips write only the bones they have channels for.
        for (int i = 0; i < bones.Length; i += RigClip.ValuesPerBone)
        {
            bones[i] = bones[i + 1] = bones[i + 2] = 0;
            bones[i + 3] = bones[i + 4] = 1;
        }
        look!.Parts.CopyTo(parts, 0);
        playing!.Apply(time, bones, parts);
        // Applied second, so the overlay wins where both clips set the same value.
        playingOverlay?.Apply(overlayTime, bones, parts);
        if (blend >= 1)
            return;
        // Only bones blend; sprites switch at once. The mix is stored in `bones`, so a blend that
        // interrupts another starts without a jump.
        for (int i = 0; i < bones.Length; i++)
            bones[i] = blendFrom[i] + (bones[i] - blendFrom[i]) * blend;
    }

    private void PlaceBones(in Matrix3x2 placed)
    {
        Rig.Bone[] skeleton = look!.Rig.Bones;
        // Parents must come before their children, whose matrices build on them. The `Rig`
        // constructor ensures this by looking up parents among the names read so far.
        for (int i = 0; i < skeleton.Length; i++)
        {
            ref readonly Rig.Bone bone = ref skeleton[i];
            ReadOnlySpan<float> v = bones.AsSpan(i * RigClip.ValuesPerBone, RigClip.ValuesPerBone);
            (float sin, float cos) = v[2] == 0 ? (0f, 1f) : MathF.SinCos(v[2] * (MathF.PI / 180));
            float a = cos * v[3], b = sin * v[3], c = -sin * v[4], d = cos * v[4];
            Vector2 p = bone.Pivot;
            // The translation keeps the pivot in place while the bone turns and scales, then adds
            // the offset. A 90 degree turn about (10, 0) gives the translation (10, -10), which
            // maps the pivot to itself.
            var local = new Matrix3x2(a, b, c, d, p.X + v[0] - (a * p.X + c * p.Y), p.Y + v[1] - (b * p.X + d * p.Y));
            matrices[i] = local * (bone.Parent < 0 ? placed : matrices[bone.Parent]);
        }
    }
}
