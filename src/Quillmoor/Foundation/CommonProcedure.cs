namespace Quillmoor;

/// <summary>Making objects, putting them into their places, and keeping them inside a room.</summary>
public static partial class CommonProcedure
{
    private const float RoomHalfWidth = 6, RoomFront = 1, RoomBack = 11;

    /// <summary>A copy of the template; nothing when there is none.</summary>
    public static SceneObject? CreateInstance(string path) => Templates.Create(path);

    public static T? CreateInstance<T>(string path) where T : class => Templates.Create<T>(path);

    public static SceneObject? CreateInstanceUnder(SceneObject parent, string path) => Templates.Create(path, parent);

    public static T? CreateInstanceUnder<T>(SceneObject parent, string path) where T : class => Templates.Create<T>(path, parent);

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

    /// <summary>
    /// Follows a chain of names down the tree. A name that is missing is skipped; nothing is found when not even the first step leads away from the root.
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
        float x = Math.Clamp(point.X, room.X - RoomHalfWidth, room.X + RoomHalfWidth), z = point.Z;
        if (x != point.X && direction.X != 0) z -= direction.Z * (point.X - x) / direction.X;
        float inside = Math.Clamp(z, room.Z + RoomFront, room.Z + RoomBack);
        if (inside != z && direction.Z != 0) x -= direction.X * (z - inside) / direction.Z;
        return new(x, point.Y, inside);
    }
}
