namespace Hearth;

/// <summary>Draws what its layers hold into its target. Its own switch and that of its object are two things.</summary>
public sealed class Camera : SceneComponent
{
    internal readonly View View = new();

    /// <summary>Where the picture goes; a camera without a target draws nothing.</summary>
    public RenderTexture? Target { get; set; }

    public uint LayerMask { get; set; } = Layers.All & ~(1u << Layers.Interface);

    public Color Background { get; set; } = Color.Clear;

    /// <summary>Degrees from top to bottom.</summary>
    public float FieldOfView { get; set; } = 46.1f;

    /// <summary>Half the height of the view in units of the world; 0 for perspective.</summary>
    public float OrthographicSize { get; set; }

    public float Near { get; set; } = .3f;

    public float Far { get; set; } = 1000;

    /// <summary>Cameras draw from low to high.</summary>
    public int Order { get; set; }

    public bool Blur { get; set; }

    /// <summary>How much of the last picture stays, 0 to 1.</summary>
    public float MotionBlur { get; set; }

    /// <summary>Where it looks from, measured from its object along the axes of the world.</summary>
    public Vector3 EyeOffset { get; set; }

    public Vector3 Eye => Owner.Position + EyeOffset;

    /// <summary>The height of the one floor that it looks down on. Sprites come before it, where it would cut them off.</summary>
    public float Floor { get; set; } = float.NegativeInfinity;

    public float Aspect => Target is { } target ? (float)target.Width / target.Height : 720f / 1280;

    public Matrix4x4 ViewMatrix
    {
        get
        {
            Matrix4x4 place = Matrix4x4.CreateFromQuaternion(Owner.Rotation);
            place.Translation = Eye;
            return Matrix4x4.Invert(place, out Matrix4x4 view) ? view : Matrix4x4.Identity;
        }
    }

    public Matrix4x4 Projection => OrthographicSize > 0
        ? Matrix4x4.CreateOrthographicLeftHanded(OrthographicSize * 2 * Aspect, OrthographicSize * 2, Near, Far)
        : Matrix4x4.CreatePerspectiveFieldOfViewLeftHanded(FieldOfView * MathF.PI / 180, Aspect, Near, Far);

    /// <summary>x and y from 0 (left, bottom) to 1, z the distance along the view.</summary>
    public Vector3 WorldToView(Vector3 point)
    {
        Vector3 seen = Vector3.Transform(point, ViewMatrix);
        Vector4 clip = Vector4.Transform(new Vector4(seen, 1), Projection);
        float w = MathF.Abs(clip.W) < 1e-9f ? 1e-9f : clip.W;
        return new(clip.X / w * .5f + .5f, clip.Y / w * .5f + .5f, seen.Z);
    }

    /// <summary>The ray through a point of the view, 0 to 1 from the lower left.</summary>
    public Ray ViewToRay(Vector2 point)
    {
        Matrix4x4.Invert(ViewMatrix * Projection, out Matrix4x4 back);
        Vector3 near = Back(0), far = Back(1);
        return new(near, Maths.Unit(far - near));

        Vector3 Back(float depth)
        {
            Vector4 at = Vector4.Transform(new Vector4(point.X * 2 - 1, point.Y * 2 - 1, depth, 1), back);
            return new Vector3(at.X, at.Y, at.Z) / at.W;
        }
    }

    /// <summary>Of the cameras that can see a thing, the one that is nearest to it.</summary>
    public static Camera? On(SceneObject thing) => Pictures.CameraOn(thing);

    internal bool Sees(SceneObject thing) => (LayerMask & 1u << thing.Layer) != 0;

    protected internal override void Activated() => Pictures.Enlist(this);

    protected internal override void Deactivated() => Pictures.Remove(this);
}

public readonly record struct Ray(Vector3 Origin, Vector3 Direction);
