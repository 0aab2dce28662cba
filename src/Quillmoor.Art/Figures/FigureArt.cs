using System.Collections.Concurrent;
using System.Collections.Frozen;
using System.Numerics;
using Hearth;
using Quillmoor.Art.Clips;

namespace Quillmoor.Art.Figures;

/// <summary>Every body by its name, like "Bodo_02".</summary>
public static class FigureArt
{
    private static readonly FrozenDictionary<string, string> People = ReadPeople();
    private static readonly ConcurrentDictionary<(string, bool), Lazy<FigureModel>> Made = new();

    /// <summary>Families with a design of their own; most come in three forms.</summary>
    public static IEnumerable<string> Families => People.Keys;

    public static int Triangles(string name, bool isFar) => Model(name, isFar).Mesh.Triangles;

    /// <summary>A picture of a figure at a part (0 to 1) of one of its clips.</summary>
    public static Picture Photo(string name, string clip, float part, int width, int height, float scale, float yaw, bool isFar = false)
    {
        FigureModel model = Model(name, isFar);
        Clip moves = ClipBook.Find(clip);
        Pose pose = new(Bones.Count);
        moves.Shape(part * moves.Length, pose);
        Matrix4x4[] bones = new Matrix4x4[Bones.Count];
        model.Skeleton.Solve(pose, bones);
        Snapshot snapshot = new(width, height);
        snapshot.Add(model.Mesh, bones, new(width / 2f, height * .94f), scale, yaw, .12f);
        return snapshot.Develop();
    }

    internal static FigureModel Model(string name, bool isFar) =>
        Made.GetOrAdd((name, isFar), key => new(() => new(Carve(key.Item1, key.Item2)))).Value;

    private static FigureKit Carve(string name, bool isFar)
    {
        (string family, int form) = Design.Parse(name);
        return new Person(Design.Read(family, form, People.GetValueOrDefault(family, "")), isFar);
    }

    private static FrozenDictionary<string, string> ReadPeople()
    {
        using StreamReader reader = new(typeof(FigureArt).Assembly.GetManifestResourceStream("Quillmoor.Art.Figures.People.txt")!);
        Dictionary<string, string> people = new(StringComparer.Ordinal);
        while (reader.ReadLine() is { } line)
            if (line.Length > 0 && line[0] != '#' && line.IndexOf(':') is > 0 and var end) people[line[..end]] = line[(end + 1)..];
        return people.ToFrozenDictionary();
    }
}
