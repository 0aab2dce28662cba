namespace Quillmoor;

/// <summary>For the end of a movement: puts an object exactly where it belongs.</summary>
public static class TweenProcedure
{
    public static void FixToPosition(SceneObject thing, Vector3 position) => thing.Position = position;

    public static void FixToLocalPosition(SceneObject thing, Vector3 position) => thing.LocalPosition = position;

    public static void SetLastLocalScale(SceneObject thing, Vector3 scale) => thing.LocalScale = scale;
}
