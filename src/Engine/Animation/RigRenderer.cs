using System.Numerics;

namespace Lantern;

/// <summary>Shows a jointed figure and plays its clips. Changing the clip blends over from the present pose.</summary>
public sealed class RigRenderer : WorldDrawable
{
    private const float BlendSeconds = 0.16f;

    [Configured] private RigLook? look;
    [Configured] private string clip = "idle";
    [Configured] private string overlay = "";
    [Configured] private float speed = 1f;
    [Configured] private bool flipX;

    private RigClip? playing, playingOverlay;
    private float time, overlayTime, blend = 1f;
    private float[] bones = [], blendFrom = [];
    private int[] parts = [];
    private Matrix3x2[] matrices = [];
    private Action<string>? raise;

    /// <summary>Raised with the name of each event that a clip passes, such as "step".</summary>
    public readonly Signal<string> onClipEvent = new();

    public RigLook? Look
    {
        get => look;
        set
        {
            if (look == value)
                return;
            look = value;
            Prepare();
        }
    }

    public string Clip => clip;

    public float Speed { get => speed; set => speed = value; }

    /// <summary>Figures are drawn looking right.</summary>
    public bool FlipX { get => flipX; set => flipX = value; }

    public override Rect? WorldBounds => new Rect(-200, -40, 400, 520).Transformed(ArtMatrix);

    public void Play(string name, bool restart = false)
    {
        if (clip == name && !restart && playing != null)
            return;
        clip = name;
        RigClip? next = look?.Rig.FindClip(name);
        if (next == null || bones.Length == 0)
            return;
        bones.CopyTo(blendFrom, 0);
        blend = 0;
        playing = next;
        time = 0;
    }

    /// <summary>Lays a second clip over the first: carrying while walking. An empty name ends it.</summary>
    public void PlayOverlay(string name)
    {
        if (overlay == name)
            return;
        overlay = name;
        if (bones.Length > 0)
        {
            bones.CopyTo(blendFrom, 0);
            blend = 0;
        }
        playingOverlay = look?.Rig.FindClip(name);
        overlayTime = 0;
    }

    protected internal override void Created()
    {
        raise = onClipEvent.Invoke;
        Prepare();
        // Figures that come together would otherwise breathe in step.
        if (playing is { IsLooping: true })
            time = GlobalRandom.Value * playing.Length;
    }

    protected internal override void EachFrame()
    {
        if (playing == null)
            return;
        float before = time;
        time = Advance(playing, time);
        if (onClipEvent.ListenerCount > 0)
            playing.RaiseEvents(before, time, raise!);
        if (playingOverlay != null)
            overlayTime = Advance(playingOverlay, overlayTime);
        blend = Math.Min(1f, blend + Clock.Delta / BlendSeconds);
    }

    public override void Draw(SpriteBatch batch, float alpha)
    {
        if (look == null || playing == null)
            return;
        Pose();
        Matrix3x2 world = ArtMatrix;
        if (flipX)
            (world.M11, world.M12) = (-world.M11, -world.M12);
        PlaceBones(world);
        uint tint = Tint(alpha);
        foreach (ref readonly Rig.Layer layer in look.Rig.Layers.AsSpan())
            if (look.Sprites[parts[layer.Slot]] is { } sprite)
                batch.Sprite(sprite, matrices[layer.Bone], tint);
    }

    /// <summary>Where a bone stands in the world now, to hang things on it.</summary>
    public Matrix3x2 BoneMatrix(string bone)
    {
        int number = look?.Rig.BoneNumber(bone) ?? -1;
        return number < 0 ? ArtMatrix : matrices[number];
    }

    private float Advance(RigClip clip, float at)
    {
        at += Clock.Delta * speed;
        return clip.IsLooping ? at % clip.Length : Math.Min(at, clip.Length);
    }

    private void Prepare()
    {
        if (look == null)
            return;
        int count = look.Rig.Bones.Length;
        if (bones.Length != count * RigClip.ValuesPerBone)
        {
            bones = new float[count * RigClip.ValuesPerBone];
            blendFrom = new float[bones.Length];
            matrices = new Matrix3x2[count];
            parts = new int[look.Parts.Length];
        }
        playing = look.Rig.FindClip(clip) ?? look.Rig.FindClip("idle");
        playingOverlay = look.Rig.FindClip(overlay);
        blend = 1;
    }

    private void Pose()
    {
        for (int i = 0; i < bones.Length; i += RigClip.ValuesPerBone)
        {
            bones[i] = bones[i + 1] = bones[i + 2] = 0;
            bones[i + 3] = bones[i + 4] = 1;
        }
        look!.Parts.CopyTo(parts, 0);
        playing!.Apply(time, bones, parts);
        playingOverlay?.Apply(overlayTime, bones, parts);
        if (blend >= 1)
            return;
        for (int i = 0; i < bones.Length; i++)
            bones[i] = blendFrom[i] + (bones[i] - blendFrom[i]) * blend;
    }

    private void PlaceBones(in Matrix3x2 world)
    {
        Rig.Bone[] skeleton = look!.Rig.Bones;
        for (int i = 0; i < skeleton.Length; i++)
        {
            ref readonly Rig.Bone bone = ref skeleton[i];
            ReadOnlySpan<float> v = bones.AsSpan(i * RigClip.ValuesPerBone, RigClip.ValuesPerBone);
            (float sin, float cos) = v[2] == 0 ? (0f, 1f) : MathF.SinCos(v[2] * (MathF.PI / 180));
            float a = cos * v[3], b = sin * v[3], c = -sin * v[4], d = cos * v[4];
            Vector2 p = bone.Pivot;
            var local = new Matrix3x2(a, b, c, d, p.X + v[0] - (a * p.X + c * p.Y), p.Y + v[1] - (b * p.X + d * p.Y));
            matrices[i] = local * (bone.Parent < 0 ? world : matrices[bone.Parent]);
        }
    }
}
