namespace Quillmoor;

/// <summary>Making objects, putting them into their places, and keeping them inside a room.</summary>
public static partial class CommonProcedure
{
    /// <summary>A copy of the template; nothing when there is none.</summary>
    public static SceneObject? CreateInstance(string path) => Templates.Create(path);

    public static T? CreateInstance<T>(string path) where T : class => Templates.Create<T>(path);

    public static SceneObject? CreateInstanceUnder(SceneObject parent, string path) => Templates.Create(path, parent);

    public static T? CreateInstanceUnder<T>(SceneObject parent, string path) where T : class => Templates.Create<T>(path, parent);

    /// <summary>A copy of an object that serves as a template.</summary>
    public static SceneObject CreateInstance(SceneObject template) => template.Clone(null);

    public static T? CreateInstance<T>(SceneObject template) where T : class => CreateInstance(template).Get<T>();

    public static SceneObject CreateInstanceUnder(SceneObject parent, SceneObject template)
    {
        SceneObject made = template.Clone(parent);
        SetParent(parent, made);
        return made;
    }

    public static T? CreateInstanceUnder<T>(SceneObject parent, SceneObject template) where T : class => template.Clone(parent).Get<T>();

    public static T CreateObject<T>(string name) where T : SceneComponent, new() => new SceneObject(name).Add<T>();

    public static T AddComponent<T>(SceneObject thing) where T : SceneComponent, new() => thing.Add<T>();

    public static SceneObject CreateObjectUnder(SceneObject parent, string name) => new(name, parent);

    public static T CreateObjectUnder<T>(SceneObject parent, string name) where T : SceneComponent, new() => new SceneObject(name, parent).Add<T>();

    /// <summary>Puts the child into its parent's middle, upright; its size stays.</summary>
    public static void SetParent(SceneObject? parent, SceneObject child)
    {
        if (parent is null) child.LocalRotation = Quaternion.Identity;
        else child.SetParent(parent, Keep.Scale);
    }

    /// <summary>The same, but the child goes on looking where it looked.</summary>
    public static void SetParentWithoutRotation(SceneObject parent, SceneObject child) => child.SetParent(parent, Keep.Rotation);

    /// <summary>The same, but the parent's turn is added to the child's.</summary>
    public static void SetParentWithMergedRotation(SceneObject parent, SceneObject child)
    {
        SetParentWithoutRotation(parent, child);
        child.LocalRotation = child.Rotation * parent.Rotation;
    }

    /// <summary>Tints the shared materials of the active bodies from an object down, and so everything else that wears them.</summary>
    public static void SetColor(SceneObject thing, Color color)
    {
        foreach (MeshBody body in thing.FindAll<MeshBody>()) body.SharedMaterial?.Tint = color;
    }

    /// <summary>
    /// Follows a chain of names down the tree. A name that is missing is skipped;
    /// nothing is found when not even the first step leads away from the root.
    /// </summary>
    public static SceneObject? FindChildByNameRecursively(IEnumerable<string> names, SceneObject root)
    {
        SceneObject found = root;
        foreach (string name in names)
        {
            found = found.FindObject(name, inactive: false) ?? found;
            if (found == root) return null;
        }

        return found;
    }

    /// <summary>A point beyond a wall slides back along its way until it is inside the room.</summary>
    public static Vector3 TowardInsideWall(Vector3 point, Vector3 direction, Vector3 room)
    {
        float x = Math.Clamp(point.X, room.X + ClientConstants.WallPosXMin, room.X + ClientConstants.WallPosXMax), z = point.Z;
        if (x != point.X && direction.X != 0) z -= direction.Z * (point.X - x) / direction.X;
        float inside = Math.Clamp(z, room.Z + ClientConstants.WallPosZMin, room.Z + ClientConstants.WallPosZMax);
        if (inside != z && direction.Z != 0) x -= direction.X * (z - inside) / direction.Z;
        return new(x, point.Y, inside);
    }
}
