using System.Collections.Concurrent;
using System.Numerics;
using Hearth;
using Quillmoor.Art.Clips;

namespace Quillmoor.Art.Figures;

/// <summary>Every body by its name, like "Bodo_02".</summary>
public static class FigureArt
{
    private static readonly OrderedDictionary<string, string> People = ReadPeople();
    private static readonly ConcurrentDictionary<(string, bool), Lazy<FigureModel>> Made = new();

    /// <summary>Families with a design of their own; most come in three forms.</summary>
    public static IEnumerable<string> Families => People.Keys;

    public static int Triangles(string name, bool isFar) => Model(name, isFar).Mesh.Triangles;

    /// <summary>A picture of a figure at a part (0 to 1) of one of its clips.</summary>
    public static Picture Photo(string name, string clip, float part, int width, int height, float scale, float yaw, bool isFar = false)
    {
        FigureModel model = Model(name, isFar);
        Clip moves = ClipBook.Find(clip);
        return Shoot(model, pose => moves.Shape(part * moves.Length, pose), width, height, new(width / 2f, height * .94f), scale, yaw);
    }

    /// <summary>Head and shoulders on a clear ground.</summary>
    public static Picture Face(string name, int size)
    {
        FigureModel model = Model(name, isFar: false);
        float scale = size * .345f / model.FaceSize;
        return Shoot(model, ClipBook.Portrait, size, size, new(size / 2f, size / 2f + model.Face.Y * scale), scale, .38f);
    }

    private static Picture Shoot(FigureModel model, Action<Pose> shape, int width, int height, Vector2 feet, float scale, float yaw)
    {
        Pose pose = new(Bones.Count);
        shape(pose);
        Matrix4x4[] bones = new Matrix4x4[Bones.Count];
        model.Skeleton.Solve(pose, bones);
        Snapshot snapshot = new(width, height);
        snapshot.Add(model.Mesh, bones, feet, scale, yaw, .1f);
        return snapshot.Develop();
    }

    internal static FigureModel Model(string name, bool isFar) =>
        Made.GetOrAdd((name, isFar), key => new(() => new(Carve(key.Item1, key.Item2)))).Value;

    private static FigureKit Carve(string name, bool isFar)
    {
        (string family, int form) = Design.Parse(name);
        return new Person(DesignOf(family, form), isFar);
    }

    internal static Design DesignOf(string family, int form) => Design.Read(family, form, People.GetValueOrDefault(family, ""));

    private static OrderedDictionary<string, string> ReadPeople()
    {
        using StreamReader reader = new(typeof(FigureArt).Assembly.GetManifestResourceStream("Quillmoor.Art.Figures.People.txt")!);
        OrderedDictionary<string, string> people = new(StringComparer.Ordinal);
        while (reader.ReadLine() is { } line)
            if (line.Length > 0 && line[0] != '#' && line.IndexOf(':') is > 0 and var end) people[line[..end]] = line[(end + 1)..];
        return people;
    }
}
