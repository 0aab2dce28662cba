namespace Quillmoor;

/// <summary>Makes props. Without a template there is none.</summary>
public static class PropProcedure
{
    /// <summary>One that goes with nobody.</summary>
    public static PropActor? GenUnattachedPropAt(PropActorSpec propSpec, Vector3 pos, Vector3 angle, LevelData? level) =>
        Gen(propSpec.UniqueName, Game.EffectBase, pos, angle, level);

    /// <summary>One that hangs on a point of a body or a room, and is turned as that is.</summary>
    public static PropActor? GenPropOn(string uniqueName, SceneObject point, LevelData? level) =>
        Gen(uniqueName, point, point.Position, point.Angles, level);

    private static PropActor? Gen(string uniqueName, SceneObject parent, Vector3 pos, Vector3 angle, LevelData? level)
    {
        PropActorSpec spec = Game.PropActorSpec.FindByName(uniqueName);
        if (Game.ActorController.CreateProp(uniqueName) is not { } prop) return null;
        prop.PropActorSpec = spec;
        prop.Init(parent, pos, angle, level);
        return prop;
    }
}
