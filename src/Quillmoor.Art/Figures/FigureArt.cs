using System.Text;
using Quillmoor.Art.Rooms;

namespace Quillmoor.Art.Figures;

/// <summary>Every body by its name, like "Bodo_02". See docs/hero.md for what a template holds.</summary>
public static class FigureArt
{
    /// <summary>The assets of a body's bundle: as fine as the rooms are, and always fine, for close-ups.</summary>
    public const string Template = "Set", NearTemplate = "NearSet";

    private const int FacePixels = 128;

    /// <summary>How much smaller each form makes the face of an icon, for what grows above it.</summary>
    private const float RoomForCrest = .05f;

    /// <summary>More from the front than in the rooms, so that no face is half in the shade.</summary>
    internal static readonly Vector3 PortraitLight = Vector3.Normalize(new(-.34f, .46f, .82f));

    private static readonly Recent<Cut, FigureModel> Made = new(200, Carve);

    /// <summary>Every person in the first form.</summary>
    public static IEnumerable<string> People => Designs.People.Keys.Select(name => name.Contains('_') ? name : name + "_01");

    /// <summary>Those who can be hired; they come in three forms.</summary>
    public static IEnumerable<string> Heroes =>
        Designs.People.Keys.Where(name => !name.Contains('_') && Designs.Find(name)!.Calling != Calling.None).Select(name => name + "_01");

    public static IEnumerable<string> Monsters => Designs.Monsters.Keys;

    /// <summary>The first monster of each kind.</summary>
    public static IEnumerable<string> MonsterKinds => Monsters.DistinctBy(name => Designs.Find(name)!.Species.Kind);

    /// <summary>Lays out a body that stands and breathes; null for a name that nobody knows. The mesh is made in this call, on any thread.</summary>
    public static Func<SceneObject>? Layout(string name, bool isNear = false)
    {
        if (Designs.Find(name) is null) return null;
        Cut cut = new(name, IsFar: !isNear && !LevelArt.IsRich);
        FigureModel model = Model(cut);
        return () => FigureTemplate.Make(cut, model);
    }

    /// <summary>The clips that a body's template comes with.</summary>
    public static IReadOnlyDictionary<string, Clip> Clips(string name) => ClipBook.Of(Model(new(name, IsFar: true)).Manner);

    public static int Triangles(string name, bool isFar) => Model(new(name, isFar)).Mesh.Triangles;

    /// <summary>A picture of a figure at a part (0 to 1) of one of its clips. Angles are radians.</summary>
    public static Picture Photo(string name, string clip, float part, int width, int height, float scale, float yaw, bool isFar = false,
        float fromAbove = .1f)
    {
        FigureModel model = Model(new(name, isFar));
        Clip moves = ClipBook.Of(model.Manner)[clip];
        return Shoot(model, pose => moves.Shape(part * moves.Length, pose), width, height, new(width / 2f, height * .94f), scale, yaw, fromAbove,
            Snapshot.Lamp);
    }

    /// <summary>Head and shoulders on a clear ground, with eyes and mouth in the middle, which icons keep free of marks.</summary>
    public static Picture Face(string name, int size = FacePixels)
    {
        // People look to the right, and their faces sit low on their heads.
        Design design = Designs.Find(name)!;
        Vector2 head = design.Species.Kind is null ? new(.42f, .46f + RoomForCrest * .3f * design.Form) : new(.5f);
        return CloseUp(name, size, size, head * size, faceRadius: size / 2f * (1 - RoomForCrest * design.Form));
    }

    /// <summary>A figure on a clear ground, turned a little to the right, with its face at this place and of this size.</summary>
    internal static Picture CloseUp(string name, int width, int height, Vector2 face, float faceRadius)
    {
        const float Yaw = .26f;

        // Not remembered: a list shows hundreds of faces, whose models would push out those in use and lengthen every collection.
        FigureModel model = Carve(new(name, IsFar: false));
        float scale = faceRadius / model.FaceSize;
        Vector2 feet = new(face.X - model.Face.Z * MathF.Sin(Yaw) * scale, face.Y + model.Face.Y * scale);
        return Shoot(model, pose => ClipBook.Portrait(model.Manner.Anatomy, pose), width, height, feet, scale, Yaw, 0, PortraitLight);
    }

    /// <summary>Entries of bodies and clips carry the name of their figure.</summary>
    internal static void Register()
    {
        Bundle.MakeBy("figure", entry => Layout(Encoding.UTF8.GetString(entry.Data), isNear: entry.Name == NearTemplate));
        Bundle.MakeBy("clip", entry => Clips(Encoding.UTF8.GetString(entry.Data))[entry.Name]);
        Bundle.MakeBy("face", entry => new Texture(Face(entry.Name)) { Name = entry.Name, HasMipmaps = true });
    }

    internal static IEnumerable<BundleEntry> BodyEntries(string name) => Entries("figure", name, [Template, NearTemplate]);

    internal static IEnumerable<BundleEntry> ClipEntries(string name) => Entries("clip", name, Clips(name).Keys);

    internal static FigureModel Model(Cut cut) => Made[cut];

    private static IEnumerable<BundleEntry> Entries(string kind, string figure, IEnumerable<string> assets) =>
        assets.Select(asset => new BundleEntry(kind, asset, Encoding.UTF8.GetBytes(figure)));

    private static FigureModel Carve(Cut cut)
    {
        Design design = cut.IsNight ? cut.Design.ForBed() : cut.Design;
        return new(design.Species.Kind is null ? Person.Whole(design, cut.IsFar) : Monster.Whole(design, cut.IsFar));
    }

    internal static Picture Shoot(FigureModel model, Action<Pose> shape, int width, int height, Vector2 feet, float scale, float yaw, float fromAbove,
        Vector3 light)
    {
        Snapshot snapshot = new(width, height, light);
        snapshot.Add(model.Mesh, Posed(model, shape, yaw, fromAbove), feet, scale, yaw, fromAbove);
        return snapshot.Develop();
    }

    /// <summary>The bones of a figure that stands before a viewer as he would see it on screen.</summary>
    internal static Matrix4x4[] Posed(FigureModel model, Action<Pose> shape, float yaw, float fromAbove)
    {
        Pose pose = new(Bones.Count);
        shape(pose);
        if (model.Manner.Anatomy == Anatomy.Person) Posing.LookUp(pose, MathF.Cos(yaw), float.RadiansToDegrees(fromAbove));
        model.Fit(pose);
        Matrix4x4[] bones = new Matrix4x4[Bones.Count];
        model.Skeleton.Solve(pose, bones);
        return bones;
    }
}
