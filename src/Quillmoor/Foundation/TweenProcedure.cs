namespace Quillmoor;

/// <summary>Movements that several widgets share, and the ends of movements, which put an object exactly where it belongs.</summary>
public static class TweenProcedure
{
    public static void FixToPosition(SceneObject thing, Vector3 position) => thing.Position = position;

    public static void FixToLocalPosition(SceneObject thing, Vector3 position) => thing.LocalPosition = position;

    public static void SetLastLocalScale(SceneObject thing, Vector3 scale) => thing.LocalScale = scale;

    /// <summary>The heartbeat of a mark that announces an event. It goes on until it is killed.</summary>
    public static Tween Pulse(SceneObject mark)
    {
        const float step = 1 / 6f, pause = .5f;
        return Tween.Sequence(mark, Clock.Game,
            (pause, Tween.Scale(mark, new(1.15f, 1.15f, 1), step, Clock.Game)),
            (pause + step, Tween.Scale(mark, new(.95f, .95f, 1), step, Clock.Game)),
            (pause + step * 2, Tween.Scale(mark, Vector3.One, step, Clock.Game))).Repeat(Loops.Restart);
    }
}
