/*
 * Registers templates for scenery and debug shapes that do not belong to a single level. Register
 * only stores recipes: models and meshes are built when first needed and then shared by later
 * requests, except that the surroundings are started at once in the background. Offer does this
 * for whatever is drawn with a RoomKit and placed as a part, while the debug shapes and the fader
 * wrap a plain mesh in a material of their own.
 */
using Quillmoor.Art.Rooms.Outside;

namespace Quillmoor.Art.Rooms;

/// <summary>Scenery that levels share, under its resource paths.</summary>
internal static class LevelParts
{
    /// <summary>
    /// The highest rank, not the number of frames: the loop includes it, so ranks 00 to 10 make
    /// eleven frames for each season.
    /// </summary>
    private const int SignFrames = 10;

    public static void Register()
    {
        Lazy<RoomModel> surroundings = Offer("LevelDeco/Surroundings", Evening.Build, model =>
        {
            SceneObject all = model.ToPart();
            all.LocalAngles = new(0, 180, 0);
            return all;
        });
        // A request that comes while the model is being built waits for that same build, as Lazy
        // runs its factory only once.
        _ = Task.Run(() => surroundings.Value.Finish());   // the only one that takes longer than a frame
        Offer("LevelDeco/DungeonFrame/DungeonTop_Frame", TopFrame.Build, model => model.ToPart());
        for (int i = 0; i <= SignFrames; i++)
        {
            // The builders run long after the loop and share its variable. Without this copy they
            // would all see 11.
            int rank = i;
            Offer($"Prop/SignFrame_{i:00}/Set", room => SignFrame.Build(room, rank, isSummer: false), model => model.ToPart());
            Offer($"Prop/SummerSignFrame_{i:00}/Set", room => SignFrame.Build(room, rank, isSummer: true), model => model.ToPart());
        }

        // One white mesh serves all three cubes; only the tint of the material differs.
        Lazy<Mesh> cube = new(Cube);
        foreach ((string name, uint color) in (ReadOnlySpan<(string, uint)>)[("Black", 0), ("White", 0xFFFFFF), ("Red", 0xFF0000)])
        {
            Templates.Register("DebugCube" + name, () => new("DebugCube" + name)
            {
                new MeshBody { Mesh = cube.Value, SharedMaterial = new(Shading.Plain, Patterns.Texture) { Tint = Color.Of(color) } },
            });
        }

        Lazy<Mesh> cylinder = new(Cylinder);
        Templates.Register("DebugCylinderYellow", () => new("DebugCylinderYellow")
        {
            new MeshBody { Mesh = cylinder.Value, SharedMaterial = new(Shading.Plain, Patterns.Texture) { Tint = new(1, 1, 0, .4f) } },
        });

        Lazy<Mesh> dark = new(Dark);
        Templates.Register("Effects/fx_fader/LevelFader",
            () => new("LevelFader") { new MeshBody { Mesh = dark.Value, SharedMaterial = new(Shading.Plain, Patterns.Texture) } });
    }

    /// <summary>
    /// The returned Lazy is the one the template uses, so a caller can start it early. IsRich is
    /// read when the model is built, not when it is registered.
    /// </summary>
    private static Lazy<RoomModel> Offer(string path, Action<RoomKit> build, Func<RoomModel, SceneObject> place)
    {
        Lazy<RoomModel> made = new(() =>
        {
            RoomKit kit = new(path, isFar: !LevelArt.IsRich);
            build(kit);
            return new(kit);
        });
        Templates.Register(path, () => place(made.Value));
        return made;
    }

    private static Mesh Cube()
    {
        RoomKit kit = new("Cube", isFar: true);
        kit.Box(default, Vector3.One, 0xFFFFFF, 0);
        return kit.ToMesh();
    }

    private static Mesh Cylinder()
    {
        RoomKit kit = new("Cylinder", isFar: false);
        // One straight wall of radius .5, from height 0 to .5. It is white so that the tint alone
        // gives the colour.
        kit.Turned([new(.5f, 0), new(.5f, .5f)], 0xFFFFFF, segments: 24);
        return kit.ToMesh();
    }

    /// <summary>Falls over a whole room, close before its sign.</summary>
    private static Mesh Dark()
    {
        RoomKit kit = new("Fader", isFar: true);
        // The corners are relative to the middle at height 3.5, so the patch covers -6.5 to 6.5
        // across and 0 to 7 upwards. Its colour is in the mesh, which is why the fader's material
        // sets no tint.
        kit.Patch(new(0, 3.5f, .4f), [new(6.5f, -3.5f), new(6.5f, 3.5f), new(-6.5f, 3.5f), new(-6.5f, -3.5f)], 0x1E0F2A);
        return kit.ToMesh();
    }
}
