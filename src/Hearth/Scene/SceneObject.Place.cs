namespace Hearth;

public sealed partial class SceneObject
{
    private Vector3 localPosition, localScale = Vector3.One;
    private Quaternion localRotation = Quaternion.Identity;
    private WorldPlace? place;
    private bool moved = true;

    /// <summary>The world position was set as such, and holds until the object or a parent is moved.</summary>
    private bool isPinned;

    /// <summary>Made when somebody first asks: most parts of a window stay hidden, and the less there is to make, the sooner it opens.</summary>
    private sealed class WorldPlace
    {
        public Vector3 Position, Scale;
        public Quaternion Rotation;
        public Matrix4x4 Matrix;
    }

    public Vector3 LocalPosition
    {
        get => localPosition;
        set
        {
            if (IsGone) return;
            localPosition = value;
            MoveAll();
        }
    }

    public Quaternion LocalRotation
    {
        get => localRotation;
        set
        {
            if (IsGone) return;
            localRotation = value;
            Reshape();
        }
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set
        {
            if (IsGone) return;
            localScale = value;
            Reshape();
        }
    }

    /// <summary>Degrees about x, y and z, from 0 to 360.</summary>
    public Vector3 LocalAngles
    {
        get => Maths.Angles(localRotation);
        set => LocalRotation = Maths.Rotation(value);
    }

    /// <summary>World position; reads back exactly as it was set. Zero when the object is gone.</summary>
    public Vector3 Position
    {
        get => IsGone ? default : Place().Position;
        set
        {
            if (IsGone) return;
            if (Parent is null) LocalPosition = value;
            else LocalPosition = Matrix4x4.Invert(Parent.Matrix, out Matrix4x4 back) ? Vector3.Transform(value, back) : default;
            WorldPlace now = Place();
            now.Position = now.Matrix.Translation = value;
            isPinned = true;
        }
    }

    public Quaternion Rotation
    {
        get => Place().Rotation;
        set => LocalRotation = Parent is null ? value : Quaternion.Normalize(Quaternion.Inverse(Parent.Rotation) * value);
    }

    /// <summary>Degrees about x, y and z in the world, from 0 to 360.</summary>
    public Vector3 Angles
    {
        get => Maths.Angles(Rotation);
        set => Rotation = Maths.Rotation(value);
    }

    /// <summary>Own scale times that of all parents.</summary>
    public Vector3 WorldScale => Place().Scale;

    /// <summary>From local to world coordinates, for row vectors.</summary>
    public Matrix4x4 Matrix => Place().Matrix;

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);

    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);

    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    public Vector3 ToWorld(Vector3 local) => Vector3.Transform(local, Matrix);

    public Vector3 ToLocal(Vector3 world) => Matrix4x4.Invert(Matrix, out Matrix4x4 back) ? Vector3.Transform(world, back) : default;

    /// <summary>Turns the object so that it looks at a point.</summary>
    public void LookAt(Vector3 point, Vector3? up = null) => Rotation = Maths.Look(point - Position, up ?? Vector3.UnitY);

    /// <summary>Turns by degrees about an axis of its own.</summary>
    public void Turn(Vector3 ownAxis, float degrees) =>
        LocalRotation = Quaternion.Normalize(localRotation * Quaternion.CreateFromAxisAngle(ownAxis, degrees * MathF.PI / 180));

    private void MoveAll()
    {
        isPinned = false;
        Reshape();
    }

    private void Reshape()
    {
        if (moved) return;
        moved = true;
        foreach (SceneObject child in children) child.MoveAll();
    }

    private WorldPlace Place()
    {
        if (!moved) return place!;
        moved = false;
        WorldPlace now = place ??= new();
        now.Matrix = Matrix4x4.CreateScale(localScale) * Matrix4x4.CreateFromQuaternion(localRotation);
        now.Matrix.Translation = localPosition;
        if (Parent is null)
        {
            (now.Position, now.Rotation, now.Scale) = (localPosition, localRotation, localScale);
            return now;
        }

        WorldPlace above = Parent.Place();
        now.Matrix *= above.Matrix;
        if (isPinned) now.Matrix.Translation = now.Position;
        else now.Position = now.Matrix.Translation;
        now.Rotation = above.Rotation * localRotation;
        now.Scale = above.Scale * localScale;
        return now;
    }
}
