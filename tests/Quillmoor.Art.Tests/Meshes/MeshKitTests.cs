/*
 * Checks two rules of every mesh that MeshKit makes: triangles wind so that their front agrees
 * with their normals, and X changes its sign between building and mesh. The first rule is tried on
 * a list of named parts, the second on a single box beside the middle. They belong together,
 * because mirroring an axis also reverses the winding.
 */
namespace Quillmoor.Art.Tests.Meshes;

public sealed class MeshKitTests
{
    /// <summary>
    /// Each part is made in a fresh kit, and its name appears in the messages. Settings such as
    /// Cell have to be made before the shape that they are meant for.
    /// </summary>
    public static readonly TheoryData<string, Action<MeshKit>> Parts = new()
    {
        { "box", kit => kit.Box(new(1, 2, 3), new(2, 1, .5f), Palette.Oak, .1f) },
        { "sharp box in cells", kit => { kit.Cell = .4f; kit.Box(default, new(2, 1, .5f), Palette.Oak, 0); } },
        { "ball", kit => kit.Ball(default, new Vector3(.4f, .5f, .3f), Palette.Oak) },
        { "rod", kit => kit.Rod(new(1, 0, 0), new(.2f, 1.4f, -.6f), .2f, .1f, Palette.Oak) },
        { "blunt rod", kit => kit.Rod(default, Vector3.UnitY, .2f, .2f, Palette.Oak, isRound: false) },
        {
            "turned and leaning",
            kit => { using (kit.At(new(1, 0, 0), new(.4f, 1, .2f), 2)) kit.Turned([new(0, 0), new(.3f, .1f), new(0, .8f)], Palette.Oak); }
        },
    };

    [Theory, MemberData(nameof(Parts))]
    public void EveryTriangleShowsItsFrontOutwards(string part, Action<MeshKit> make)
    {
        MeshKit kit = new();
        make(kit);
        Mesh mesh = kit.ToMesh();

        // Without this an empty mesh would pass, as the loop would have nothing to check.
        Assert.True(mesh.Triangles > 0, part);
        for (int i = 0; i < mesh.Indices.Length; i += 3)
        {
            (int a, int b, int c) = (mesh.Indices[i], mesh.Indices[i + 1], mesh.Indices[i + 2]);
            // Adding the normals of all three corners gives the general direction even where a
            // round part bends. A triangle without area has no front and fails too.
            Vector3 front = Vector3.Cross(mesh.Positions[b] - mesh.Positions[a], mesh.Positions[c] - mesh.Positions[a]);
            Assert.True(Vector3.Dot(front, mesh.Normals[a] + mesh.Normals[b] + mesh.Normals[c]) > 0, $"{part}: triangle {i / 3}");
        }
    }

    [Fact]
    public void WhatStandsOnTheRightForTheViewerLiesOnTheLeftInTheGamesAxes()
    {
        MeshKit kit = new();
        kit.Box(new(2, 1, 3), Vector3.One, Palette.Oak);
        Mesh mesh = kit.ToMesh();
        Assert.Equal(new Vector3(-2, 1, 3), (mesh.Lowest + mesh.Highest) / 2);
    }
}
